import { strings } from '../config/strings';
import { isIOS } from './device';
import { isExpoGo, notInExpoGo } from './expoGo';
import { whenLayersRest } from './layersAtRest';
import type { OpenShareSheet } from './share.types';

export const openShareSheet: OpenShareSheet = async ({ title = strings('share_image'), url, message, fileName }) => {
  if (isExpoGo) {
    notInExpoGo('share sheet');
    return undefined;
  }
  // where its native half is missing, loading the library would crash the app
  const { default: Share } = await import('react-native-share');
  await whenLayersRest();
  const { success, message: app } = await Share.open({
    title,
    subject: 'Wiggleloom',
    url,
    message,
    filename: isIOS && fileName ? `${fileName}.png` : fileName, // on Android the library adds the ending
    failOnCancel: false,
    useInternalStorage: true,
    // an iPhone closes an app that opens this without access to contacts
    excludedActivityTypes: ['com.apple.UIKit.activity.AssignToContact'],
  });
  return success ? app : undefined;
};
