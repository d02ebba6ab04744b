import { isTablet } from '../../../platform/device';

interface CardSize {
  width: number;
  height: number;
  imageHeight: number;
}

const size = (width: number, height: number, imageHeight: number): CardSize => ({ width, height, imageHeight });

const usual = isTablet ? size(285, 360, 180) : size(260, 310, 170);
const other = isTablet ? size(300, 360, 180) : size(275, 300, 170);

const SIZES: Record<string, CardSize> = {
  recommend: isTablet ? size(300, 360, 180) : size(275, 300, 160),
  popular: isTablet ? size(225, 360, 180) : size(200, 215, 90),
  'on-demand': usual,
  private: usual,
  myList: usual,
  upcoming: usual,
  enrolled: usual,
  watchAgain: usual,
  recentlyViewed: usual,
  dynamic_topics: usual,
};

const cardSize = (list: string) => SIZES[list] ?? other;

/** The size of a class's card in a kind of list. */
export const getDynamicWidth = (list: string): number => cardSize(list).width;
export const getDynamicHeight = (list: string): number => cardSize(list).height;
export const getImageHeight = (list: string): number => cardSize(list).imageHeight;
