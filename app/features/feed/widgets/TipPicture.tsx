import { useMemo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS } from '../../../config/constants';
import { Touchable } from '../../../widgets/Touchable';
import { pngAddress, pngProportions } from '../pngPicture';

interface TipPictureProps {
  tip: { name: string; image: string };
  /** How many points of the picture's bottom are hidden. */
  cutoff?: number;
  onPress: () => void;
}

/** The picture that a tip is, at the card's width and in its own proportions; square when these cannot be read. */
export function TipPicture({ tip: { name, image }, cutoff = 0, onPress }: TipPictureProps) {
  const aspectRatio = useMemo(() => pngProportions(image) ?? 1, [image]);
  return (
    <View style={styles.window}>
      <Touchable label={name} onPress={onPress} style={{ marginBottom: -cutoff }}>
        <View style={{ aspectRatio }}>
          {image !== '' && <Image source={{ uri: pngAddress(image) }} style={styles.picture} aria-hidden />}
        </View>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden', backgroundColor: COLORS.articleBg },
  picture: { width: '100%', height: '100%' },
});
