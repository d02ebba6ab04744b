import { getIosIdForVendorAsync } from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';
import { isWeb, platformOS } from './device';

// Not in device.ts, because in a browser it takes long to find out and the start does not need it.

export const deviceModel = Device.modelName ?? (isWeb ? 'Browser' : '');
export const deviceManufacturer = Device.manufacturer ?? '';
export const systemVersion = Device.osVersion ?? '';

/** The device as performance reports name it. */
export const deviceProperties = { deviceModel, devicePlatform: platformOS, deviceOsVersion: systemVersion };

/** Tells an iPhone from the next one that is set up from its backup. Other devices need none. */
export const phoneId = async (): Promise<string> =>
  Platform.OS === 'ios' ? ((await getIosIdForVendorAsync().catch(() => null)) ?? '') : '';
