import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE, VITALS_FORMAT } from '../../../config/constants';
import { counted, strings } from '../../../config/strings';
import { useToday } from '../../../core/clock';
import { dayjs, formatDate } from '../../../core/helpers/dates';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { Button, DefaultText, Line } from '../../../widgets';
import { capitalize } from '../../../widgets/capitalize';
import { Popup } from '../../../widgets/Popup';
import { IconButton } from '../../../widgets/Touchable';
import { calculatePregnancyWeek, countedAge, getBirthData, isUnborn } from '../../children/ages';
import type { KidRecord } from '../../children/records';
import { rightsOf } from '../../children/rights';
import { selectedKid } from '../../children/selectors';
import { AboutGrowthVitals } from '../growth/AboutGrowthVitals';
import { pointsOf, rangeOfKid } from '../growth/chart';
import { GrowthTrackerSettings } from '../growth/GrowthTrackerSettings';
import { latestMeasure, MEASURES, valueParts } from '../growth/measures';
import { latestPercentile } from '../growth/percentile';
import { growthReference } from '../growth/reference';
import { useEntryForm } from '../growth/useEntryForm';
import { VitalGrowthCard } from '../growth/VitalGrowthCard';
import { VitalGrowthGraphCard } from '../growth/VitalGrowthGraphCard';
import { ChildReport } from '../reports/ChildReport';
import { takenBy, type VitalRecord } from '../vitals';
import { saveGrowthSetting } from '../vitalsActions';
import { BADGE_SPACE } from '../widgets/BadgeCard';

const NO_ENTRIES: VitalRecord[] = [];

/** The growth tracker of the selected child: weight, height and head circumference. */
export const MyChildVitals = () => (
  <ChildReport report="growth">
    <GrowthTracker />
  </ChildReport>
);

function GrowthTracker() {
  const dispatch = useAppDispatch();
  const kid = useAppSelector(selectedKid);
  const weightSetting = useAppSelector(({ vitals }) => vitals.weightSetting);
  const lengthSetting = useAppSelector(({ vitals }) => vitals.lengthSetting);
  const language = useAppSelector((state) => state.language.language);
  const entries = useAppSelector(({ vitals }) => (kid && vitals._wl_vitals[kid.id]) ?? NO_ENTRIES);
  const [measure, setMeasure] = useState(MEASURES[0]!);
  const [isEdit, setEdit] = useState(false);
  const [popup, setPopup] = useState<'settings' | 'about'>();

  const units = useMemo(() => ({ weightSetting, lengthSetting }), [weightSetting, lengthSetting]);
  const form = useEntryForm(units);
  const canEdit = kid !== undefined && rightsOf(kid).growth === 'edit';
  const dob = kid?.dob ?? '';
  const table = growthReference(measure.name, kid?.gender ?? '');
  const today = useToday();
  const taken = useMemo(() => takenBy(today, entries, dob), [today, entries, dob]);
  const points = useMemo(() => pointsOf(taken, measure.name, dob), [taken, measure, dob]);
  const birth = kid && getBirthData({ [kid.id]: entries }, kid);
  const date = (day: string) => (day ? capitalize(formatDate(day, VITALS_FORMAT, language)) : '');
  const months = countedAge(kid);

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.header}>
          <View style={styles.titles}>
            <DefaultText role="heading" aria-level={2} title={strings('growth_tracker')} style={styles.title} />
            <DefaultText title={ageOf(kid, months)} style={styles.age} />
          </View>
          {canEdit && (
            <IconButton
              name="cog-outline"
              size={28}
              color={COLORS.headerBlur}
              label={strings('growth_Tracker_Settings')}
              onPress={() => setPopup('settings')}
            />
          )}
        </View>
        <VitalGrowthCard
          selected={measure}
          onSelect={setMeasure}
          birthDate={date(dob)}
          birthValue={valueParts(measure.name, birth?.[measure.name], units)}
          CurrentDate={date(today)}
          currentValue={valueParts(measure.name, latestMeasure(taken, measure.name), units)}
          percentageValue={latestPercentile(points, table)}
        />
        {canEdit && <Button label={strings('add_new')} onPress={() => form.open(kid, measure)} />}
        <Line />
        <VitalGrowthGraphCard
          measure={measure}
          units={units}
          table={table}
          range={rangeOfKid(months, dob ? dayjs(today).diff(dayjs(dob), 'day') : 0)}
          points={points}
          entries={entries}
          kidBirth={dob}
          canEdit={canEdit}
          isEdit={isEdit && canEdit}
          onPressEdit={() => setEdit(!isEdit)}
          onInfoClick={() => setPopup('about')}
          tableEdit={(entry) => kid && form.open(kid, measure, entry)}
        />
      </ScrollView>
      {form.element}
      <Popup
        visible={popup === 'settings'}
        label={strings('growth_Tracker_Settings')}
        dim={0.56}
        onClose={() => setPopup(undefined)}
        style={styles.settings}
      >
        <GrowthTrackerSettings
          {...units}
          _saveGrowthSetting={(weight, length) => {
            dispatch(saveGrowthSetting(weight, length));
            setPopup(undefined);
          }}
          _onClose={() => setPopup(undefined)}
        />
      </Popup>
      <Popup
        visible={popup === 'about'}
        label={strings('about_growth_title')}
        dim={0.56}
        onClose={() => setPopup(undefined)}
        style={styles.about}
      >
        <AboutGrowthVitals _onClose={() => setPopup(undefined)} />
      </Popup>
    </View>
  );
}

const OLDEST_IN_MONTHS = 36;

function ageOf(kid: KidRecord | undefined, months: number): string {
  if (!kid || months > OLDEST_IN_MONTHS) return `(${counted(Math.trunc(months / 12), 'years')})`;
  if (isUnborn(kid)) return calculatePregnancyWeek(kid.duedate || kid.dob);
  return `(${strings('month')} ${months})`;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.background },
  page: { padding: 10, paddingBottom: 110, gap: 14 },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingHorizontal: 4 },
  titles: { flex: 1 },
  title: { fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.headerTitle, color: COLORS.titleText },
  age: { fontSize: FONTSIZE.subTitleSize, color: COLORS.subtext },
  settings: { width: 340, ...BADGE_SPACE },
  about: { width: 360 },
});
