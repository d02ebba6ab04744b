import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { DefaultText, Line } from '../../../widgets';
import { ContentAwaited } from '../../../widgets/ContentAwaited';
import { Skeleton } from '../../../widgets/Skeleton';
import { getUser } from '../../accounts/account';
import { getKidMonths } from '../../children/ages';
import type { KidRecord } from '../../children/records';
import { activitiesKind } from '../contentKinds';
import { activitiesADay } from '../drawProgram';
import { useRowHeight } from './TodayProgramItem';

/**
 * Shown while a day has no activities, in a box of the same height. On a first start the catalogue may still be
 * loading.
 */
export function NoProgram({ kid }: { kid: KidRecord }) {
  const dispatch = useAppDispatch();
  const hasCatalogue = useAppSelector(({ exercises }) => exercises.exercises.length > 0);
  const hasUser = useAppSelector(({ user }) => Object.keys(user.user).length > 0);
  const hasDays = useAppSelector(({ kids }) => kids._wl_today.past?.[kid.id] !== undefined);
  useEffect(() => {
    if (!hasUser) dispatch(getUser());
  }, [dispatch, hasUser]);

  const height = useRowHeight();
  const rows = WIDTHS.slice(0, activitiesADay(getKidMonths(kid)?.startMonth ?? 0));
  const placeholders = (
    <View accessible role="status" aria-label={strings('loading')}>
      {rows.map((width) => (
        <View key={width}>
          <View style={[styles.row, { height }]}>
            <Skeleton style={[styles.line, { width }]} />
          </View>
          <Line />
        </View>
      ))}
    </View>
  );
  const isDrawn = hasCatalogue && hasUser && hasDays;
  return (
    <View style={[styles.place, { minHeight: rows.length * (height + 1) }]}>
      {isDrawn && <DefaultText title={strings('no_activities_for_day')} style={styles.none} />}
      {!isDrawn && hasCatalogue && placeholders}
      {!hasCatalogue && <ContentAwaited kind={activitiesKind}>{placeholders}</ContentAwaited>}
    </View>
  );
}

const WIDTHS = ['75%', '60%', '82%', '55%', '70%', '64%', '78%', '58%'] as const;

const styles = StyleSheet.create({
  place: { justifyContent: 'center' },
  row: { justifyContent: 'center' },
  line: { height: 14 },
  none: { padding: 24, color: COLORS.sidetitle, textAlign: 'center', fontSize: FONTSIZE.titleSize },
});
