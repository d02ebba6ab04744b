import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  getCameraPermissionsAsync,
  getPendingResultAsync,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { whenLayersRest } from './layersAtRest';
import { newestPickedFile } from './pickedFiles';

/** A photo that the user has chosen. */
export interface Photo {
  /**
   * The picture itself as a data address. The address of its file would not last: an iPhone moves the files of the app
   * with every update, both systems delete what camera and gallery leave, and a browser forgets it with the page.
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

/** "barred": the user has refused, and the system will not ask again. Only its settings can change that. */
export type Picked = Photo | 'none' | 'barred' | 'failed';

async function cameraLeave(): Promise<'granted' | 'none' | 'barred'> {
  const { canAskAgain } = await getCameraPermissionsAsync();
  if ((await requestCameraPermissionsAsync()).granted) return 'granted';
  return canAskAgain ? 'none' : 'barred'; // who has just refused needs no message
}

/** Lets the user take or choose a photo. */
export async function pickPhoto(from: 'camera' | 'gallery'): Promise<Picked> {
  try {
    await whenLayersRest();
    const leave = from === 'camera' ? await cameraLeave() : 'granted';
    if (leave !== 'granted') return leave;
    const launch = from === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
    const { assets } = await launch({ mediaTypes: ['images'], allowsEditing: true, aspect: [1, 1], quality: 1 });
    return assets?.[0] ? await squared(assets[0]) : 'none';
  } catch (error) {
    // up to Android 9 the camera also needs access to the phone's storage, and the library asks for it
    return (error as { code?: string }).code === 'ERR_USER_REJECTED_PERMISSIONS' ? 'barred' : 'failed';
  }
}

/**
 * Finds a photo that was taken or chosen after Android had ended the app to free memory. The system reports it only
 * sometimes, but the file of the camera is there.
 *
 * @param since when the camera or gallery was opened, in milliseconds since 1970
 */
export async function photoLeftBehind(since: number): Promise<Photo | undefined> {
  try {
    const pending = await getPendingResultAsync();
    const told = pending && 'assets' in pending ? pending.assets?.[0] : undefined;
    if (told) return await squared(told);
    const uri = newestPickedFile(since);
    if (!uri) return undefined;
    const { width, height } = await ImageManipulator.manipulate(uri).renderAsync();
    return await squared({ uri, width, height });
  } catch {
    return undefined;
  }
}
