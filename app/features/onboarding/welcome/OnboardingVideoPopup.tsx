import { useState } from 'react';
import { Image, type ImageStyle, ScrollView, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { type SampleVideo, videos } from '../../../config/sampleVideos';
import { type Language, plural, strings } from '../../../config/strings';
import { AccountGround } from '../../../widgets/AccountGround';
import { Button } from '../../../widgets/Button';
import { Carousel } from '../../../widgets/Carousel';
import { Container } from '../../../widgets/layout';
import { DefaultText } from '../../../widgets/texts';
import { FilmCard, type FilmState } from './FilmCard';

const logo = require('../../../../src/assets/images/v4/wht_new.png');
const marker = require('../../../../src/assets/images/v4/marker.png');

const CARD_WIDTH = 330;

/** "4-6" for the second sample: each stands for three months of age. */
const monthsOf = ({ val }: SampleVideo) => `${val === 1 ? 0 : val * 3 - 2}-${val * 3}`;

interface OnboardingVideoPopupProps {
  /** The sample that it opens with. */
  carouselVal?: number;
  language: Language;
  back: () => void;
}

/** One activity for each three months of age, with its film. Only one film exists at a time. */
export function OnboardingVideoPopup({ carouselVal = 0, language, back }: OnboardingVideoPopupProps) {
  const [selected, setSelected] = useState(carouselVal);
  const [film, setFilm] = useState<FilmState>('poster');
  const titleOf = (sample: SampleVideo) => (language === 'en' ? sample.title : sample.title_es);
  const shown = videos[selected] as SampleVideo;

  const select = (index: number) => {
    if (index === selected) return;
    setSelected(index);
    setFilm('poster');
  };
  const press = (index: number) => {
    select(index);
    setFilm(index === selected && film === 'playing' ? 'paused' : 'playing');
  };

  return (
    <AccountGround>
      <Container>
        <ScrollView contentContainerStyle={styles.page}>
          <Image source={logo} style={styles.logo} resizeMode="contain" alt="Wiggleloom" />
          <Carousel
            label={strings('click_on_activity')}
            data={videos}
            index={selected}
            onSettle={select}
            itemWidth={CARD_WIDTH}
            height={CARD_HEIGHT}
            inactiveOpacity={0.2}
            renderItem={(sample, index) => (
              <View style={styles.card}>
                <View style={styles.months}>
                  <DefaultText title={`${monthsOf(sample)} ${plural('months')}`} style={styles.monthsText} />
                </View>
                <Image source={marker} style={styles.marker} />
                <FilmCard
                  address={language === 'en' ? sample.video : sample.video_es}
                  state={index === selected ? film : 'poster'}
                  onChange={setFilm}
                  onPress={() => press(index)}
                  poster={sample.image}
                  title={titleOf(sample)}
                  frame={frame}
                />
              </View>
            )}
          />
          <View collapsable={false} style={styles.texts} aria-live="polite">
            <DefaultText role="heading" aria-level={1} title={titleOf(shown)} style={styles.title} />
            <DefaultText title={strings('objective')} style={styles.label} />
            <DefaultText title={language === 'en' ? shown.descrption : shown.descrption_es} style={styles.objective} />
          </View>
          <Button label={strings('gotIt')} onPress={back} style={styles.button} />
        </ScrollView>
      </Container>
    </AccountGround>
  );
}

const frame: ImageStyle = { width: 315, height: 200, borderRadius: 12 };
const LABEL_HEIGHT = 40;
const MARKER_HEIGHT = 18;
const CARD_HEIGHT = (frame.height as number) + LABEL_HEIGHT + MARKER_HEIGHT + 4;

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, paddingVertical: 24 },
  logo: { width: 171, height: 36 },
  card: { alignItems: 'center' },
  months: {
    height: LABEL_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderWidth: 2,
    borderColor: COLORS.whiteText,
    borderRadius: 20,
  },
  monthsText: { color: COLORS.whiteText, fontFamily: FONTS.SFUITextBold, fontSize: FONTSIZE.titleSize },
  marker: { width: MARKER_HEIGHT, height: MARKER_HEIGHT, marginBottom: 4, tintColor: COLORS.whiteText },
  texts: { alignItems: 'center', width: '100%', maxWidth: 520, minHeight: 130, gap: 6, paddingHorizontal: 32 },
  title: {
    color: COLORS.whiteText,
    fontFamily: FONTS.SFUITextBold,
    fontSize: FONTSIZE.fontSize20,
    textAlign: 'center',
  },
  label: { marginTop: 6, color: COLORS.accent, fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.subTitleSize },
  objective: {
    color: COLORS.whiteText,
    fontSize: FONTSIZE.titleSize,
    lineHeight: FONTSIZE.titleSize * 1.4,
    textAlign: 'center',
  },
  button: { minWidth: 220, borderRadius: 24 },
});
