import { MAIL_DOMAINS } from './mailDomains';

const ADDRESS = /^\w+([.-]\w+)*@\w+([.-]\w+)*\.\w\w+$/;
const SYNTAX = /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)*\.[^\s@.]{2,}$/;

/** Whether a text already looks like an address, while it is typed. */
export const looksLikeAddress = (text: string) => ADDRESS.test(text);
export const isValidAddress = (text: string) => SYNTAX.test(text);

/** The address without white space and without the punctuation that clings to it after pasting. */
export const formateEmail = (text = '') =>
  text
    .replace(/\s/g, '')
    .replace(/^[,|.]+/, '')
    .replace(/[,|.]+$/, '');

/** A keyboard's blank after a suggested word vanishes as it is typed. */
export const typedAddress = (text: string) => text.replace(' ', '');

/** Slips at the end of an address and in the names of providers, the first that fits is put right. */
const SLIPS: [slip: RegExp, right: string][] = [
  [/\.c(on)?$/, '.com'],
  [/(@.*?)(gamil|gmial)/, '$1gmail'],
  [/(@.*?)uotlook/, '$1outlook'],
  [/\.(xl|cin|ckn|gom|ukk)$/, '.com'],
];

/** Whether one letter too many, too few, wrong or changed places turns one word into the other. */
function isOneSlipAway(a: string, b: string): boolean {
  if (a === b || Math.abs(a.length - b.length) > 1) return false;
  let start = 0;
  while (start < a.length && a[start] === b[start]) start += 1;
  const [restA, restB] = [a.slice(start), b.slice(start)];
  const swapped = restA[0] === restB[1] && restA[1] === restB[0] && restA.slice(2) === restB.slice(2);
  return swapped || restA.slice(1) === restB.slice(1) || restA.slice(1) === restB || restA === restB.slice(1);
}

/** The address with the well-known domain that was probably meant. */
function suggested(address: string): string | undefined {
  const at = address.lastIndexOf('@');
  const domain = address.slice(at + 1).toLowerCase();
  if (at < 0 || MAIL_DOMAINS.includes(domain)) return undefined;
  const meant = MAIL_DOMAINS.find((known) => isOneSlipAway(domain, known));
  return meant && address.slice(0, at + 1) + meant;
}

/** What becomes of the address when its field is left: common slips are put right. */
export function endEditing(text: string): string {
  const address = text.trim();
  const slip = SLIPS.find(([pattern]) => pattern.test(address));
  if (!slip && address.endsWith('.gr')) return text;
  const corrected = slip ? address.replace(...slip) : address;
  return suggested(corrected) ?? (slip ? corrected : text);
}
