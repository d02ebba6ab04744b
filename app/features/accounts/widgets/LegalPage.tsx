import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppSelector } from '../../../core/store/hooks';
import { isTablet } from '../../../platform/device';
import { Container, DefaultText, TopCloseIcon } from '../../../widgets';
import { AccountGround } from '../../../widgets/AccountGround';
import { HtmlView } from '../../../widgets/html/HtmlView';
import { IconButton } from '../../../widgets/Touchable';
import { acceptanceTime } from '../terms';

interface LegalPageProps {
  title: string;
  html: string;
  /** Stands before the time of the acceptance, at the end of the text. */
  accepted: string;
  onLinkPress?: (target: string) => void;
}

/** A legal text, with the time at which the user has accepted it. */
export function LegalPage({ title, html, accepted, onLinkPress }: LegalPageProps) {
  const { goBack } = useNavigation();
  const acceptedAt = useAppSelector((state) => state.user.user.terms_of_use_accepted);
  const acceptance = acceptedAt || `${strings('agreed_on')} ${acceptanceTime(new Date())}`;
  return (
    <AccountGround>
      <Container>
        {!isTablet && (
          <>
            <TopCloseIcon onBackPress={goBack} />
            <DefaultText title={title} role="heading" aria-level={1} style={styles.phoneTitle} />
          </>
        )}
        <View style={styles.panel}>
          {isTablet && (
            <>
              <IconButton
                name="close"
                size={35}
                color={COLORS.lineColor}
                label={strings('close')}
                onPress={goBack}
                style={styles.close}
              />
              <DefaultText title={title} role="heading" aria-level={1} style={styles.tabletTitle} />
            </>
          )}
          <ScrollView tabIndex={0} style={styles.text}>
            <HtmlView
              html={html}
              tagStyles={{ p: styles.paragraph, li: styles.paragraph }}
              classStyles={{ green: styles.section }}
              headingClass="green"
              custom={{ agree: <DefaultText title={accepted + acceptance} style={styles.acceptance} /> }}
              onLinkPress={onLinkPress}
            />
          </ScrollView>
        </View>
      </Container>
    </AccountGround>
  );
}

const textSize = isTablet ? FONTSIZE.subTitleSize : FONTSIZE.tabLabel;

const styles = StyleSheet.create({
  phoneTitle: {
    color: COLORS.whiteText,
    fontFamily: FONTS.OpenSans,
    fontSize: FONTSIZE.headerTitle,
    textAlign: 'center',
  },
  panel: {
    flex: 1,
    margin: isTablet ? 75 : 15,
    padding: 10,
    borderRadius: 8,
    backgroundColor: COLORS.whiteText,
  },
  close: { alignSelf: 'flex-end' },
  tabletTitle: { color: '#1F93CC', fontFamily: FONTS.OpenSans, fontSize: FONTSIZE.actionBarSize, textAlign: 'center' },
  text: { marginTop: isTablet ? 30 : 0 },
  paragraph: {
    color: COLORS.defaultText,
    fontFamily: FONTS.OpenSans,
    fontSize: textSize,
    lineHeight: textSize * 1.5,
  },
  section: {
    color: COLORS.grossMotorTint,
    fontFamily: FONTS.OpenSans,
    fontSize: FONTSIZE.tabLabel,
  },
  acceptance: {
    alignSelf: 'flex-end',
    marginTop: 15,
    marginBottom: 10,
    color: COLORS.grossMotorTint,
    fontFamily: FONTS.OpenSans,
    fontSize: FONTSIZE.tabLabel,
  },
});
