import { useState } from 'react';
import { StyleSheet, Switch, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { isWeb } from '../../../platform/device';
import { Button, DefaultText, Line } from '../../../widgets';
import { BadgeCard } from '../widgets/BadgeCard';

interface GrowthTrackerSettingsProps {
  weightSetting: boolean;
  lengthSetting: boolean;
  _saveGrowthSetting: (weightSetting: boolean, lengthSetting: boolean) => void;
  _onClose: () => void;
}

/** Chooses the units in which growth is shown and entered. */
export function GrowthTrackerSettings({ _saveGrowthSetting, _onClose, ...units }: GrowthTrackerSettingsProps) {
  const [weight, setWeight] = useState(units.weightSetting);
  const [length, setLength] = useState(units.lengthSetting);
  return (
    <BadgeCard
      title={strings('growth_Tracker_Settings')}
      badge={{ name: 'settings', color: COLORS.primary }}
      _onClose={_onClose}
    >
      <DefaultText title={strings('choose_units_of_measure')} style={styles.subtitle} />
      <Line />
      <UnitRow label={strings('weight')} units={['Lbs', 'Kgs']} value={weight} onChange={setWeight} />
      <UnitRow label={strings('length')} units={['In', 'Cm']} value={length} onChange={setLength} />
      <Button label={strings('84')} onPress={() => _saveGrowthSetting(weight, length)} style={styles.save} />
    </BadgeCard>
  );
}

interface UnitRowProps {
  label: string;
  /** Imperial, then metric. */
  units: [string, string];
  /** Metric. */
  value: boolean;
  onChange: (value: boolean) => void;
}

const UnitRow = ({ label, units: [imperial, metric], value, onChange }: UnitRowProps) => (
  <View style={styles.row}>
    <DefaultText title={label} style={styles.label} />
    <DefaultText title={imperial} style={[styles.unit, !value && styles.chosen]} />
    <Switch
      value={value}
      onValueChange={onChange}
      aria-label={`${label}: ${value ? metric : imperial}`}
      trackColor={{ true: COLORS.greenColor, false: COLORS.inactiveIcon }}
      thumbColor="white"
      {...IN_BROWSER}
    />
    <DefaultText title={metric} style={[styles.unit, value && styles.chosen]} />
  </View>
);

// There the thumb has a second colour while the switch is on.
const IN_BROWSER = isWeb && { activeThumbColor: 'white' };

const styles = StyleSheet.create({
  subtitle: { marginBottom: 10, textAlign: 'center', fontSize: FONTSIZE.subTitleSize, color: COLORS.subtext },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56 },
  label: { flex: 1, fontFamily: FONTS.SFUITextMedium, fontSize: FONTSIZE.titleSize, color: COLORS.titleText },
  unit: { width: 46, textAlign: 'center', fontSize: FONTSIZE.subTitleSize, color: COLORS.subtext },
  chosen: { fontFamily: FONTS.SFUITextBold, color: COLORS.titleText },
  save: { marginTop: 12 },
});
