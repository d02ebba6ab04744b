import { withoutEnd } from './cutTexts';

const ADDRESS = /^\w+([.-]\w+)*@\w+([.-]\w+)*\.\w\w+$/;
const SYNTAX = /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)*\.[^\s@.]{2,}$/;

/** Whether a text already looks like an address, while it is typed. */
export const looksLikeAddress = (text: string) => ADDRESS.test(text);
export const isValidAddress = (text: string) => SYNTAX.test(text);

/** The address without spaces, and without punctuation that was copied along with it. */
export const formateEmail = (text = '') => withoutEnd(text.replace(/\s/g, '').replace(/^[,|.]+/, ''), ',|.');

/** Keyboards add a space after a suggested word. */
export const typedAddress = (text: string) => text.replace(' ', '');

/** Endings that do not exist: these are slips. */
const ENDINGS = /\.(c|con|xl|cin|ckn|gom|ukk)$/;

const split = (domain: string) => {
  const dot = domain.indexOf('.');
  return { name: domain.slice(0, dot), ending: domain.slice(dot) };
};

/** Mail domains with such unusual names that a domain one letter away is surely a slip. */
const MAIL_DOMAINS = `
  hotmail.com hotmail.es hotmail.fr hotmail.it hotmail.de hotmail.ca hotmail.co hotmail.co.uk hotmail.com.mx
  hotmail.com.ar outlook.com outlook.es outlook.fr outlook.it outlook.de outlook.co.uk outlook.com.mx outlook.com.ar
  icloud.com googlemail.com protonmail.com rocketmail.com rediffmail.com comcast.net verizon.net sbcglobal.net
  bellsouth.net earthlink.net optonline.net centurylink.net windstream.net embarqmail.com frontiernet.net
  suddenlink.net mindspring.com btinternet.com virginmedia.com fibertel.com.ar optusnet.com.au
`
  .trim()
  .split(/\s+/);

/** Near short names there are real domains (gail.com, grail.com). So only these are slips. */
const KNOWN_SLIPS: Record<string, string> = {
  'gmal.com': 'gmail.com',
  'gmil.com': 'gmail.com',
  'gmai.com': 'gmail.com',
  'gmaill.com': 'gmail.com',
  'gmmail.com': 'gmail.com',
  'gnail.com': 'gmail.com',
  'gmsil.com': 'gmail.com',
  'yaho.com': 'yahoo.com',
  'yahooo.com': 'yahoo.com',
  'yahho.com': 'yahoo.com',
  'yhaoo.com': 'yahoo.com',
};

/**
 * Whether two words differ by one letter: added, missing, wrong, or swapped with its neighbour. The first letter is
 * always right.
 */
function isOneSlipAway(a: string, b: string): boolean {
  if (a === b || a[0] !== b[0] || Math.abs(a.length - b.length) > 1) return false;
  let start = 0;
  while (start < a.length && a[start] === b[start]) start += 1;
  const [restA, restB] = [a.slice(start), b.slice(start)];
  const swapped = restA[0] === restB[1] && restA[1] === restB[0] && restA.slice(2) === restB.slice(2);
  return swapped || restA.slice(1) === restB.slice(1) || restA.slice(1) === restB || restA === restB.slice(1);
}

/** Corrects a domain where there is no doubt. The ending is kept: hotmail.se is not a slip for hotmail.es. */
function meantDomain(domain: string): string {
  const typed = domain
    .toLowerCase()
    .replace(/^(gamil|gmial)\./, 'gmail.')
    .replace(/^uotlook\./, 'outlook.');
  const { name, ending } = split(typed);
  const provider = MAIL_DOMAINS.map(split).find((known) => known.ending === ending && isOneSlipAway(name, known.name));
  const meant = provider ? provider.name + ending : (KNOWN_SLIPS[typed] ?? typed);
  return meant === domain.toLowerCase() ? domain : meant;
}

/** Corrects slips that are beyond doubt, when the user leaves the field. */
export function endEditing(text: string): string {
  const address = text.trim().replace(ENDINGS, '.com');
  const domainAt = address.lastIndexOf('@') + 1;
  const meant = domainAt === 0 ? address : address.slice(0, domainAt) + meantDomain(address.slice(domainAt));
  return meant === text.trim() ? text : meant;
}
