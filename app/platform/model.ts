import { getIosIdForVendorAsync } from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';
import { isWeb, platformOS } from './device';

// Apart from device.ts, because a browser's name takes long to find out and the start has no use for it.

export const deviceModel = Device.modelName ?? (isWeb ? 'Browser' : '');
export const deviceManufacturer = Device.manufacturer ?? '';
export const systemVersion = Device.osVersion ?? '';

/** The device as performance reports name it. */
export const deviceProperties = { deviceModel, devicePlatform: platformOS, deviceOsVersion: systemVersion };

/** What tells an iPhone from the next one, which is set up with its backup; elsewhere none is. */
export const phoneId = async (): Promise<string> =>
  Platform.OS === 'ios' ? ((await getIosIdForVendorAsync().catch(() => null)) ?? '') : '';
