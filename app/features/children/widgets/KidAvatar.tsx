import { Image, ImageBackground, StyleSheet } from 'react-native';
import { FONTS } from '../../../config/constants';
import { useAppSelector } from '../../../core/store/hooks';
import { sessionOf } from '../../../core/store/session';
import { usePicture } from '../../../data/usePicture';
import { DefaultText } from '../../../widgets';
import { kidPhoto } from '../photos';
import type { KidRecord } from '../records';

const pregnant = require('../../../../src/assets/images/v4/pregnant.png');
const ground = require('../../../../src/assets/images/profile_button_BG.png');

interface KidAvatarProps {
  kid: KidRecord;
  size: number;
}

/** The child's photo, else its initial; an expected child has a picture of its own. Signed out it draws nothing. */
export function KidAvatar({ kid, size }: KidAvatarProps) {
  const token = useAppSelector((state) => sessionOf(state)?.token);
  const photo = useKidPhoto(kid, token);
  const round = { width: size, height: size, borderRadius: size / 2 };
  if (!token) return null;
  if (kid.image_exists_bool) return <Image source={photo ? { uri: photo } : undefined} style={round} />;
  if (!kid.dob && kid.duedate) return <Image source={pregnant} style={round} />;
  return (
    <ImageBackground source={ground} style={[styles.initial, round]} imageStyle={round}>
      <DefaultText
        title={kid.name.charAt(0).toUpperCase()}
        fontScaling={false}
        aria-hidden
        style={[styles.letter, { fontSize: size * 0.55 }]}
      />
    </ImageBackground>
  );
}

/** The address to show the child's photo by, once it is there. A changed photo has a new address. */
export function useKidPhoto(kid: KidRecord | undefined, token: string | undefined): string | undefined {
  return usePicture(kid?.image_exists_bool && token ? kidPhoto(kid, token) : undefined);
}

const styles = StyleSheet.create({
  initial: { alignItems: 'center', justifyContent: 'center' },
  letter: { color: 'white', fontFamily: FONTS.SFUITextSemiBold },
});
