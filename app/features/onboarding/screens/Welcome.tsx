import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { navigate } from '../../../core/navigation/service';
import { hideLaunchImage } from '../../../platform/launchImage';
import { Button } from '../../../widgets/Button';
import { Container } from '../../../widgets/layout';
import { Touchable } from '../../../widgets/Touchable';
import { DefaultText } from '../../../widgets/texts';
import { Backdrop } from '../../accounts/widgets/Backdrop';

const logo = require('../../../../src/assets/images/v4/wht_new.png');
const picture = require('../../../../src/assets/images/icon.png');

/** The first page of a new family, with the two ways on: a child, or an account that exists already. */
export function Welcome() {
  useEffect(() => {
    hideLaunchImage();
  }, []);

  return (
    <Backdrop>
      <Container style={styles.page}>
        <Image source={logo} style={styles.logo} resizeMode="contain" alt="Wiggleloom" />
        <View style={styles.middle}>
          <Image source={picture} style={styles.picture} alt="" />
          <DefaultText title={strings('welcome')} role="heading" style={styles.title} />
          <DefaultText title={strings('created_by_expert').replace('\n', '')} style={styles.text} />
        </View>
        <Button label={strings('lets_get_started')} onPress={() => navigate('AddChild')} style={styles.start} />
        <Touchable onPress={() => navigate('EmailScreen', { fromWelcomeScreen: true })} style={styles.signIn}>
          <DefaultText title={strings('already_have_an_account') + strings('login_onboardig')} style={styles.link} />
        </Touchable>
      </Container>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: 24, paddingVertical: 32 },
  logo: { width: 171, height: 36, alignSelf: 'center' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  picture: { width: 160, height: 160, borderRadius: 80 },
  title: {
    color: COLORS.whiteText,
    fontFamily: FONTS.SFUITextBold,
    fontSize: FONTSIZE.actionBarSize,
    textAlign: 'center',
  },
  text: { color: COLORS.whiteText, fontSize: FONTSIZE.titleSizeHeading, textAlign: 'center' },
  start: { minHeight: 56, borderRadius: 28 },
  signIn: { minHeight: 52, alignItems: 'center', marginTop: 8 },
  link: { color: COLORS.whiteText, fontSize: FONTSIZE.titleSizeHeading, textDecorationLine: 'underline' },
});
