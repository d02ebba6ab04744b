import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';
import { strings } from '../../config/strings';

/** The animated picture plays for so long, then the still one takes its place. */
const ANIMATION = 3000;

/** The way to the assistant, above the right end of the tab bar. */
export function AssistantButton({ onPress }: { onPress: () => void }) {
  const [isMoving, setMoving] = useState(true);
  const [loaded, setLoaded] = useState(false);

  useEffect(() => {
    if (!loaded) return;
    const timer = setTimeout(() => setMoving(false), ANIMATION);
    return () => clearTimeout(timer);
  }, [loaded]);

  return (
    <Pressable role="button" aria-label={strings('ask_assistant')} style={styles.button} onPress={onPress}>
      <Image
        source={
          isMoving
            ? require('../../../src/assets/images/zuviAnimation.gif')
            : require('../../../src/assets/images/zuvi.png')
        }
        style={styles.picture}
        resizeMode="contain"
        onLoad={() => setLoaded(true)}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', right: 10, bottom: '100%', marginBottom: -4 },
  picture: { width: 180, height: 100 },
});
