import { StyleSheet, View } from 'react-native';
import { FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch } from '../../../core/store/hooks';
import { DefaultText } from '../../../widgets';
import { updateClassBookmark } from '../../classCatalogue/bookmarks';
import type { JoinedClass } from '../../classCatalogue/records';
import { UpcomingClassCard } from '../../classCatalogue/widgets/UpcomingClassCard';
import { ClassGround } from './ClassGround';

/** A class that the feed recommends. */
export function ClassFeedTile({ classObj }: { classObj: JoinedClass }) {
  const dispatch = useAppDispatch();
  return (
    <ClassGround>
      <View style={styles.invitation}>
        <DefaultText role="heading" aria-level={3} title={strings('feed_class_tile1')} style={styles.first} />
        <DefaultText title={strings('feed_class_tile2')} style={styles.text} />
      </View>
      <UpcomingClassCard
        classObj={classObj}
        look="feedTile"
        onPress={() => navigate('ClassDetails', { class: classObj })}
        updateBookmark={(favorite) => dispatch(updateClassBookmark(favorite, classObj.id))}
      />
    </ClassGround>
  );
}

const styles = StyleSheet.create({
  invitation: { alignItems: 'center', gap: 4, marginBottom: 4 },
  text: { color: 'white', fontSize: FONTSIZE.bodyText, textAlign: 'center' },
  first: {
    color: 'white',
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: FONTSIZE.subTitleSize,
    textAlign: 'center',
  },
});
