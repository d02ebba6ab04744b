import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { WEB_SITE } from '../../../config/settings';
import { strings } from '../../../config/strings';
import { reportPage } from '../../../core/analytics/report';
import { useAppDispatch } from '../../../core/store/hooks';
import { appVersion } from '../../../platform/device';
import { openInBrowser } from '../../../platform/openInBrowser';
import { Container, DefaultText, TopCloseIcon } from '../../../widgets';
import { AccountGround } from '../../../widgets/AccountGround';
import { linkTo } from '../../../widgets/linkTo';
import { Text } from '../../../widgets/texts';

const logo = require('../../../../src/assets/images/v4/logo.png');

const HOST = WEB_SITE.replace(/^https?:\/\//, '');

/** Who makes the app. */
export function AboutUs() {
  const dispatch = useAppDispatch();
  const { goBack } = useNavigation();
  useEffect(() => {
    dispatch(reportPage('wl_page_aboutus'));
  }, [dispatch]);

  return (
    <AccountGround>
      <Container>
        <TopCloseIcon onBackPress={goBack} />
        <DefaultText role="heading" aria-level={1} title={strings('about_us')} style={styles.title} />
        <View style={styles.panel}>
          <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
            <View style={styles.first}>
              <DefaultText title={strings('93').trim()} style={[styles.text, styles.beside]} />
              <Image source={logo} style={styles.logo} resizeMode="contain" alt="Wiggleloom" />
            </View>
            <DefaultText title={strings('94')} style={styles.text} />
            <DefaultText title={strings('95')} style={styles.text} />
            <Text style={styles.text}>
              {strings('96')}{' '}
              <Text {...linkTo(() => openInBrowser(WEB_SITE), WEB_SITE)} style={styles.link}>
                {HOST}
              </Text>
            </Text>
            <DefaultText title={`${strings('version')}${appVersion}`} style={[styles.text, styles.version]} />
          </ScrollView>
        </View>
      </Container>
    </AccountGround>
  );
}

const styles = StyleSheet.create({
  title: {
    color: COLORS.whiteText,
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: FONTSIZE.headerTitle,
    textAlign: 'center',
  },
  panel: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    padding: 16,
  },
  content: { gap: 16, padding: 20, borderRadius: 14, backgroundColor: COLORS.whiteText },
  first: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  beside: { flex: 1 },
  logo: { width: 110, height: 40 },
  text: {
    color: COLORS.defaultText,
    fontFamily: FONTS.SFUITextRegular,
    fontSize: FONTSIZE.subTitleSize,
    lineHeight: FONTSIZE.subTitleSize * 1.5,
  },
  link: { color: COLORS.hamburgerBlue, textDecorationLine: 'underline' },
  version: { textAlign: 'right' },
});
