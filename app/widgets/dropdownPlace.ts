import type { ViewStyle } from 'react-native';
import type { Frame } from './layers/anchor';

interface Sizes {
  window: { width: number; height: number };
  button: Frame;
  /** The list's own height, where its style gives one. */
  height?: number;
  width?: ViewStyle['width'];
}

export const ROW = 44;
const PADDING = 23;
/** Of the window: the list ends above a tab bar. */
const SHARE = 0.55;

/** How high a list gets. One that goes on ends amid a row, which shows it. */
export const highestList = (windowHeight: number) =>
  PADDING + ROW * (Math.floor((SHARE * windowHeight - PADDING) / ROW - 0.5) + 0.5);

/** The side of the button with more room: below or above it, from its left edge or up to its right one. */
export function dropdownPlace({ window, button, height, width }: Sizes): ViewStyle {
  const below = window.height - button.y - button.height;
  const opensBelow = below >= button.y || (height !== undefined && below >= height);
  const place: ViewStyle = { height };
  if (opensBelow) place.top = button.y + button.height;
  else if (height === undefined) place.bottom = window.height - button.y;
  else place.top = Math.max(0, button.y - height);

  const right = window.width - button.x;
  return right >= button.x ? { ...place, left: button.x } : { ...place, right: right - button.width, width };
}
