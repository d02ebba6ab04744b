import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE, ON_DEMAND } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { getClassType } from '../../../core/helpers/classes';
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
import { useLanguage } from '../useClassLook';
import { ClassPicture, FullRibbon } from './classParts';
import { ExploreDateLabel } from './dateLabels';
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
      <View style={styles.picture} pointerEvents="none">
        <ClassPicture classObj={classObj} />
        <LinearGradient colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.45)']} style={StyleSheet.absoluteFill} />
        <WatchedBar progress={isWatchAgain ? 100 : progress} />
        <View style={styles.bottom}>
          <Image source={classObj.type === ON_DEMAND ? ON_DEMAND_ICON : LIVE_ICON} style={styles.icon} aria-hidden />
          <DefaultText
            title={getClassType(classObj.type, cardType)}
            numberOfLines={1}
            fontScaling={false}
            style={styles.type}
          />
          <Dates classObj={classObj} cardType={cardType} />
        </View>
        {isClassFull(classObj) && <FullRibbon />}
      </View>
      <ClassRoomControls classObj={classObj} cardType={cardType} {...on} />
    </View>
  );
}

type Shown = Pick<PictureProps, 'classObj' | 'cardType'>;

function Dates({ classObj, cardType }: Shown) {
  const language = useLanguage();
  if (cardType === 'watchAgain') {
    return classObj.type === ON_DEMAND ? null : <Badge title={strings('watch_recording')} color="rgb(192,192,192)" />;
  }
  if (cardType === 'enrolled') {
    const start = getClassStartDateTitle(classObj, language);
    return start ? <Badge {...start} /> : null;
  }
  const starts = groupStarts(classObj.schedules);
  return (
    <View style={styles.dates}>
      {(cardType === 'popular' ? starts.slice(0, 1) : starts).map((start) => (
        <ExploreDateLabel key={start} dateValue={start} />
      ))}
    </View>
  );
}

const Badge = ({ title, color }: { title: string; color: string }) => (
  <View style={[styles.badge, { backgroundColor: color }]}>
    <DefaultText title={title} numberOfLines={1} fontScaling={false} style={styles.badgeText} />
  </View>
);

type ControlsProps = Shown & Pick<PictureProps, 'onClassRoom' | 'onReschedule'>;

function ClassRoomControls({ classObj, cardType, onClassRoom, onReschedule }: ControlsProps) {
  const title = plainText(classObj.title);
  if (cardType === 'watchAgain' || (cardType === 'enrolled' && classObj.type === ON_DEMAND)) {
    return (
      <Touchable label={`${strings('watch_recording')}: ${title}`} onPress={onClassRoom} style={styles.play}>
        <Image source={PLAY} style={styles.playPicture} resizeMode="contain" aria-hidden />
      </Touchable>
    );
  }
  if (cardType !== 'enrolled') return null;
  const canMove = classObj.type === 'live' && isShowReschedule(classObj);
  const enter = canMove ? strings('go_to_classroom') : getButtonTiltle(classObj);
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
  type: { flex: 1, minWidth: 70, color: 'white', fontSize: FONTSIZE.categorySubText },
  dates: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 3 },
  badge: { flexShrink: 0, maxWidth: '65%', paddingHorizontal: 6, paddingVertical: 3, borderRadius: 5 },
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
