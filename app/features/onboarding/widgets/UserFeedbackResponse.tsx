import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { Button, DefaultText } from '../../../widgets';
import { IconButton, Touchable } from '../../../widgets/Touchable';
import { flowing } from '../flowing';

interface UserFeedbackResponseProps {
  title: string;
  para1: string;
  para2: string;
  buttonText1: string;
  /** Without it there is one button. */
  buttonText2?: string;
  isCloseButton?: boolean;
  /** Runs from the close button and from the second one. */
  nav: () => void;
  contactService: () => void;
}

/** Thanks for the feedback, with what can follow. */
export const UserFeedbackResponse = ({
  title,
  para1,
  para2,
  buttonText1,
  buttonText2,
  isCloseButton = false,
  nav,
  contactService,
}: UserFeedbackResponseProps) => (
  <>
    {isCloseButton && (
      <IconButton
        name="close"
        color={COLORS.grayColor}
        label={strings('close')}
        onPress={nav}
        hitSlop={20}
        style={styles.close}
      />
    )}
    <View style={styles.texts}>
      <DefaultText role="heading" aria-level={1} title={title} style={styles.title} />
      <DefaultText title={flowing(para1)} style={styles.text} />
      <DefaultText title={flowing(para2)} style={styles.text} />
    </View>
    <Button label={buttonText1} onPress={contactService} style={styles.button} />
    {buttonText2 && (
      <Touchable onPress={nav} style={styles.second}>
        <DefaultText title={buttonText2} style={styles.link} />
      </Touchable>
    )}
  </>
);

const styles = StyleSheet.create({
  close: { position: 'absolute', top: 0, right: 0, zIndex: 1 },
  texts: { flex: 1, justifyContent: 'center', gap: 16 },
  title: {
    color: COLORS.titleText,
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: FONTSIZE.headerTitle,
    textAlign: 'center',
  },
  text: { color: COLORS.slateGray, fontSize: FONTSIZE.titleSize, textAlign: 'center' },
  button: { borderRadius: 24 },
  second: { alignSelf: 'center', marginTop: 4 },
  link: { color: COLORS.hamburgerBlue, fontSize: FONTSIZE.titleSize },
});
