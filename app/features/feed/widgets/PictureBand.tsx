import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { IconButton } from '../../../widgets/Touchable';
import { useSingleTap } from '../../../widgets/useSingleTap';

interface PictureBandProps {
  /** What kind of thing the card shows. */
  label: string;
  /** Buttons at the band's end. */
  children?: ReactNode;
}

/** Lies over the top of a card's picture. It stands beside what can be tapped there, never inside it. */
export const PictureBand = ({ label, children }: PictureBandProps) => (
  <View style={styles.place} pointerEvents="box-none">
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      <LinearGradient colors={['rgba(0,0,0,0.55)', 'rgba(0,0,0,0)']} style={StyleSheet.absoluteFill} />
    </View>
    <View style={styles.label} pointerEvents="none">
      <DefaultText title={label} style={styles.text} />
    </View>
    {children}
  </View>
);

export const ShareControl = ({ onPress }: { onPress: () => void }) => (
  <IconButton name="share" size={30} color="white" label={strings('share')} onPress={useSingleTap(onPress)} />
);

interface MarkControlProps {
  kind: 'bookmark' | 'heart';
  marked: boolean;
  /** The last tap is still on its way. */
  busy: boolean;
  onPress: () => void;
}

/** Bookmarks or likes what the card shows, or takes that back. */
export const MarkControl = ({ kind, marked, busy, onPress }: MarkControlProps) => (
  <IconButton
    name={marked ? kind : `${kind}-outline`}
    size={25}
    color="white"
    label={strings(kind === 'heart' ? 'i_like_this' : 'bookmark')}
    aria-pressed={marked}
    disabled={busy}
    onPress={useSingleTap(onPress)}
  />
);

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0, right: 0, height: 48, flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, paddingLeft: 12 },
  text: { color: 'white', fontFamily: FONTS.SFUITextBold, fontSize: FONTSIZE.subTitleSize },
});
