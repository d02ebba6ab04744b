import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { isTablet } from '../../../platform/device';
import { DefaultText, PopUpCard } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { Popup } from '../../../widgets/Popup';
import { IconButton } from '../../../widgets/Touchable';

interface HelpHeadingProps {
  title: string;
  /** What it means, in one or two sentences. */
  help: readonly string[];
}

/** The heading of a group of rights, with a button that explains them. */
export function HelpHeading({ title, help }: HelpHeadingProps) {
  const [shown, setShown] = useState(false);
  return (
    <View style={styles.row}>
      <DefaultText title={title} role="heading" aria-level={2} style={styles.heading} />
      <IconButton
        name="information-outline"
        size={22}
        color={COLORS.primary}
        label={strings('more_about', { item: title })}
        onPress={() => setShown(true)}
      />
      <DevelopmentSharingRightsInfo visible={shown} title={title} help={help} onClose={() => setShown(false)} />
    </View>
  );
}

interface DevelopmentSharingRightsInfoProps extends HelpHeadingProps {
  visible: boolean;
  onClose: () => void;
}

const DevelopmentSharingRightsInfo = ({ visible, title, help, onClose }: DevelopmentSharingRightsInfoProps) => (
  <Popup visible={visible} label={title} onClose={onClose} entrance="drop">
    <PopUpCard close onPressClose={onClose} style={styles.card}>
      <Icon name="information-outline" size={44} color={COLORS.primary} style={styles.icon} />
      <DefaultText title={title} role="heading" aria-level={1} style={styles.popupTitle} />
      {help.map((sentence) => (
        <DefaultText key={sentence} title={sentence} style={styles.sentence} />
      ))}
    </PopUpCard>
  </Popup>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 14 },
  heading: { fontSize: FONTSIZE.titleSizeHeading, fontFamily: FONTS.SFUITextSemiBold },
  card: { width: isTablet ? 480 : 340, maxWidth: '100%', borderRadius: 12, paddingBottom: 28 },
  icon: { alignSelf: 'center' },
  popupTitle: {
    marginVertical: 12,
    fontSize: isTablet ? FONTSIZE.fontSize22 : FONTSIZE.fontSize18,
    fontFamily: FONTS.SFUITextSemiBold,
    color: COLORS.titleText,
    textAlign: 'center',
  },
  sentence: {
    marginTop: 6,
    fontSize: isTablet ? FONTSIZE.fontSize18 : FONTSIZE.titleSize,
    color: COLORS.slateGray,
    textAlign: 'center',
  },
});
