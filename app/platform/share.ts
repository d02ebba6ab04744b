import { whenLayersRest } from './layersAtRest';
import type { OpenShareSheet } from './share.types';

export const openShareSheet: OpenShareSheet = async ({ title = 'Share image', url, message, fileName }) => {
  // Expo Go lacks the native half of this library, which would end the app at its start.
  const { default: Share } = await import('react-native-share');
  await whenLayersRest();
  const { success, message: app } = await Share.open({
    title,
    subject: 'Wiggleloom',
    url,
    message,
    filename: fileName,
    failOnCancel: false,
    useInternalStorage: true,
  });
  return success ? app : undefined;
};
