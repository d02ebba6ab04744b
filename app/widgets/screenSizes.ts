import { Dimensions, PixelRatio } from 'react-native';
import { windowSize } from '../platform/device';

/** A share of the window's height, in whole pixels. Takes 5.5 and "5.5%" alike. */
export default function heightPercentageToDP(percent: number | string): number {
  const share = typeof percent === 'number' ? percent : Number.parseFloat(percent);
  return PixelRatio.roundToNearestPixel((windowSize().height * share) / 100);
}

/** A font size that grows with the screen's shorter side, taken as that of a screen of 16:9. */
export function responsiveScreenFontSize(percent: number): number {
  const { width, height } = Dimensions.get('screen');
  const short = Math.min(width, height);
  return (Math.hypot((short * 16) / 9, short) * percent) / 100;
}
