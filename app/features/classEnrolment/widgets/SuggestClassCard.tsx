import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';
import { FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';

/** For a parent whom no date suits. */
export const SuggestClassCard = ({ suggestOtherTimes }: { suggestOtherTimes: () => void }) => (
  <Touchable onPress={suggestOtherTimes}>
    <LinearGradient colors={['rgb(4,148,204)', 'rgb(10,197,232)']} start={LEFT} end={RIGHT} style={styles.card}>
      <View style={styles.texts}>
        <DefaultText title={strings('find_no_schedule')} style={styles.title} />
        <DefaultText title={strings('suggest_here')} style={styles.text} />
      </View>
      <Image source={PICTURE} style={styles.picture} resizeMode="contain" aria-hidden />
    </LinearGradient>
  </Touchable>
);

const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };
const PICTURE = require('../../../../src/assets/images/v4/suggest_class_card.png');

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', padding: 16, borderRadius: 10 },
  texts: { flex: 1, gap: 8 },
  title: { color: 'white', fontSize: FONTSIZE.headerTitle, fontFamily: FONTS.SFUITextBold },
  text: { color: 'white', fontSize: FONTSIZE.titleSize, textDecorationLine: 'underline' },
  picture: { width: 70, height: 70 },
});
