import { Image, StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { commonProperties, sendToAll } from '../../../core/analytics/events';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { isTablet } from '../../../platform/device';
import { Button, Card, DefaultText } from '../../../widgets';

const PICTURES = {
  en: require('../../../../src/assets/images/v4/announcement_en.gif'),
  es: require('../../../../src/assets/images/v4/announcement_es.gif'),
};

const openClasses = (): AppThunk => (_, getState) => {
  sendToAll('wl_feed_classes_gv2_click', commonProperties(getState()));
  navigate('Learn', { screen: 'ExploreClasses' });
};

/** Announces the expert classes. */
export function ClassAnnouncement() {
  const dispatch = useAppDispatch();
  const language = useAppSelector((state) => state.language.language);
  return (
    <Card style={styles.card}>
      <DefaultText role="heading" title={strings('expert_classes')} style={styles.title} />
      <Image source={PICTURES[language]} style={styles.picture} resizeMode="contain" aria-hidden />
      <Button label={strings('browse_classes_now')} onPress={() => dispatch(openClasses())} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10, gap: 12 },
  title: { color: COLORS.primary, fontFamily: FONTS.SFUITextBold, fontSize: FONTSIZE.subTitleSize },
  picture: { width: '100%', height: isTablet ? 300 : 170 },
});
