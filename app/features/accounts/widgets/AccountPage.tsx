import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { isTablet } from '../../../platform/device';
import { Card, Container, DefaultText } from '../../../widgets';
import { AccountGround } from '../../../widgets/AccountGround';
import { FormScroll } from '../../../widgets/FormScroll';
import { IconButton } from '../../../widgets/Touchable';

const whiteLogo = require('../../../../src/assets/images/v4/wht_new.png');

interface AccountPageProps {
  title: string;
  onBack: () => void;
  /** On tablets a new family is greeted. */
  greeting?: boolean;
  children: ReactNode;
}

/** The frame of the account form: a way back, a heading, and a card with the fields. */
export const AccountPage = ({ title, onBack, greeting = false, children }: AccountPageProps) => (
  <AccountGround>
    <Container scrolls>
      <FormScroll contentStyle={styles.content}>
        {greeting && isTablet && (
          <View style={styles.greeting}>
            <DefaultText title={strings('welcome_to')} style={styles.title} />
            <Image source={whiteLogo} style={styles.logo} resizeMode="contain" alt="Wiggleloom" />
          </View>
        )}
        <View style={styles.header}>
          <IconButton
            name="arrow-left"
            color={COLORS.whiteText}
            size={26}
            label={strings('back')}
            onPress={onBack}
            style={styles.back}
          />
          <DefaultText title={title} role="heading" aria-level={1} style={styles.title} />
        </View>
        <Card style={styles.card}>{children}</Card>
      </FormScroll>
    </Container>
  </AccountGround>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: isTablet ? 100 : 10, paddingTop: isTablet ? 40 : 8, paddingBottom: 40 },
  greeting: { alignItems: 'center', gap: 12, marginBottom: 24 },
  logo: { width: 171, height: 36 },
  header: { minHeight: 56, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 38, paddingBottom: 8 },
  back: { position: 'absolute', left: 0, top: 6 },
  title: {
    color: COLORS.whiteText,
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: isTablet ? FONTSIZE.fontSize19 : FONTSIZE.buttonSize,
    textAlign: 'center',
  },
  card: { backgroundColor: COLORS.light_blue_background, borderRadius: 12, padding: isTablet ? 45 : 20, gap: 6 },
});
