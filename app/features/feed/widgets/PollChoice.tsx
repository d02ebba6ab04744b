import { useEffect, useRef } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { timing } from '../../../platform/motion';
import { DefaultText } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { TOUCH_SIZE } from '../../../widgets/Touchable';
import type { ChoiceView } from '../pollView';

interface PollChoiceProps {
  choice: ChoiceView;
  hasVoted: boolean;
  hasEnded: boolean;
  onPress: () => void;
}

const FILLING = 1250;
const SLIDING = 400;

/** One answer of a poll. Its share of the votes fills it from the left. */
export function PollChoice({ choice, hasVoted, hasEnded, onPress }: PollChoiceProps) {
  const { text, isOwn, percentage, share } = choice;
  const isOpen = !hasVoted && !hasEnded;
  const width = useFill(percentage, hasVoted);
  return (
    <Pressable
      role="radio"
      aria-checked={isOwn}
      aria-label={`${text}${share ?? ''}`}
      disabled={!isOpen}
      onPress={onPress}
      style={({ pressed }) => [styles.row, hasVoted && !isOwn && styles.other, pressed && styles.pressed]}
    >
      <Animated.View style={[styles.fill, { width }]} />
      <View style={[styles.box, isOpen && styles.empty, isOwn && styles.ticked]}>
        {isOwn && <Icon name="check" size={16} color="white" />}
      </View>
      <DefaultText title={text} style={styles.text} />
      <View style={styles.side}>{share !== undefined && <Share text={share} />}</View>
    </Pressable>
  );
}

/** Moves to each new share from the one at which it was first drawn, or from nothing. */
function useFill(percentage: number, startsFilled: boolean) {
  const filled = useRef(new Animated.Value(startsFilled ? percentage : 0)).current;
  useEffect(() => {
    timing(filled, { toValue: percentage, duration: FILLING, useNativeDriver: false }).start();
  }, [filled, percentage]);
  return filled.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });
}

function Share({ text }: { text: string }) {
  const shown = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    timing(shown, { toValue: 1, duration: SLIDING, useNativeDriver: false }).start();
  }, [shown]);
  const translateX = shown.interpolate({ inputRange: [0, 1], outputRange: [30, 0] });
  return (
    <Animated.View style={{ opacity: shown, transform: [{ translateX }] }}>
      <DefaultText title={text} style={styles.share} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: TOUCH_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    borderRadius: 8,
    borderWidth: 0.5,
    borderColor: COLORS.subSideHeader,
    overflow: 'hidden',
  },
  other: { borderWidth: 1 },
  pressed: { transform: [{ scale: 0.97 }] },
  fill: { position: 'absolute', left: 0, top: 0, bottom: 0, backgroundColor: '#E3EFF8' },
  box: { width: 20, height: 20, borderRadius: 5, alignItems: 'center', justifyContent: 'center' },
  empty: { borderWidth: 1, borderColor: COLORS.subSideHeader, backgroundColor: 'white' },
  ticked: { backgroundColor: COLORS.primary },
  text: { flex: 1, padding: 8, textAlign: 'center', fontSize: FONTSIZE.subTitleSize },
  side: { minWidth: 40, alignItems: 'flex-end' },
  share: { fontFamily: FONTS.SFUITextBold, fontSize: 12, color: COLORS.titleText },
});
