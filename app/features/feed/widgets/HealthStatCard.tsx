import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { DefaultIcon, DefaultText } from '../../../widgets';
import { getCurrentData } from '../../children/ages';
import { rightsOf } from '../../children/rights';
import { selectedKid } from '../../children/selectors';
import { currentHealth, getLength, getWeight, type Health, type HealthItem, type Shown } from '../healthStats';
import { Invitation, InvitingCard } from './InvitingCard';

const navigateToVitals =
  (state: Health['state']): AppThunk =>
  (dispatch, getState) => {
    dispatch(report(`wl_feed_vitals${state}_click`));
    const kid = selectedKid(getState());
    if (kid && rightsOf(kid).growth !== 'view') navigate('My Child', { screen: 'Vitals' });
  };

/** How the child grows, or the invitation to note it. */
export function HealthStatCard({ item }: { item: HealthItem }) {
  const dispatch = useAppDispatch();
  const kid = useAppSelector(selectedKid);
  const vitals = useAppSelector((state) => state.vitals._wl_vitals);
  const { state, entry } = currentHealth(item, vitals[kid?.id ?? 0], getCurrentData(vitals, kid));
  return (
    <InvitingCard
      title={strings('health_stat')}
      colors={['#0477A6', '#0A87BB']}
      badge={<DefaultIcon name="height" size={40} color={COLORS.primary} />}
      onPress={() => dispatch(navigateToVitals(state))}
    >
      <HealthStat state={state} entry={entry} />
    </InvitingCard>
  );
}

function HealthStat({ state, entry }: Health) {
  switch (state) {
    case 1:
      return (
        <Invitation
          title={strings('track_your_child’s_growth')}
          text={strings('tap_here_to_enter_your_first_vitals')}
          fontScaling={false}
        />
      );
    case 2:
      return <LatestValues entry={entry} />;
    case 3:
      return <Invitation title={strings('health_stat_state3_desc')} text={strings('tap_here_to_update')} />;
  }
}

function LatestValues({ entry }: Pick<Health, 'entry'>) {
  const { weightSetting, lengthSetting } = useAppSelector((state) => state.vitals);
  return (
    <View style={styles.values}>
      <Value shown={getWeight(weightSetting, entry)} caption={strings('weight')} />
      <Value shown={getLength(lengthSetting, entry?.height)} caption={strings('height')} />
      <Value shown={getLength(lengthSetting, entry?.head)} caption={strings('head_circ')} />
    </View>
  );
}

const Value = ({ shown, caption }: { shown: Shown; caption: string }) => (
  <View style={styles.value}>
    <View style={styles.line}>
      {shown.map(([value, unit]) => (
        <View key={unit} style={styles.line}>
          <DefaultText title={value} fontScaling={false} style={styles.number} />
          <DefaultText title={unit} fontScaling={false} style={styles.unit} />
        </View>
      ))}
    </View>
    <DefaultText title={caption} fontScaling={false} numberOfLines={1} style={styles.caption} />
  </View>
);

const styles = StyleSheet.create({
  values: { flexDirection: 'row' },
  value: { flex: 1, alignItems: 'center', gap: 4 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 2 },
  number: { color: 'white', fontFamily: FONTS.SFUITextBold, fontSize: FONTSIZE.subTitleSize },
  unit: { color: 'white', fontSize: FONTSIZE.fontSize10 },
  caption: { color: 'white', fontSize: FONTSIZE.tabLabel },
});
