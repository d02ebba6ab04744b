import { LinearGradient } from 'expo-linear-gradient';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import type { ClassFields } from '../../../data/database/records';
import { isTablet } from '../../../platform/device';
import { DefaultText } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';
import { ClassTypeLine } from './ClassTypeLine';
import { PosterPicture } from './PosterPicture';

export const POSTER_HEIGHT = isTablet ? 320 : 260;
/** After so much scrolling nothing of the poster is left. */
const GONE = POSTER_HEIGHT - 84;

interface ClassPosterProps {
  classObj: Pick<ClassFields, 'type' | 'mdate' | 'image_url' | 'video_url'>;
  /** How far the page has been scrolled. */
  scroll: Animated.Value;
  /** The trailer has been seen to its end. */
  isWatchAgain: boolean;
  /** So far from above the poster lies over the page's bar. */
  barHeight: number;
  onPress: () => void;
}

/**
 * The picture at the top of the page of a class. It scrolls away. Only what lies over the bar can be tapped; taps and
 * drags on the rest reach the page below.
 */
export function ClassPoster({ classObj, scroll, isWatchAgain, barHeight, onPress }: ClassPosterProps) {
  const over = (outputRange: number[], inputRange = [0, GONE]) =>
    scroll.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  return (
    <Animated.View
      pointerEvents="box-none"
      style={[
        styles.poster,
        { opacity: over([1, 1, 0], [0, GONE / 2, GONE]), transform: [{ translateY: over([0, -GONE]) }] },
      ]}
    >
      <Animated.View pointerEvents="none" style={[styles.content, { transform: [{ translateY: over([0, 100]) }] }]}>
        <PosterPicture classObj={classObj} style={styles.picture} />
        <LinearGradient colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.5)']} style={StyleSheet.absoluteFill} />
        {classObj.video_url !== '' && (isWatchAgain ? <ReplayMark /> : <Image source={PLAY} style={styles.play} />)}
      </Animated.View>
      <View pointerEvents="none" style={styles.type}>
        <ClassTypeLine type={classObj.type} />
      </View>
      {classObj.video_url !== '' && (
        <Touchable aria-hidden tabIndex={-1} onPress={onPress} style={[styles.overBar, { height: barHeight }]} />
      )}
    </Animated.View>
  );
}

const ReplayMark = () => (
  <View style={styles.replay}>
    <Icon name="replay" size={22} color="white" />
    <DefaultText title={strings('trailer')} fontScaling={false} style={styles.replayText} />
  </View>
);

const PLAY = require('../../../../src/assets/images/v4/videoPlay.png');

const styles = StyleSheet.create({
  poster: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: POSTER_HEIGHT,
    overflow: 'hidden',
    backgroundColor: COLORS.articleBg,
  },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  play: { width: 250, height: 250 },
  replay: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 18,
    paddingVertical: 9,
    borderRadius: 22,
    backgroundColor: COLORS.grossMotorTint,
  },
  replayText: { color: 'white', fontSize: FONTSIZE.titleSize, fontFamily: FONTS.SFUITextBold },
  type: { position: 'absolute', left: 16, bottom: 12 },
  overBar: { position: 'absolute', top: 0, left: 0, right: 0 },
});
