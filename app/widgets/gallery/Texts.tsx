import { StyleSheet, View } from 'react-native';
import { COLORS } from '../../config/constants';
import { ICON_GLYPHS } from '../../config/glyphs';
import { CategoryImage } from '../CategoryImage';
import HintCallout from '../HintCallout';
import { HtmlView } from '../html/HtmlView';
import { DefaultIcon } from '../icons/DefaultIcon';
import { DRAWINGS } from '../icons/drawings';
import { Icon } from '../icons/Icon';
import { Line, MonthHeaderCard } from '../layout';
import { BodyText, CustomText, DefaultText, TitleText } from '../texts';
import { LONG, Sample } from './Sample';

const ARTICLE = `<h2>Tummy time</h2>
<p>Lay your baby on the <b>tummy</b> for <i>a few minutes</i>, as <a href="https://example.com/tummy">this page</a> says.
<ul><li>on a firm blanket</li><li>while you are <u>near</u><ol><li>on the floor</li><li>or on your chest</li></ol></li></ul>
<table><tr><th>Age</th><th>Minutes</th></tr><tr><td>1 month</td><td>2 to 3</td></tr></table>
<script>document.title = 'stolen'</script><p onclick="document.title='stolen'">Handlers and
<a href="javascript:document.title='stolen'">odd links</a> do nothing.</p>
<iframe src="javascript:alert(1)"></iframe><blockquote>Little and often.</blockquote>`;

export const Texts = () => (
  <>
    <Sample name="DefaultText, CustomText, BodyText, TitleText">
      <DefaultText title="Default text" />
      <DefaultText title={LONG} numberOfLines={1} />
      <CustomText label="Custom text as a link" onPress={() => undefined} textDecorationLine="underline" />
      <BodyText title={LONG} />
      <TitleText title="Title text" />
      <Line />
    </Sample>
    <Sample name="MonthHeaderCard">
      <MonthHeaderCard>
        <DefaultText title="12 - 14" />
        <DefaultText title="Months" />
      </MonthHeaderCard>
    </Sample>
    <Sample name="HtmlView">
      <HtmlView html={ARTICLE} />
      <Line />
      <HtmlView html={ARTICLE} numberOfLines={2} />
      <Line />
      <HtmlView html={ARTICLE} content="message" maxCharacters={60} />
    </Sample>
    <Sample name="HintCallout">
      <View style={styles.callout}>
        <HintCallout calloutText="Tap a picture to see the activity" arrowDirection="up" width={180} />
      </View>
      <HintCallout calloutText="Tap a picture to see the activity" width={220} />
      <HintCallout calloutText="Tap a picture to see the activity" arrowDirection="right" width={220} />
    </Sample>
    <Sample name="CategoryImage">
      <View style={styles.icons}>
        {['Gross Motor', 'Motricidad Fina', 'Cognitive', 'Speech', 'Sensory', 'Self Care', 'Social', 'Parenting'].map(
          (category) => (
            <CategoryImage key={category} category={category} size={25} />
          ),
        )}
      </View>
    </Sample>
    <Sample name="DefaultIcon">
      <View style={styles.icons}>
        {(Object.keys(ICON_GLYPHS) as (keyof typeof ICON_GLYPHS)[]).map((name) => (
          <DefaultIcon key={name} name={name} size={28} color={COLORS.primary} />
        ))}
      </View>
    </Sample>
    <Sample name="Icon">
      <View style={styles.icons}>
        {(Object.keys(DRAWINGS) as (keyof typeof DRAWINGS)[]).map((name) => (
          <Icon key={name} name={name} />
        ))}
      </View>
    </Sample>
  </>
);

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  callout: { paddingTop: 18 },
});
