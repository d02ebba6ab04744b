import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { counted, strings } from '../../../config/strings';
import { plainText } from '../../../core/helpers/texts';
import { Touchable } from '../../../widgets/Touchable';
import { useSingleTap } from '../../../widgets/useSingleTap';
import { agesText, fullName, isClassFull, type ShownClass, typeLabel } from '../cardRules';
import { ratingOf } from '../ratings';
import { getTopicTitle } from '../topicTags';
import { useLanguage, useTopicTag } from '../useClassLook';

interface ClassSurfaceProps {
  classObj: ShownClass;
  /** What the card shows beside that which all cards tell, as dates. */
  facts?: readonly (string | false | undefined)[];
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * A card that opens by a tap anywhere but on its own controls. Its touch area lies below the content and says all of it in
 * one go. The content is `OnCard`; boxes that hold controls are `box-none`, so that taps fall through them, too.
 */
export const ClassSurface = ({ classObj, facts = [], onPress, style, children }: ClassSurfaceProps) => {
  const language = useLanguage();
  const topic = useTopicTag(classObj.classes_topic_id);
  const rating = ratingOf(classObj);
  const words = [
    plainText(classObj.title), // who has heard enough can go on
    ...facts,
    typeLabel(classObj.type),
    isClassFull(classObj) && strings('class_full'),
    getTopicTitle(language, topic),
    agesText(classObj),
    rating && `${rating.average} / 5`,
    rating && counted(rating.reviews, 'reviews'),
    classObj.teacher && fullName(classObj.teacher),
  ];
  return (
    <View style={[styles.card, style]}>
      <Touchable
        label={words.filter(Boolean).join(', ')}
        onPress={useSingleTap(onPress)}
        style={StyleSheet.absoluteFill}
      />
      {children}
    </View>
  );
};

/** A part of such a card that only eyes need: taps and screen readers find what lies below it. */
export const OnCard = (props: Omit<ViewProps, 'pointerEvents' | 'aria-hidden'>) => (
  <View {...props} pointerEvents="none" aria-hidden />
);

const styles = StyleSheet.create({
  card: { backgroundColor: 'white', boxShadow: '0 2px 5px rgba(153,160,172,0.3)' },
});
