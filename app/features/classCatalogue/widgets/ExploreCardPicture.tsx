import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE, ON_DEMAND } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useMinute } from '../../../core/clock';
import { plainText } from '../../../core/helpers/texts';
import { isTablet } from '../../../platform/device';
import { DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import {
  getButtonTiltle,
  getClassStartDateTitle,
  groupStarts,
  isClassFull,
  isShowReschedule,
  type ShownClass,
} from '../cardRules';
import { getClassType } from '../classTexts';
import { currentRow, dateWords } from '../lessonDates';
import { useLanguage } from '../useClassLook';
import { OnCard } from './ClassSurface';
import { ClassPicture, FullRibbon } from './classParts';
import { DATE_WIDTH, ExploreDateLabel } from './dateLabels';
import type { CardType } from './ExploreClassCards';
import { WatchedBar } from './WatchedBar';

interface PictureProps {
  classObj: ShownClass;
  cardType: CardType;
  height: number;
  progress?: number;
  onClassRoom: () => void;
  onReschedule: () => void;
}

/** The upper part of a card: the picture with what it says about dates, and the ways into the classroom. */
export function ExploreCardPicture({ classObj, cardType, height, progress = 0, ...on }: PictureProps) {
  const isWatchAgain = cardType === 'watchAgain';
  return (
    <View style={{ height }} pointerEvents="box-none">
      <OnCard style={styles.picture}>
        <ClassPicture classObj={classObj} />
        <LinearGradient colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.3)']} style={StyleSheet.absoluteFill} />
        <WatchedBar progress={isWatchAgain ? 100 : progress} shade={0.5} />
        <View style={styles.bottom}>
          <View style={styles.type}>
            <Image source={classObj.type === ON_DEMAND ? ON_DEMAND_ICON : LIVE_ICON} style={styles.icon} aria-hidden />
            <DefaultText
              title={getClassType(classObj.type, cardType)}
              numberOfLines={1}
              fontScaling={false}
              style={styles.typeText}
            />
          </View>
          <Dates classObj={classObj} cardType={cardType} />
        </View>
        {isClassFull(classObj) && <FullRibbon />}
      </OnCard>
      <ClassRoomControls classObj={classObj} cardType={cardType} {...on} />
    </View>
  );
}

type Shown = Pick<PictureProps, 'classObj' | 'cardType'>;

const shownStarts = ({ classObj, cardType }: Shown) =>
  groupStarts(classObj.schedules).slice(0, cardType === 'popular' ? 1 : undefined);

function Dates({ classObj, cardType }: Shown) {
  if (cardType === 'watchAgain') {
    return classObj.type === ON_DEMAND ? null : <Badge title={strings('watch_recording')} color="rgb(192,192,192)" />;
  }
  if (cardType === 'enrolled') return <StartBadge classObj={classObj} />;
  const starts = shownStarts({ classObj, cardType });
  if (starts.length === 0) return null;
  return (
    <View style={styles.dates}>
      {starts.map((start) => (
        <ExploreDateLabel key={start} dateValue={start} />
      ))}
    </View>
  );
}

/** An enrolled class at the lesson that is not over yet, as long as there is one. */
function useCurrentLesson(classObj: ShownClass, isEnrolled = true): ShownClass {
  useMinute(isEnrolled);
  return { ...classObj, ...currentRow(classObj.dates ?? []) };
}

/** The dates that the card shows, in words. */
export function useDateTexts(classObj: ShownClass, cardType: CardType): (string | undefined)[] {
  const language = useLanguage();
  const isEnrolled = cardType === 'enrolled';
  const lesson = useCurrentLesson(classObj, isEnrolled);
  if (cardType === 'watchAgain') return [];
  if (isEnrolled) return [getClassStartDateTitle(lesson, language)?.title];
  return shownStarts({ classObj, cardType }).map((start) => dateWords(start, 'MMM D', language));
}

function StartBadge({ classObj }: Pick<Shown, 'classObj'>) {
  const start = getClassStartDateTitle(useCurrentLesson(classObj), useLanguage());
  return start ? <Badge {...start} /> : null;
}

