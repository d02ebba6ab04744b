import { PixelRatio } from 'react-native';
import { isIOS, SHORTER_SIDE } from '../platform/device';

// Layouts were drawn for a window of this width.
const DRAWN_WIDTH = 320;
// Texts grow less than layouts: a tablet is read from as near as a phone.
const LARGEST_TEXT_SCALE = 1.3;

export interface Screen {
  width: number;
  pixelDensity: number;
  ios: boolean;
}

export function layoutSize(size: number, { width, pixelDensity, ios }: Screen): number {
  const snapped = Math.round(size * (width / DRAWN_WIDTH) * pixelDensity) / pixelDensity;
  return ios ? Math.round(snapped) : Math.round(snapped) - 2;
}

// Neither layouts nor texts change their size when the device is turned.
const screen: Screen = { width: SHORTER_SIDE, pixelDensity: PixelRatio.get(), ios: isIOS };
const textScale = Math.min(Math.max(SHORTER_SIDE / DRAWN_WIDTH, 1), LARGEST_TEXT_SCALE);

/** A layout size for this window. */
export const normalize = (size: number): number => layoutSize(size, screen);

const textSize = (size: number): number => PixelRatio.roundToNearestPixel(size * textScale);

export const FONTSIZE = {
  titleSize: textSize(15),
  tabLabel: textSize(11),
  headerTitle: textSize(17),
  headerSubTitle: textSize(11),
  bodyText: textSize(12),
  titleSizeHeading: textSize(16),
  categorySubText: textSize(10),
  categoryText: textSize(13),
  smallText: textSize(8),
  kidNameText: textSize(10),
  kidOldtext: textSize(8),
  fontSize10: textSize(9),
  subTitleSize: textSize(14),
  largeTitle: textSize(29),
  fontSize15: textSize(14),
  fontSize23: textSize(22),
  actionBarSize: textSize(24),
  buttonSize: textSize(19),
  fontSize25: textSize(24),
  fontSize19: textSize(18),
  fontSize20: textSize(19),
  fontSize18: textSize(17),
  fontSize22: textSize(21),
  fontSize60: textSize(60),
  fontSize12: textSize(12),
  dialog_size: textSize(20),
  fontSize7: textSize(7),
  fontSize27: textSize(27),
  fontSize13Half: textSize(13.5),
  fontSize_32: textSize(32),
  fontSize14: 14,
  fontSize38: 32,
  fontSize24: 23,
  fontSize49: 49,
  fontSize29: 29,
};
