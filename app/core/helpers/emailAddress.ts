import { withoutEnd } from './cutTexts';

const ADDRESS = /^\w+([.-]\w+)*@\w+([.-]\w+)*\.\w\w+$/;
const SYNTAX = /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)*\.[^\s@.]{2,}$/;

/** Whether a text already looks like an address, while it is typed. */
export const looksLikeAddress = (text: string) => ADDRESS.test(text);
export const isValidAddress = (text: string) => SYNTAX.test(text);

/** The address without white space and without the punctuation that clings to it after pasting. */
export const formateEmail = (text = '') => withoutEnd(text.replace(/\s/g, '').replace(/^[,|.]+/, ''), ',|.');

/** A keyboard's blank after a suggested word vanishes as it is typed. */
export const typedAddress = (text: string) => text.replace(' ', '');

/** Endings that no country and nobody else has. */
const ENDINGS = /\.(c|con|xl|cin|ckn|gom|ukk)$/;

const split = (domain: string) => {
  const dot = domain.indexOf('.');
  return { name: domain.slice(0, dot), ending: domain.slice(dot) };
};

/** Mail domains whose names are long and invented: one letter away from them there is nobody else. */
const MAIL_DOMAINS = `
  hotmail.com hotmail.es hotmail.fr hotmail.it hotmail.de hotmail.ca hotmail.co hotmail.co.uk hotmail.com.mx
  hotmail.com.ar outlook.com outlook.es outlook.fr outlook.it outlook.de outlook.co.uk outlook.com.mx outlook.com.ar
  icloud.com googlemail.com protonmail.com rocketmail.com rediffmail.com comcast.net verizon.net sbcglobal.net
  bellsouth.net earthlink.net optonline.net centurylink.net windstream.net embarqmail.com frontiernet.net
  suddenlink.net mindspring.com btinternet.com virginmedia.com fibertel.com.ar optusnet.com.au
`
  .trim()
  .split(/\s+/);

/** Around short names real families and companies live (gail.com, grail.com): only these slips are nobody's address. */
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

/** Whether one letter too many, too few, wrong or changed places turns one word into the other. The first one is right. */
function isOneSlipAway(a: string, b: string): boolean {
  if (a === b || a[0] !== b[0] || Math.abs(a.length - b.length) > 1) return false;
  let start = 0;
  while (start < a.length && a[start] === b[start]) start += 1;
  const [restA, restB] = [a.slice(start), b.slice(start)];
  const swapped = restA[0] === restB[1] && restA[1] === restB[0] && restA.slice(2) === restB.slice(2);
  return swapped || restA.slice(1) === restB.slice(1) || restA.slice(1) === restB || restA === restB.slice(1);
}

/** The provider's domain, where there is no doubt that it was meant. An ending stays: hotmail.se is no hotmail.es. */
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

/** What becomes of the address when its field is left: slips that are beyond doubt are put right. */
export function endEditing(text: string): string {
  const address = text.trim().replace(ENDINGS, '.com');
  const domainAt = address.lastIndexOf('@') + 1;
  const meant = domainAt === 0 ? address : address.slice(0, domainAt) + meantDomain(address.slice(domainAt));
  return meant === text.trim() ? text : meant;
}
