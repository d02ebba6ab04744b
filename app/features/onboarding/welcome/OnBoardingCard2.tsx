import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings, type TextKey } from '../../../config/strings';
import { Touchable } from '../../../widgets/Touchable';
import { DefaultText } from '../../../widgets/texts';
import { flowing } from '../flowing';
import { SlideFrame, SlideTitle, useIsShort } from './cardParts';
import type { AgeChoice } from './slides';

interface Choice {
  age: AgeChoice;
  picture: ImageSourcePropType;
  lines: TextKey[];
}

const CHOICES: Choice[] = [
  {
    age: 'prenatal',
    picture: require('../../../../src/assets/images/v4/pregnant.png'),
    lines: ['my_baby_is_on_my_way'],
  },
  {
    age: '0-3 years',
    picture: require('../../../../src/assets/images/v4/below3.png'),
    lines: ['i_have_atleast', 'under_3_years'],
  },
  {
    age: '3+ years',
    picture: require('../../../../src/assets/images/v4/above3.png'),
    lines: ['all_my_children', 'age_3+_years'],
  },
];

interface OnBoardingCard2Props {
  selectedAge: AgeChoice;
  /** Also for the choice that is held already. */
  onPress: (age: AgeChoice) => void;
}

/** Asks how old the child is. */
export function OnBoardingCard2({ selectedAge, onPress }: OnBoardingCard2Props) {
  const size = useIsShort() ? 52 : 76;
  return (
    <SlideFrame>
      <SlideTitle title={strings('slider2_title')} />
      <View role="radiogroup" aria-label={flowing(strings('slider2_title'))} style={styles.choices}>
        {CHOICES.map(({ age, picture, lines }) => (
          <Touchable
            key={age}
            role="radio"
            aria-checked={age === selectedAge}
            label={lines.map((line) => strings(line)).join(' ')}
            onPress={() => onPress(age)}
            style={[styles.choice, age === selectedAge && styles.chosen]}
          >
            <Image source={picture} style={{ width: size, height: size }} />
            <View style={styles.texts}>
              {lines.map((line, at) => (
                <DefaultText
                  key={line}
                  title={strings(line)}
                  fontScaling={false}
                  style={[styles.text, at > 0 && styles.strong]}
                />
              ))}
            </View>
          </Touchable>
        ))}
      </View>
    </SlideFrame>
  );
}

const styles = StyleSheet.create({
  choices: { gap: 12 },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    gap: 16,
    padding: 14,
    borderRadius: 14,
    backgroundColor: COLORS.whiteText,
    boxShadow: `0 2px 8px ${COLORS.shadowColor}`,
  },
  chosen: { backgroundColor: COLORS.accent },
  texts: { flex: 1 },
  text: { color: COLORS.titleText, fontSize: FONTSIZE.titleSizeHeading },
  strong: { fontFamily: FONTS.SFUITextBold },
});
