import { counted } from '../../config/strings';
import { numFormatter } from '../../core/helpers/numbers';

type Count = number | null | undefined;

// Small counts would not recommend anything.
const SHARES_FROM = 11;
const VIEWS_FROM = 101;

export const sharesText = (count: Count) =>
  Number(count) >= SHARES_FROM ? counted(Number(count), 'shares', numFormatter(Number(count))) : undefined;

export const viewsText = (count: Count) =>
  Number(count) >= VIEWS_FROM ? counted(Number(count), 'views', numFormatter(Number(count))) : undefined;

export const likesText = (count: Count) =>
  Number(count) > 0 ? counted(Number(count), 'likes', numFormatter(Number(count))) : undefined;
