import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { getClassType, getTopic } from '../../../core/helpers/classes';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import type { ClassFields, ClassType } from '../../../data/database/records';
import { classPicture } from '../../../data/pictures';
import { usePicture } from '../../../data/usePicture';
import { DefaultText } from '../../../widgets';
import { HtmlView } from '../../../widgets/html/HtmlView';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';
import { classBookmarkUpdate, localClassBookmarkUpdate } from '../../classes/bookmarks';

type ShownClass = Pick<ClassFields, 'id' | 'title' | 'image_url' | 'mdate' | 'classes_topic_id'> & { type: ClassType };

interface ClassTileProps {
  classObj: ShownClass;
  instructor?: string;
  onPress: () => void;
  /** Without it the class can be put on the user's list here. */
  isEnrolled?: boolean;
}

const toggleBookmark =
  (class_id: number, favorite: 0 | 1): AppThunk =>
  (dispatch) => {
    dispatch(localClassBookmarkUpdate(favorite, class_id));
    dispatch(classBookmarkUpdate(class_id, { class_id, favorite }));
  };

/** A class beside its picture. */
export function ClassTile({ classObj, instructor, onPress, isEnrolled = false }: ClassTileProps) {
  const { classes_topic_id, title, type } = classObj;
  const language = useAppSelector((state) => state.language.language);
  const topic = useAppSelector((state) => state.learn.topicTags.find(({ id }) => id === classes_topic_id));
  const picture = usePicture(classPicture(classObj));
  return (
    <View style={styles.tile}>
      <Touchable label={title} onPress={onPress} style={styles.touch}>
        <View style={styles.picture}>
          {picture && <Image source={{ uri: picture }} style={styles.fill} aria-hidden />}
        </View>
        <View style={styles.texts}>
          <DefaultText title={getTopic(topic, language)} numberOfLines={1} style={[styles.small, styles.topic]} />
          <HtmlView html={title} numberOfLines={2} fontScaling={false} style={styles.title} />
          <DefaultText
            title={[instructor, getClassType(type, 'popular')].filter(Boolean).join(' · ')}
            numberOfLines={1}
            style={styles.small}
          />
        </View>
      </Touchable>
      {!isEnrolled && <ListControl id={classObj.id} />}
    </View>
  );
}

function ListControl({ id }: { id: number }) {
  const dispatch = useAppDispatch();
  const isListed = useAppSelector((state) => state.learn.classesBookmarks.some(({ class_id }) => class_id === id));
  return (
    <Touchable
      label={strings('my_list')}
      aria-pressed={isListed}
      style={styles.list}
      onPress={() => dispatch(toggleBookmark(id, isListed ? 0 : 1))}
    >
      <Icon name={isListed ? 'check' : 'plus'} size={18} color={COLORS.primary} />
      <DefaultText title={strings('my_list')} fontScaling={false} style={styles.small} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { height: 110, borderRadius: 8, overflow: 'hidden', backgroundColor: 'white' },
  touch: { flex: 1, flexDirection: 'row' },
  picture: { width: '30%', backgroundColor: COLORS.articleBg },
  fill: { width: '100%', height: '100%' },
  texts: { flex: 1, padding: 10, justifyContent: 'space-between' },
  topic: { paddingRight: 50 },
  small: { fontSize: FONTSIZE.fontSize10, color: COLORS.gray_text_color },
  title: { fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.titleSize, color: COLORS.titleText },
  list: { position: 'absolute', top: 0, right: 0, alignItems: 'center', paddingHorizontal: 6 },
});
