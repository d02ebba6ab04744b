import { Image, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE, ON_DEMAND } from '../../../config/constants';
import type { ClassType } from '../../../data/database/records';
import { DefaultText } from '../../../widgets';
import { getClassType } from '../../classCatalogue/classTexts';

interface ClassTypeLineProps {
  type: ClassType;
  /** Colours the picture, too; without it that keeps its own. */
  tint?: string;
  style?: StyleProp<TextStyle>;
}

/** "Live | Group Class" after its picture. */
export const ClassTypeLine = ({ type, tint, style }: ClassTypeLineProps) => (
  <View style={styles.row}>
    <Image source={classTypePicture(type)} style={styles.icon} tintColor={tint} aria-hidden />
    <DefaultText
      title={getClassType(type, '')}
      numberOfLines={1}
      fontScaling={false}
      style={[styles.text, tint && { color: tint }, style]}
    />
  </View>
);

export const classTypePicture = (type: ClassType) => (type === ON_DEMAND ? ON_DEMAND_ICON : LIVE_ICON);

const ON_DEMAND_ICON = require('../../../../src/assets/images/v4/ondemand.png');
const LIVE_ICON = require('../../../../src/assets/images/v4/live.png');

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 20, height: 20 },
  text: { color: COLORS.whiteText, fontSize: FONTSIZE.bodyText, fontFamily: FONTS.SFUITextSemiBold },
});
