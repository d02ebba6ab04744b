import { useNavigation } from '@react-navigation/native';
import { BlurView } from 'expo-blur';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { DefaultText, Space } from '../../../widgets';
import { EdgeBadge } from '../../../widgets/EdgeBadge';
import { IconButton } from '../../../widgets/Touchable';
import { Text } from '../../../widgets/texts';

const activityProgress = require('../../../../src/assets/images/v4/progressGraphicActivity.png');
const milestoneProgress = require('../../../../src/assets/images/v4/progressGraphicMilestone.png');

/** Tells the parent of a child who has outgrown the program about one of the app's features. */
export function OlderKidPopup() {
  const navigation = useNavigation();
  const { title, desc1, desc2 } = useRouteParams<'OlderKidPopup'>();
  return (
    <BlurView intensity={8} tint="light" style={styles.screen}>
      <View style={styles.card} role="dialog" aria-label={title}>
        <EdgeBadge size={BADGE} inner={56} color={COLORS.grossMotorTint}>
          <Image source={desc2 ? activityProgress : milestoneProgress} style={styles.picture} />
        </EdgeBadge>
        <Text style={styles.text}>
          {strings('our')} <Text style={styles.name}>{title}</Text> {desc1}
        </Text>
        {desc2 !== '' && (
          <>
            <Space height={20} />
            <DefaultText title={desc2} style={styles.text} />
          </>
        )}
        <IconButton
          name="close"
          size={20}
          color={COLORS.steelTwo}
          label={strings('close')}
          hitSlop={50}
          onPress={() => navigation.goBack()}
          style={styles.close}
        />
      </View>
    </BlurView>
  );
}

const BADGE = 64;

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center' },
  card: {
    marginHorizontal: 55,
    paddingTop: BADGE / 2 + 20,
    paddingBottom: 28,
    paddingHorizontal: 24,
    borderRadius: 10,
    backgroundColor: 'white',
    boxShadow: `0 3px 12px ${COLORS.shadowColor}`,
  },
  picture: { width: 38, height: 38 },
  text: {
    fontFamily: FONTS.fontDefaultSemiBold,
    fontSize: FONTSIZE.titleSize,
    color: COLORS.steelTwo,
    textAlign: 'center',
  },
  name: { fontFamily: FONTS.fontDefaultBold, color: COLORS.ultra_gray },
  close: { position: 'absolute', top: 0, right: 2 },
});
