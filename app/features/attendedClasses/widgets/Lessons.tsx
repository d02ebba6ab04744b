import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE, ON_DEMAND } from '../../../config/constants';
import { strings } from '../../../config/strings';
import type { ClassFields } from '../../../data/database/records';
import { lessonPicture } from '../../../data/pictures';
import { usePicture } from '../../../data/usePicture';
import { isTablet } from '../../../platform/device';
import { DefaultText } from '../../../widgets';
import { HtmlView } from '../../../widgets/html/HtmlView';
import { Touchable } from '../../../widgets/Touchable';
import type { Lesson } from '../../classCatalogue/records';
import { WatchedBar } from '../../classCatalogue/widgets/WatchedBar';
import { lessonProgress } from '../lessonRules';
import { LessonLabel } from './LessonLabel';

interface LessonsProps {
  selectedClass: Pick<ClassFields, 'type' | 'summary'>;
  classSessions: Lesson[];
  /** For a class that the user holds; without it the lessons are only described. */
  onPlay?: (lesson: Lesson) => void;
}

/** The lessons of a class. */
export const Lessons = ({ selectedClass, classSessions, onPlay }: LessonsProps) => (
  <View style={styles.list}>
    {classSessions.map((lesson, at) => (
      <LessonDescriptionCard
        key={lesson.id}
        item={lesson}
        number={at + 1}
        isOnDemand={selectedClass.type === ON_DEMAND}
        description={classSessions.length > 1 ? lesson.description : selectedClass.summary}
        onPlay={onPlay}
      />
    ))}
  </View>
);

interface LessonDescriptionCardProps extends Pick<LessonsProps, 'onPlay'> {
  item: Lesson;
  number: number;
  isOnDemand: boolean;
  description: string;
}

function LessonDescriptionCard({ item, number, isOnDemand, description, onPlay }: LessonDescriptionCardProps) {
  const [isExpanded, setExpanded] = useState(false);
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        {onPlay && (
          <Touchable
            label={`${strings('play')}: ${item.title}`}
            onPress={() => onPlay(item)}
            style={StyleSheet.absoluteFill}
          />
        )}
        {isOnDemand ? <Thumbnail lesson={item} isHeld={onPlay !== undefined} /> : <View style={styles.strip} />}
        <View style={styles.texts} pointerEvents="box-none">
          <View pointerEvents="none">
            <DefaultText title={item.title} numberOfLines={2} style={styles.title} />
          </View>
          <LessonLabel number={number} isExpanded={isExpanded} onPress={() => setExpanded(!isExpanded)} />
        </View>
        {onPlay && (
          <View style={styles.play} pointerEvents="none">
            <Image source={PLAY} style={styles.playPicture} aria-hidden />
          </View>
        )}
      </View>
      {isExpanded && (
        <View style={styles.description}>
          <HtmlView html={description} style={styles.descriptionText} />
        </View>
      )}
    </View>
  );
}

function Thumbnail({ lesson, isHeld }: { lesson: Lesson; isHeld: boolean }) {
  const address = usePicture(lessonPicture(lesson));
  return (
    <View style={styles.thumbnail} pointerEvents="none">
      {address && <Image source={{ uri: address }} style={StyleSheet.absoluteFill} resizeMode="cover" aria-hidden />}
      <DefaultText title={lesson.duration ?? ''} fontScaling={false} style={styles.duration} />
      {isHeld && <WatchedBar progress={lessonProgress(lesson)} />}
    </View>
  );
}

const PLAY = require('../../../../src/assets/images/v4/lessonPlay.png');

const styles = StyleSheet.create({
  list: { padding: 16, gap: 12 },
  card: {
    borderRadius: 8,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: COLORS.separator,
    backgroundColor: 'white',
  },
  row: { flexDirection: 'row', alignItems: 'stretch', minHeight: isTablet ? 120 : 92 },
  thumbnail: { width: isTablet ? 200 : 120, backgroundColor: COLORS.articleBg },
  duration: {
    position: 'absolute',
    right: 5,
    bottom: 10,
    paddingHorizontal: 5,
    paddingVertical: 1,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: 'rgba(0,0,0,0.65)',
    color: 'white',
    fontSize: FONTSIZE.fontSize10,
  },
  strip: { width: 8, backgroundColor: COLORS.primary },
  texts: { flex: 1, paddingLeft: 12, paddingRight: 8, paddingTop: 8, justifyContent: 'space-between' },
  title: { color: COLORS.class_text_color, fontSize: FONTSIZE.subTitleSize, fontFamily: FONTS.SFUITextSemiBold },
  play: { alignSelf: 'center', marginRight: 12 },
  playPicture: { width: 36, height: 36 },
  description: { paddingHorizontal: 14, paddingVertical: 12, backgroundColor: COLORS.light_blue_background },
  descriptionText: { color: COLORS.reminder_text, fontSize: FONTSIZE.categoryText },
});
