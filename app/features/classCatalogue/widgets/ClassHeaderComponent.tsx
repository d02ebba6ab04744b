import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { COLORS, FONTS } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';

interface ClassHeaderComponentProps {
  title: string;
  /** Leads to the whole list; without it there is no link. */
  onPress?: () => void;
  link?: 'see_all' | 'more';
  customTitleStyle?: StyleProp<TextStyle>;
}

/** The heading of a row of classes. */
export function ClassHeaderComponent({ title, onPress, link = 'more', customTitleStyle }: ClassHeaderComponentProps) {
  return (
    <View style={styles.row}>
      <DefaultText
        role="heading"
        aria-level={2}
        title={title}
        fontScaling={false}
        style={[styles.title, customTitleStyle]}
      />
      {onPress && (
        <Touchable
          label={`${strings(link)}: ${title}`}
          onPress={onPress}
          hitSlop={{ top: 8, bottom: 8, left: 30 }}
          style={styles.link}
        >
          <DefaultText title={strings(link)} fontScaling={false} style={styles.linkText} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  title: { flex: 1, minWidth: 0, color: COLORS.hamburgerBlue, fontSize: 16, fontFamily: FONTS.SFUITextBold },
  link: { alignItems: 'flex-end', paddingLeft: 10 },
  linkText: { color: COLORS.gray_text_color, fontSize: 14 },
});
