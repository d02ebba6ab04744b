import { ScrollView, StyleSheet } from 'react-native';
import { FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText, Line, PopUpCard } from '../../../widgets';
import { HtmlView } from '../../../widgets/html/HtmlView';

/** Where the growth charts come from. */
export const AboutGrowthVitals = ({ _onClose }: { _onClose: () => void }) => (
  <PopUpCard close onPressClose={_onClose} style={styles.card}>
    <DefaultText role="heading" aria-level={1} title={strings('about_growth_title')} style={styles.title} />
    <Line />
    <ScrollView tabIndex={0} style={styles.text}>
      <HtmlView html={strings('about_growth')} style={styles.paragraph} />
    </ScrollView>
  </PopUpCard>
);

const styles = StyleSheet.create({
  card: { flexShrink: 1 },
  title: { marginBottom: 12, textAlign: 'center', fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.headerTitle },
  text: { marginTop: 12 },
  paragraph: { fontSize: FONTSIZE.categoryText, lineHeight: FONTSIZE.categoryText * 1.5 },
});
