import type { ImageStyle } from 'react-native';

/** Stands in place of the intro film until it plays. */
export const poster = require('../../../../src/assets/images/v4/slide_4.png');

export const filmFrame: ImageStyle = { width: '100%', aspectRatio: 1.5, borderRadius: 14 };
