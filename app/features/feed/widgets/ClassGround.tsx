import type { ReactNode } from 'react';
import { ImageBackground, StyleSheet } from 'react-native';
import { FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets';

export const GROUND_PADDING = 10;

/** The ground on which the feed shows expert classes. */
export const ClassGround = ({ children }: { children: ReactNode }) => (
  <ImageBackground
    source={require('../../../../src/assets/images/v4/class_feed_tile.png')}
    style={styles.ground}
    imageStyle={styles.picture}
  >
    <DefaultText title={strings('expert_classes')} style={styles.label} />
    {children}
  </ImageBackground>
);

const styles = StyleSheet.create({
  ground: { padding: GROUND_PADDING, gap: 10 },
  picture: { width: '100%', height: '100%', borderRadius: 6 },
  label: { color: 'white', fontSize: FONTSIZE.bodyText },
});