const Badge = ({ title, color }: { title: string; color: string }) => (
  <View style={[styles.badge, { backgroundColor: color }]}>
    <DefaultText title={title} numberOfLines={1} fontScaling={false} style={styles.badgeText} />
  </View>
);

type ControlsProps = Shown & Pick<PictureProps, 'onClassRoom' | 'onReschedule'>;

function ClassRoomControls({ classObj, cardType, onClassRoom, onReschedule }: ControlsProps) {
  if (cardType === 'watchAgain' || (cardType === 'enrolled' && classObj.type === ON_DEMAND)) {
    return (
      <Touchable
        label={`${strings('watch_recording')}: ${plainText(classObj.title)}`}
        onPress={onClassRoom}
        style={styles.play}
      >
        <Image source={PLAY} style={styles.playPicture} resizeMode="contain" aria-hidden />
      </Touchable>
    );
  }
  if (cardType !== 'enrolled') return null;
  return <EnrolmentButtons classObj={classObj} onClassRoom={onClassRoom} onReschedule={onReschedule} />;
}

function EnrolmentButtons({ classObj, onClassRoom, onReschedule }: Omit<ControlsProps, 'cardType'>) {
  const lesson = useCurrentLesson(classObj);
  const title = plainText(classObj.title);
  const canMove = classObj.type === 'live' && isShowReschedule(classObj); // not once its first lesson is near
  const enter = canMove ? strings('go_to_classroom') : getButtonTiltle(lesson);
  return (
    <View style={styles.controls} pointerEvents="box-none">
      {canMove && <PictureButton text={strings('reschedule')} title={title} onPress={onReschedule} isPlain />}
      {enter && <PictureButton text={enter} title={title} onPress={onClassRoom} />}
    </View>
  );
}

interface PictureButtonProps {
  text: string;
  /** Of the class, for those who only hear the button. */
  title: string;
  onPress: () => void;
  isPlain?: boolean;
}

const PictureButton = ({ text, title, onPress, isPlain = false }: PictureButtonProps) => (
  <Touchable label={`${text}: ${title}`} onPress={onPress} style={[styles.button, isPlain && styles.plain]}>
    <DefaultText title={text} numberOfLines={2} fontScaling={false} style={styles.buttonText} />
  </Touchable>
);

const ON_DEMAND_ICON = require('../../../../src/assets/images/v4/ondemand.png');
const LIVE_ICON = require('../../../../src/assets/images/v4/live.png');
const PLAY = require('../../../../src/assets/images/v4/videoPlay.png');

const styles = StyleSheet.create({
  picture: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: COLORS.articleBg,
  },
  bottom: {
    position: 'absolute',
    left: 8,
    right: 8,
    bottom: 8,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 5,
  },
  icon: { width: 16, height: 16 },
  type: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  typeText: { flexShrink: 1, color: 'white', fontSize: FONTSIZE.categorySubText },
  // they stand one above the other before the label loses the least of its width
  dates: {
    flexShrink: 1_000_000,
    minWidth: DATE_WIDTH,
    maxWidth: '45%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 3,
  },
  badge: { flexShrink: 0, maxWidth: '55%', paddingHorizontal: 6, paddingVertical: 3, borderRadius: 5 },
  badgeText: { color: 'black', fontSize: 11, fontFamily: FONTS.SFUITextSemiBold },
  play: { ...StyleSheet.absoluteFill, alignItems: 'center' },
  playPicture: { width: 200, height: '100%' },
  controls: {
    position: 'absolute',
    top: isTablet ? 80 : 70,
    left: 10,
    right: 10,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 10,
  },
  button: {
    flexShrink: 1,
    minWidth: '48%',
    paddingHorizontal: 8,
    borderRadius: 6,
    backgroundColor: 'rgba(63,107,10,0.85)',
  },
  plain: { borderWidth: 1, borderColor: 'white', backgroundColor: 'rgba(33,56,88,0.6)' },
  buttonText: { color: 'white', fontSize: 13, fontFamily: FONTS.SFUITextSemiBold, textAlign: 'center' },
});
