import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';

interface Choice<V> {
  value: V;
  label: string;
  picture?: ImageSourcePropType;
}

interface ChoicesProps<V> {
  label: string;
  choices: Choice<V>[];
  chosen: V;
  onChoose: (value: V) => void;
  disabled?: boolean;
}

/** A few choices side by side; the chosen one is filled. */
export const Choices = <V extends number | boolean>({
  label,
  choices,
  chosen,
  onChoose,
  disabled,
}: ChoicesProps<V>) => (
  <View role="radiogroup" aria-label={label} style={[styles.row, disabled && styles.fixed]}>
    {choices.map((choice) => {
      const isChosen = choice.value === chosen;
      return (
        <Touchable
          key={choice.label}
          role="radio"
          aria-checked={isChosen}
          disabled={disabled}
          onPress={() => onChoose(choice.value)}
          style={[styles.choice, isChosen && styles.chosen]}
        >
          {choice.picture && <Image source={choice.picture} style={styles.picture} resizeMode="contain" />}
          <DefaultText title={choice.label} style={[styles.text, isChosen && styles.chosenText]} />
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  fixed: { opacity: 0.5 },
  choice: {
    flex: 1,
    alignItems: 'center',
    gap: 4,
    padding: 8,
    borderWidth: 1,
    borderColor: COLORS.InputBorder,
    borderRadius: 10,
    backgroundColor: 'white',
  },
  chosen: { backgroundColor: COLORS.blueColor, borderColor: COLORS.blueColor },
  picture: { width: 44, height: 44 },
  text: {
    fontSize: FONTSIZE.subTitleSize,
    fontFamily: FONTS.SFUITextSemiBold,
    color: COLORS.slateGray,
    textAlign: 'center',
  },
  chosenText: { color: 'white' },
});
