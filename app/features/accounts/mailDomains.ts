/** Mail domains whose names are long and invented: one letter away from them there is nobody else. */
export const MAIL_DOMAINS = `
  hotmail.com hotmail.es hotmail.fr hotmail.it hotmail.de hotmail.ca hotmail.co hotmail.co.uk hotmail.com.mx
  hotmail.com.ar outlook.com outlook.es outlook.fr outlook.it outlook.de outlook.co.uk outlook.com.mx outlook.com.ar
  icloud.com googlemail.com protonmail.com rocketmail.com rediffmail.com comcast.net verizon.net sbcglobal.net
  bellsouth.net earthlink.net optonline.net centurylink.net windstream.net embarqmail.com frontiernet.net
  suddenlink.net mindspring.com btinternet.com virginmedia.com fibertel.com.ar optusnet.com.au
`
  .trim()
  .split(/\s+/);

/** Around short names real families and companies live (gail.com, grail.com): only these slips are nobody's address. */
export const KNOWN_SLIPS: Record<string, string> = {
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
