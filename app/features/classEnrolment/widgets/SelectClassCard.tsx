import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { counted, strings, type TextKey } from '../../../config/strings';
import type { ClassFields } from '../../../data/database/records';
import { DefaultText } from '../../../widgets';
import { FactLine } from '../../../widgets/FactLine';
import { HtmlView } from '../../../widgets/html/HtmlView';
import { Text } from '../../../widgets/texts';
import { ratingOf } from '../../classCatalogue/ratings';
import { classTypePicture } from './ClassTypeLine';
import { PosterPicture } from './PosterPicture';
import { RatingLine } from './RatingLine';

/** The class that is about to be joined. */
export function SelectClassCard({ selectedClass }: { selectedClass: ClassFields }) {
  const { title, type, total_enrolled: students } = selectedClass;
  const [kind, form] = KINDS.get(type) ?? (['on_demand_label', 'tab_classes'] as const);
  return (
    <View accessible style={styles.card}>
      <View style={styles.place}>
        <PosterPicture classObj={selectedClass} style={styles.picture} />
        <LinearGradient colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.45)']} style={StyleSheet.absoluteFill} />
      </View>
      <View style={styles.texts}>
        <HtmlView html={title} numberOfLines={1} style={styles.title} />
        <FactLine>
          {ratingOf(selectedClass) && <RatingLine reviewed={selectedClass} />}
          {students > 0 && <DefaultText title={counted(students, 'students')} style={styles.text} />}
        </FactLine>
        <View style={styles.row}>
          <Image source={classTypePicture(type)} style={styles.icon} tintColor={COLORS.class_text_color} aria-hidden />
          <Text style={styles.type}>
            {strings(kind)} | <Text style={styles.light}>{strings(form)}</Text>
          </Text>
        </View>
      </View>
    </View>
  );
}

const KINDS: ReadonlyMap<string, [TextKey, TextKey]> = new Map([
  ['live', ['live', 'chat_group']],
  ['private', ['live', '464']],
]);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  place: { width: '25%', aspectRatio: 1, borderRadius: 10, overflow: 'hidden', backgroundColor: COLORS.articleBg },
  picture: { width: '100%', height: '100%' },
  texts: { flex: 1, gap: 5 },
  title: { color: COLORS.class_text_color, fontSize: FONTSIZE.titleSizeHeading, fontFamily: FONTS.SFUITextSemiBold },
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: 8 },
  text: { color: COLORS.reminder_text, fontSize: FONTSIZE.bodyText },
  icon: { width: 20, height: 20 },
  type: { color: COLORS.class_text_color, fontSize: FONTSIZE.bodyText, fontFamily: FONTS.SFUITextSemiBold },
  light: { color: COLORS.reminder_text, fontFamily: FONTS.SFUITextRegular },
});
