import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { whenLayersRest } from './layersAtRest';

/** A photo that the user has chosen. */
export interface Photo {
  /**
   * The picture itself as an address. That of a file would not last: an iPhone moves the app's files with every update,
   * both systems clear what cameras and galleries leave behind, and a browser forgets it with the page.
   */
  uri: string;
  width: number;
  height: number;
  mime: string;
}

/** Photos are square, with sides of this many pixels. */
const SIDE = 720;

/** Cuts the middle square out of a picture: browsers and some phones offer no frame to choose it. */
async function squared({ uri, width, height }: { uri: string; width: number; height: number }): Promise<Photo> {
  const side = Math.min(width, height);
  const frame = {
    originX: Math.floor((width - side) / 2),
    originY: Math.floor((height - side) / 2),
    width: side,
    height: side,
  };
  const picture = await ImageManipulator.manipulate(uri)
    .crop(frame)
    .resize({ width: SIDE, height: SIDE })
    .renderAsync();
  const { base64, ...size } = await picture.saveAsync({ format: SaveFormat.JPEG, compress: 0.9, base64: true });
  return { uri: `data:image/jpeg;base64,${base64}`, width: size.width, height: size.height, mime: 'image/jpeg' };
}

/** Lets the user take or choose a photo. @returns undefined when none was chosen or none can be had */
export async function pickPhoto(from: 'camera' | 'gallery'): Promise<Photo | undefined> {
  try {
    await whenLayersRest();
    if (from === 'camera' && !(await requestCameraPermissionsAsync()).granted) return undefined;
    const launch = from === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
    const { assets } = await launch({ mediaTypes: ['images'], allowsEditing: true, aspect: [1, 1], quality: 1 });
    return assets?.[0] && (await squared(assets[0]));
  } catch {
    return undefined;
  }
}
