import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { isTablet } from '../../../platform/device';
import { AccountGround } from '../../../widgets/AccountGround';
import { TopCloseIcon } from '../../../widgets/closeIcons';
import { FormScroll } from '../../../widgets/FormScroll';
import { Container, Line } from '../../../widgets/layout';
import { PopUpCard } from '../../../widgets/PopUpCard';
import { DefaultText } from '../../../widgets/texts';

const whiteLogo = require('../../../../src/assets/images/v4/wht_new.png');
const colourLogo = require('../../../../src/assets/images/v4/logo.png');

interface SignInPageProps {
  /** Above the card, on phones. */
  subtitle?: string;
  /** The card's heading; a tap on it can begin the form anew. */
  heading: string;
  onHeadingPress?: () => void;
  onClose: () => void;
  children: ReactNode;
}

/** The frame of the two sign-in steps: logo and a card with the fields. */
export function SignInPage({ subtitle, heading, onHeadingPress, onClose, children }: SignInPageProps) {
  return (
    <AccountGround>
      <Container scrolls>
        {!isTablet && <TopCloseIcon onBackPress={onClose} />}
        <FormScroll contentStyle={styles.content}>
          <Image source={whiteLogo} style={styles.whiteLogo} resizeMode="contain" alt="Wiggleloom" />
          {!isTablet && subtitle !== undefined && <DefaultText title={subtitle} style={styles.subtitle} />}
          <PopUpCard close={isTablet} onPressClose={onClose} style={styles.card}>
            {isTablet && <Greeting />}
            <View style={styles.heading}>
              <DefaultText
                title={heading}
                role="heading"
                aria-level={1}
                onPress={onHeadingPress}
                style={styles.headingText}
              />
            </View>
            {children}
            {!isTablet && <Line customStyle={styles.end} />}
          </PopUpCard>
        </FormScroll>
      </Container>
    </AccountGround>
  );
}

const Greeting = () => (
  <View style={styles.greeting}>
    <DefaultText title={strings('welcome_to')} style={styles.welcome} />
    <Image source={colourLogo} style={styles.colourLogo} resizeMode="contain" alt="Wiggleloom" />
    <DefaultText title={strings('login_text_with_color') + strings('login_desc')} style={styles.grey} />
  </View>
);

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingTop: isTablet ? 60 : 12,
    paddingBottom: 40,
  },
  whiteLogo: { width: 171, height: 36 },
  subtitle: { marginTop: 14, color: COLORS.whiteText, fontSize: FONTSIZE.titleSizeHeading, textAlign: 'center' },
  card: {
    width: '100%',
    maxWidth: 520,
    marginTop: 24,
    paddingTop: isTablet ? 15 : 0,
    paddingHorizontal: isTablet ? 45 : 20,
    paddingBottom: 28,
    borderRadius: 12,
  },
  greeting: { alignItems: 'center', gap: 8, marginBottom: 16 },
  welcome: { fontSize: FONTSIZE.fontSize20, color: COLORS.titleText },
  colourLogo: { width: '100%', height: 50 },
  grey: { fontSize: FONTSIZE.titleSize, color: COLORS.grayColor },
  heading: {
    alignSelf: 'flex-start',
    paddingVertical: 10,
    borderBottomWidth: 3,
    borderColor: COLORS.grossMotorTint,
    marginBottom: 12,
  },
  end: { marginTop: 24 },
  headingText: { fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.headerTitle, color: COLORS.titleText },
});
