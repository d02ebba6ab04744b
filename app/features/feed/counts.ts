import { strings } from '../../config/strings';
import { numFormatter } from '../../core/helpers/numbers';

type Count = number | null | undefined;

// Small counts would not recommend anything.
const SHARES_FROM = 11;
const VIEWS_FROM = 101;

export const sharesText = (count: Count) =>
  Number(count) >= SHARES_FROM ? `${numFormatter(Number(count))} ${strings('shares')}` : undefined;

export const viewsText = (count: Count) =>
  Number(count) >= VIEWS_FROM ? `${numFormatter(Number(count))} ${strings('views')}` : undefined;

export const likesText = (count: Count) =>
  Number(count) > 0 ? `${numFormatter(Number(count))} ${strings(count === 1 ? 'like' : 'likes')}` : undefined;
