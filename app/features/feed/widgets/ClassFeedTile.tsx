import { ImageBackground, StyleSheet, View } from 'react-native';
import { FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { navigate } from '../../../core/navigation/service';
import { DefaultText } from '../../../widgets';
import type { JoinedClass } from '../../classes/records';
import { ClassTile } from './ClassTile';

/** A class that the feed recommends. */
export const ClassFeedTile = ({ classObj }: { classObj: JoinedClass }) => (
  <ImageBackground
    source={require('../../../../src/assets/images/v4/class_feed_tile.png')}
    style={styles.ground}
    imageStyle={styles.picture}
  >
    <DefaultText title={strings('expert_classes')} style={styles.text} />
    <View style={styles.invitation}>
      <DefaultText role="heading" title={strings('feed_class_tile1')} style={[styles.text, styles.first]} />
      <DefaultText title={strings('feed_class_tile2')} style={styles.text} />
    </View>
    <ClassTile
      classObj={classObj}
      instructor={classObj.teacherName}
      onPress={() => navigate('ClassDetails', { class: classObj })}
    />
  </ImageBackground>
);

const styles = StyleSheet.create({
  ground: { padding: 10 },
  picture: { width: '100%', height: '100%', borderRadius: 6 },
  text: { color: 'white', fontSize: FONTSIZE.bodyText, textAlign: 'left' },
  invitation: { alignItems: 'center', gap: 4, marginVertical: 13 },
  first: { fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.subTitleSize, textAlign: 'center' },
});
