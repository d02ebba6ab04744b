import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { navigate } from '../../../core/navigation/service';
import { Card, DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';

/** Invites to tick what the child has learned. */
export const MilestoneFeedTile = () => (
  <Card style={styles.card}>
    <Touchable onPress={() => navigate('MilestonesTab')}>
      <ImageBackground
        source={require('../../../../src/assets/images/v4/confetti.png')}
        style={styles.ground}
        imageStyle={styles.confetti}
      >
        <DefaultText title={strings('milestone')} style={styles.label} />
        <View style={styles.row}>
          <View style={styles.picture}>
            <Image
              source={require('../../../../src/assets/images/v4/trophy.png')}
              resizeMode="contain"
              style={styles.trophy}
              aria-hidden
            />
          </View>
          <View style={styles.texts}>
            <DefaultText title={strings('milestone_feed_tile_title')} style={styles.title} />
            <DefaultText title={strings('milestone_feed_tile_desc')} style={styles.text} />
          </View>
        </View>
      </ImageBackground>
    </Touchable>
  </Card>
);

const styles = StyleSheet.create({
  card: { padding: 0, borderRadius: 10, overflow: 'hidden' },
  ground: { padding: 12 },
  // A browser would draw it at its own size; paler, it leaves the words alone.
  confetti: { width: '100%', height: '100%', opacity: 0.4 },
  label: { fontSize: FONTSIZE.tabLabel, color: COLORS.gray_text_color },
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: '30%', alignItems: 'center' },
  trophy: { width: 80, height: 90 },
  texts: { width: '70%', paddingLeft: 8, gap: 4 },
  title: { fontFamily: FONTS.SFUITextBold, fontSize: FONTSIZE.headerTitle, color: COLORS.grossMotorTint },
  text: { fontSize: FONTSIZE.subTitleSize, color: COLORS.gray_text_color },
});
