import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { SUPPORT_ADDRESS } from '../../../config/settings';
import { strings } from '../../../config/strings';
import { useAppSelector } from '../../../core/store/hooks';
import { DefaultText, PopUpCard } from '../../../widgets';
import { Popup } from '../../../widgets/Popup';
import { Text } from '../../../widgets/texts';
import { loyaltyStart } from '../loyaltyStart';
import { useLanguage } from '../useClassLook';

interface LiveClassPromoInfoPopupProps {
  showLiveClassInfo: boolean;
  onClose: () => void;
}

/** Explains how attended live classes earn a private session. */
export function LiveClassPromoInfoPopup({ showLiveClassInfo, onClose }: LiveClassPromoInfoPopupProps) {
  const startDate = useAppSelector(({ user }) => user.remoteConfigValues.premium_loyalty_program_start_date);
  const start = loyaltyStart(startDate, useLanguage());
  const title = strings('live_promo_info_popup_title');
  return (
    <Popup visible={showLiveClassInfo} label={title} onClose={onClose} dim={0.8}>
      <PopUpCard close onPressClose={onClose} style={styles.card}>
        <ScrollView tabIndex={0} bounces={false} contentContainerStyle={styles.content}>
          <DefaultText role="heading" aria-level={1} title={title} style={styles.title} />
          <Image source={PICTURE} style={styles.picture} resizeMode="contain" aria-hidden />
          <Bullet>
            <Text style={styles.strong}>{strings('live_promo_info_popup_bullet1_text1')}</Text>
            <Text>{`\n${strings('live_promo_info_popup_bullet1_text2')}`}</Text>
          </Bullet>
          <Bullet>
            {strings('live_promo_info_popup_bullet2_text1')}
            <Text style={styles.strong}>
              {strings('live_promo_info_popup_bullet2_text2', { premium_loyalty_program_start_date: start.date })}
            </Text>
          </Bullet>
          <Bullet>
            {strings('live_promo_info_popup_bullet3_text1')}
            <Text style={styles.strong}>{strings('live_promo_info_popup_bullet3_text2')}</Text>
            {strings('live_promo_info_popup_bullet3_text3')}
          </Bullet>
          <Bullet>{strings('live_promo_info_popup_bullet4')}</Bullet>
          <Text style={styles.text}>
            {strings('live_promo_info_popup_desc2')}
            <Text style={styles.strong}>{SUPPORT_ADDRESS}</Text>
          </Text>
        </ScrollView>
      </PopUpCard>
    </Popup>
  );
}

const Bullet = ({ children }: { children: ReactNode }) => (
  <View style={styles.bullet}>
    <View style={styles.dot} />
    <Text style={[styles.text, styles.bulletText]}>{children}</Text>
  </View>
);

const PICTURE = require('../../../../src/assets/images/v4/livePromoInfo.png');

const styles = StyleSheet.create({
  card: { width: 400, maxWidth: '100%', maxHeight: '100%' },
  content: { gap: 12, paddingBottom: 10 },
  title: {
    color: COLORS.titleText,
    fontSize: FONTSIZE.headerTitle,
    fontFamily: FONTS.SFUITextBold,
    textAlign: 'center',
  },
  picture: { width: '100%', height: 110 },
  bullet: { flexDirection: 'row', gap: 8 },
  bulletText: { flex: 1 },
  dot: { width: 6, height: 6, borderRadius: 3, marginTop: 7, backgroundColor: COLORS.primary },
  text: {
    color: COLORS.reminder_text,
    fontSize: FONTSIZE.bodyText,
    lineHeight: FONTSIZE.bodyText * 1.4,
    fontFamily: FONTS.SFUITextRegular,
  },
  strong: { color: COLORS.titleText, fontFamily: FONTS.SFUITextSemiBold },
});
