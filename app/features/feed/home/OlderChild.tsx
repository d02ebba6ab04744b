/*
 * Renders a centred text above two buttons that leave the feed through the navigation service; it
 * takes no props and reads nothing from the store.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { navigate } from '../../../core/navigation/service';
import { Button, DefaultText } from '../../../widgets';

/** For a child who has outgrown the program: what there still is for its parents. */
export const OlderChild = () => (
  <View style={styles.page}>
    <DefaultText title={strings('feed_outgrown')} style={styles.text} />
    <Button label={strings('browse_classes_now')} onPress={() => navigate('Learn', { screen: 'ExploreClasses' })} />
    <Button label={strings('browse_articles')} onPress={() => navigate('Articles_Tab')} />
  </View>
);

/**
 * The page fills its parent, since without `flex` there would be no spare height to centre in. The
 * line height follows the font size, so both change together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 24, gap: 16, backgroundColor: COLORS.background },
  text: {
    textAlign: 'center',
    color: COLORS.titleText,
    fontSize: FONTSIZE.subTitleSize,
    lineHeight: FONTSIZE.subTitleSize * 1.4,
  },
});
