import { Image, StyleSheet, View } from 'react-native';
import { COLORS } from '../../../config/constants';
import { isTablet } from '../../../platform/device';

export const PICTURE_HEIGHT = isTablet ? 300 : 190;

/** The picture at the top of a card, or its empty place. */
export const CardPicture = ({ address }: { address?: string }) => (
  <View style={styles.place}>{address && <Image source={{ uri: address }} style={styles.picture} aria-hidden />}</View>
);

const styles = StyleSheet.create({
  place: { height: PICTURE_HEIGHT, backgroundColor: COLORS.articleBg },
  picture: { width: '100%', height: '100%' },
});
