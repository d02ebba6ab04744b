import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { plural } from '../../../config/strings';
import { useAppSelector } from '../../../core/store/hooks';
import { useFrontSelector } from '../../../core/store/useFrontSelector';
import type { LongListHandle } from '../../../widgets/lists/LongList';
import { MonthCarousel } from '../../../widgets/MonthCarousel';
import { hasOutgrownProgram } from '../../children/ages';
import { selectedKid } from '../../children/selectors';
import type { AgeBand } from '../../program/getActivityCalculation';
import { byTitle } from '../catalogueLists';
import { useActivities } from '../useActivities';
import { useActivityViews } from '../useActivityViews';
import { ActivityList } from '../widgets/ActivityList';
import { listStyles } from '../widgets/listStyles';

const group = (age_start: number, age_end: number) => ({ label: `${age_start}-${age_end}`, age_start, age_end });

/** The months of age by which the catalogue can be read. */
const AGE_GROUPS: readonly (AgeBand & { label: string })[] = [
  group(0, 3),
  ...Array.from({ length: 11 }, (_, at) => group(4 + 3 * at, 6 + 3 * at)),
];

/** The whole catalogue by age, whatever the age of the selected child. */
export function Ages() {
  const language = useFrontSelector((state) => state.language.language);
  const isOlder = useAppSelector((state) => hasOutgrownProgram(selectedKid(state)));
  const [index, setIndex] = useState(isOlder ? AGE_GROUPS.length - 1 : 0);
  const list = useRef<LongListHandle>(null);
  const group = AGE_GROUPS[index];
  const found = useActivities(group && { kind: 'age', item: group });
  const activities = useMemo(() => byTitle(found, language), [found, language]);
  const views = useActivityViews(false);

  useFocusEffect(
    useCallback(() => {
      if (isOlder) setIndex(AGE_GROUPS.length - 1);
    }, [isOlder]),
  );

  const choose = (at: number) => {
    setIndex(at);
    list.current?.scrollToTop(false);
  };
  return (
    <View style={listStyles.screen}>
      <MonthCarousel entries={AGE_GROUPS} index={index} onChange={choose} />
      <ActivityList
        key={index}
        ref={list}
        activities={activities}
        title={`${group?.label} ${plural('months')}`}
        open={views.open}
        preview={views.preview}
      />
      {views.element}
    </View>
  );
}
