import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';
import { strings } from '../../config/strings';
import { useQuietLine } from '../../data/useQuietLine';

/** The animation plays for this time, then the still picture comes back. */
const ANIMATION = 3000;

/** The way to the assistant, above the right end of the tab bar. It waves once, when nothing else is loading. */
export function AssistantButton({ onPress }: { onPress: () => void }) {
  const isQuiet = useQuietLine();
  const [film, setFilm] = useState<'awaited' | 'playing' | 'over'>('awaited');

  useEffect(() => {
    if (film !== 'playing') return;
    const timer = setTimeout(() => setFilm('over'), ANIMATION);
    return () => clearTimeout(timer);
  }, [film]);

  return (
    <Pressable role="button" aria-label={strings('ask_assistant')} style={styles.button} onPress={onPress}>
      <Image
        source={require('../../../src/assets/images/zuvi.png')}
        style={[styles.picture, film === 'playing' && styles.hidden]}
        resizeMode="contain"
      />
      {isQuiet && film !== 'over' && (
        <Image
          source={require('../../../src/assets/images/zuviAnimation.gif')}
          style={[styles.picture, styles.film, film === 'awaited' && styles.hidden]}
          resizeMode="contain"
          onLoad={() => setFilm('playing')}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', right: 10, bottom: '100%', marginBottom: -4 },
  picture: { width: 180, height: 100 },
  film: { position: 'absolute' },
  hidden: { opacity: 0 },
});
