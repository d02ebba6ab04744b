import { useEffect, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { COLORS } from '../../../config/constants';
import { type Language, strings } from '../../../config/strings';
import { report, reportPage } from '../../../core/analytics/report';
import { awayWhile } from '../../../core/navigation/pages';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { useWindowSize } from '../../../platform/device';
import { CloseIcon, Container } from '../../../widgets';
import { Carousel, Dots } from '../../../widgets/Carousel';

const SLIDES: Record<Language, ImageSourcePropType[]> = {
  en: [
    require('../../../../src/assets/images/tutorial/screen-1-en.png'),
    require('../../../../src/assets/images/tutorial/screen-2-en.png'),
    require('../../../../src/assets/images/tutorial/screen-3-en.png'),
  ],
  es: [
    require('../../../../src/assets/images/tutorial/screen-1-es.png'),
    require('../../../../src/assets/images/tutorial/screen-2-es.png'),
    require('../../../../src/assets/images/tutorial/screen-3-es.png'),
  ],
};

/** Three pictures that explain the app. */
export function AppTutorial() {
  const dispatch = useAppDispatch();
  const language = useAppSelector((state) => state.language.language);
  const [index, setIndex] = useState(0);
  const { width, height } = useWindowSize();
  const pictureWidth = Math.min(width - 2 * MARGIN, height * 0.85 * ASPECT_RATIO);

  useEffect(() => {
    dispatch(reportPage('wl_page_tutorial_1'));
    dispatch(reportPage('wl_app_tutorial'));
    dispatch(report('wl_tutorial_slide1'));
  }, [dispatch]);

  const settle = (at: number) => {
    setIndex(at);
    dispatch(reportPage(`wl_page_tutorial_${at + 1}`));
    dispatch(report(`wl_tutorial_slide${at + 1}`));
  };
  const close = () => {
    dispatch(report('wl_tutorial_close'));
    navigate('HomeStack');
  };

  return (
    <Container style={styles.screen}>
      <Carousel
        label={strings('app_tutorial')}
        data={SLIDES[language]}
        index={index}
        onSettle={settle}
        style={styles.carousel}
        renderItem={(picture, at) => (
          <View style={styles.slide} {...awayWhile(at !== index)}>
            <View style={[styles.picture, { width: pictureWidth }]}>
              <Image source={picture} style={styles.fill} alt={`${at + 1} / 3`} />
              <CloseIcon iconColor={COLORS.whiteText} onPress={close} />
            </View>
          </View>
        )}
      />
      <Dots label={strings('app_tutorial')} count={3} index={index} onMove={settle} />
    </Container>
  );
}

const ASPECT_RATIO = 900 / 1700;
const MARGIN = 16;

const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.background },
  carousel: { flex: 1 },
  slide: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: {
    aspectRatio: ASPECT_RATIO,
    borderRadius: 24,
    overflow: 'hidden',
  },
  fill: { width: '100%', height: '100%' },
});
