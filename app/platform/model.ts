import * as Device from 'expo-device';
import { isWeb, platformOS } from './device';

// Apart from device.ts, because a browser's name takes long to find out and the start has no use for it.

export const deviceModel = Device.modelName ?? (isWeb ? 'Browser' : '');
export const deviceManufacturer = Device.manufacturer ?? '';
export const systemVersion = Device.osVersion ?? '';

/** The device as performance reports name it. */
export const deviceProperties = { deviceModel, devicePlatform: platformOS, deviceOsVersion: systemVersion };
