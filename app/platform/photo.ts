import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { isWeb } from './device';
import { whenLayersRest } from './layersAtRest';

/** A photo on this device. */
export interface Photo {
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
  const saved = await picture.saveAsync({ format: SaveFormat.JPEG, compress: 0.9, base64: isWeb });
  // A browser's address of a file ends with the page; the picture itself as an address outlives a reload.
  const address = saved.base64 ? `data:image/jpeg;base64,${saved.base64}` : saved.uri;
  return { uri: address, width: saved.width, height: saved.height, mime: 'image/jpeg' };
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
