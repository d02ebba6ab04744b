import { useAssets } from 'expo-asset';
import { useEffect, useRef, useState } from 'react';
import { strings } from '../../../config/strings';
import { useAppSelector } from '../../../core/store/hooks';
import { FullPage } from '../../../widgets/layers/FullPage';
import { FilmCard, type FilmState } from './FilmCard';
import { filmFrame, poster } from './filmLook';
import { OnboardingVideoPopup } from './OnboardingVideoPopup';
import { getCarouselValue } from './slides';

const FILMS = [
  require('../../../../src/assets/videos/onboarding_video_en.mp4'),
  require('../../../../src/assets/videos/onboarding_video_es.mp4'),
];

const SAMPLES_AFTER = 500;

/** Plays while its slide is in view. Pausing it offers a film of what it shows at that moment. */
export default function IntroFilm({ active }: { active: boolean }) {
  const language = useAppSelector((state) => state.language.language);
  const [films] = useAssets(FILMS);
  const film = films?.[language === 'es' ? 1 : 0];
  const [state, setState] = useState<FilmState>('poster');
  const [showsSamples, setShowsSamples] = useState(false);
  const place = useRef({ time: 0, duration: 0 });

  useEffect(() => setState(active ? 'playing' : 'poster'), [active]);
  useEffect(() => {
    if (state !== 'paused') return;
    const timer = setTimeout(() => setShowsSamples(true), SAMPLES_AFTER);
    return () => clearTimeout(timer);
  }, [state]);

  const { time, duration } = place.current;
  return (
    <>
      <FilmCard
        key={film?.uri}
        address={film ? (film.localUri ?? film.uri) : undefined}
        startAt={time < duration - 1 ? time : 0}
        state={film ? state : 'poster'}
        onChange={setState}
        onPress={() => setState(state === 'playing' ? 'paused' : 'playing')}
        onProgress={(at, length) => {
          place.current = { time: at, duration: length };
        }}
        poster={poster}
        title={strings('onboarding_screen3_title')}
        frame={filmFrame}
      />
      <FullPage
        visible={showsSamples}
        label={strings('onboarding_screen3_title')}
        onClose={() => setShowsSamples(false)}
      >
        <OnboardingVideoPopup
          carouselVal={getCarouselValue(time)}
          language={language}
          back={() => {
            setShowsSamples(false);
            setState('playing');
          }}
        />
      </FullPage>
    </>
  );
}
