import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { getMilestoneColor } from '../../../config/catalogue/categoryLooks';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { replaceSpecialChars } from '../../../core/helpers/texts';
import { useAppSelector } from '../../../core/store/hooks';
import { isTablet } from '../../../platform/device';
import { CategoryImage, DefaultText } from '../../../widgets';
import { Carousel } from '../../../widgets/Carousel';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';
import { shortDay } from '../dayText';
import type { MilestoneRecord } from '../milestones';
import { hasMilestoneAccess, isReached, recordOf } from '../selectors';

export interface MilestoneRowProps {
  /** The milestones themselves. */
  milestoneIds: readonly MilestoneRecord[];
  /** Outside the daily program: the user may act for a child. */
  isKid?: boolean;
  /** The activity belongs to tomorrow's program. */
  isTomorrow?: boolean;
  /** Opened from the daily program, which allows marks with `showMilestoneActions`. */
  tp?: boolean;
  showMilestoneActions?: boolean;
  onCheckClick: (checked: boolean, milestone: MilestoneRecord) => void;
  onEditClick: (milestone: MilestoneRecord) => void;
}

const CARD = { width: 290, height: 150 };

/** Milestones as coloured cards to swipe through. */
export function MilestoneRow({
  milestoneIds,
  isKid = false,
  isTomorrow = false,
  tp = false,
  showMilestoneActions = false,
  ...on
}: MilestoneRowProps) {
  const [currentIndex, setCurrentIndex] = useState(0);
  /** The position of the row, or the one to which it is moving. */
  const [inMiddle, setInMiddle] = useState(0);
  const turnTo = (at: number) => {
    setCurrentIndex(at);
    setInMiddle(at);
  };
  const hasAccess = useAppSelector(hasMilestoneAccess);
  const canMark = !isTomorrow && (tp ? showMilestoneActions : isKid) && hasAccess;
  return (
    <Carousel
      data={milestoneIds}
      index={currentIndex}
      onLetGo={setInMiddle}
      onSettle={turnTo}
      label={strings('related_milestones_for_these_activity')}
      height={CARD.height}
      itemWidth={CARD.width}
      inactiveScale={0.93}
      style={styles.row}
      renderItem={(milestone, at) => (
        // Not a button for screen readers: a tap only moves the card to the middle, which also happens when something
        // on it gets the focus.
        <Pressable accessible={false} focusable={false} onPress={() => turnTo(at)} style={styles.place}>
          {/* on phones only the edge of the next card can be seen, which is where its box to tick lies */}
          <View style={styles.place} pointerEvents={isTablet || at === inMiddle ? 'auto' : 'none'}>
            <MilestoneCard milestone={milestone} canMark={canMark} {...on} />
          </View>
        </Pressable>
      )}
    />
  );
}

interface MilestoneCardProps extends Pick<MilestoneRowProps, 'onCheckClick' | 'onEditClick'> {
  milestone: MilestoneRecord;
  canMark: boolean;
}

function MilestoneCard({ milestone, canMark, onCheckClick, onEditClick }: MilestoneCardProps) {
  const language = useAppSelector((state) => state.language.language);
  const record = useAppSelector((state) => recordOf(state, milestone.id));
  const reached = isReached(record);
  const title = replaceSpecialChars(milestone.title ?? '');
  return (
    <View style={[styles.card, { backgroundColor: getMilestoneColor(milestone.category) }]}>
      <View style={styles.watermark} pointerEvents="none">
        <CategoryImage category={milestone.category} size={80} color="rgba(255,255,255,0.15)" />
      </View>
      <View style={styles.titleRow}>
        {canMark && (
          <Touchable
            role="checkbox"
            aria-checked={reached}
            label={title}
            hitSlop={20}
            onPress={() => onCheckClick(!reached, milestone)}
            style={styles.touchArea}
          >
            <View style={styles.box}>{reached && <Icon name="check" size={18} color={COLORS.grossMotorTint} />}</View>
          </Touchable>
        )}
        <DefaultText title={title} numberOfLines={5} style={styles.title} />
      </View>
      {canMark && (
        <Touchable onPress={() => onEditClick(milestone)} style={styles.dateLink}>
          <Image
            source={require('../../../../src/assets/images/v4/calendar.png')}
            tintColor="white"
            style={styles.calendar}
          />
          <DefaultText
            title={
              reached && record?.d
                ? `${strings('milestone_completed_on')} ${shortDay(record.d, language)}`
                : strings('milestone_date')
            }
            style={styles.date}
          />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'center' }, // as wide as the screen, whatever the margins around it
  place: { flex: 1 },
  card: { flex: 1, overflow: 'hidden', borderRadius: 8, padding: 12, justifyContent: 'space-between' },
  watermark: { position: 'absolute', top: 6, right: 6 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  touchArea: { alignItems: 'center', marginLeft: -8 },
  box: {
    width: 25,
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: COLORS.inactiveIcons,
    backgroundColor: 'white',
  },
  title: { flex: 1, color: 'white', fontFamily: FONTS.SFUITextMedium, fontSize: FONTSIZE.categoryText },
  dateLink: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start', gap: 8, marginBottom: -8 },
  calendar: { width: 22, height: 22 },
  date: { color: 'white', fontSize: FONTSIZE.bodyText },
});
