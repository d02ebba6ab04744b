import { isTablet } from '../../../platform/device';

/** The room between the cards of the feed and the edge of the screen. The daily program and the dates take a little less. */
export const EDGE = isTablet ? 80 : 20;
export const CARD_MARGIN = 10;
/** The room beside the banner, on both sides together. */
export const BANNER_MARGINS = 30;
