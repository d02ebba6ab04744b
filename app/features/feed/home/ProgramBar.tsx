/*
 * Lays a one-line button over the top of the feed. The parent decides whether it may show and what
 * a press does, while the program and its progress come from the store for the day that the clock
 * gives. A day without a program shows nothing, whatever the parent asks for.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { useToday } from '../../../core/clock';
import { useAppSelector } from '../../../core/store/hooks';
import { DefaultText, ProgressSpinner } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';
import type { KidRecord } from '../../children/records';
import { completionOfToday } from '../../program/progress';
import { programTitle } from '../../program/widgets/TodayProgramCard';
import { CARD_MARGIN, EDGE } from './feedEdge';

interface ProgramBarProps {
  kid: KidRecord;
  visible: boolean;
  onPress: () => void;
}

/** A bar above the feed with the progress of today's program, and the way back to it. */
export function ProgramBar({ kid, visible, onPress }: ProgramBarProps) {
  const language = useAppSelector((state) => state.language.language);
  const day = useToday();
  // `past`, the child or the day in it may be absent; each gap gives undefined, which the check
  // below treats like an empty program.
  const program = useAppSelector(({ kids }) => kids._wl_today.past?.[kid.id]?.[day]);
  const entries = useAppSelector(({ kids }) => kids._wl_history[kid.id]);
  // Stands after the hooks, because React needs the same ones in the same order at each render,
  // also while the bar is hidden.
  if (!visible || !program?.length) return null;
  const title = programTitle(day, language);
  // Capped for the ring and its label alike: 120 would be shown as 100%, while 40 stays 40%.
  const value = Math.min(100, completionOfToday(program, entries, day));
  return (
    <View style={styles.place}>
      <Touchable style={styles.bar} onPress={onPress}>
        <ProgressSpinner value={value} valueString={`${value}%`} radius={17} borderWidth={3} style={styles.value} />
        <DefaultText title={title} numberOfLines={1} fontScaling={false} style={styles.title} />
        <Icon name="chevron-up" size={26} color={COLORS.primary} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0, right: 0, paddingHorizontal: EDGE - CARD_MARGIN },
  bar: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    backgroundColor: 'white',
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    boxShadow: '0 3px 6px rgba(70,90,110,0.25)',
  },
  value: { fontSize: FONTSIZE.fontSize10 },
  title: { flex: 1, color: COLORS.primary, fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.titleSize },
});
