import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, Text, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import type { ClassFields, ClassType } from '../../../data/database/records';
import { DefaultText } from '../../../widgets';
import { HtmlView } from '../../../widgets/html/HtmlView';
import { ratingOf } from '../../classCatalogue/cardRules';
import { classTypePicture } from './ClassTypeLine';
import { PosterPicture } from './PosterPicture';
import { RatingLine } from './RatingLine';

/** The class that is about to be joined. */
export function SelectClassCard({ selectedClass }: { selectedClass: ClassFields }) {
  const { title, type, total_enrolled: students } = selectedClass;
  return (
    <View style={styles.card}>
      <View style={styles.place}>
        <PosterPicture classObj={selectedClass} style={styles.picture} />
        <LinearGradient colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.45)']} style={StyleSheet.absoluteFill} />
      </View>
      <View style={styles.texts}>
        <HtmlView html={title} numberOfLines={1} style={styles.title} />
        <View style={styles.row}>
          <RatingLine reviewed={selectedClass} />
          {students > 0 && (
            <View style={styles.row}>
              {ratingOf(selectedClass) && <View style={styles.divider} />}
              <DefaultText title={`${students} ${strings('students')}`} style={styles.text} />
            </View>
          )}
        </View>
        <View style={styles.row}>
          <Image source={classTypePicture(type)} style={styles.icon} tintColor={COLORS.class_text_color} aria-hidden />
          <Text style={styles.type}>
            {KINDS[type][0]} | <Text style={styles.light}>{KINDS[type][1]}</Text>
          </Text>
        </View>
      </View>
    </View>
  );
}

const KINDS: Record<ClassType, [string, string]> = {
  live: ['Live', 'Class Group'],
  private: ['Live', 'Private Coaching'],
  'on-demand': ['On-demand', 'Classes'],
};

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  place: { width: '25%', aspectRatio: 1, borderRadius: 10, overflow: 'hidden', backgroundColor: COLORS.articleBg },
  picture: { width: '100%', height: '100%' },
  texts: { flex: 1, gap: 5 },
  title: { color: COLORS.class_text_color, fontSize: FONTSIZE.titleSizeHeading, fontFamily: FONTS.SFUITextSemiBold },
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: 8 },
  divider: { width: 1, height: 14, backgroundColor: COLORS.cloudyBlue },
  text: { color: COLORS.reminder_text, fontSize: FONTSIZE.bodyText },
  icon: { width: 20, height: 20 },
  type: { color: COLORS.class_text_color, fontSize: FONTSIZE.bodyText, fontFamily: FONTS.SFUITextSemiBold },
  light: { color: COLORS.reminder_text, fontFamily: FONTS.SFUITextRegular },
});
