// A server may tidy what users write before it keeps it: "Mary  Ann " comes back as "Mary Ann", "don't" as "don&#39;t".

const SIGNS: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", nbsp: ' ' };
const LAST_SIGN = 0x10ffff;

/** A text with its signs for themselves. The whole table of names is large, and no server needs it to keep a text. */
const withoutEntities = (text: string): string =>
  text.replace(/&(?:#(\d+)|#x([\da-f]+)|(amp|lt|gt|quot|apos|nbsp));/gi, (_, decimal, hex, name) => {
    if (name) return SIGNS[name.toLowerCase()] ?? '';
    return String.fromCodePoint(Math.min(decimal ? Number(decimal) : Number.parseInt(hex, 16), LAST_SIGN));
  });

const tidied = (text: string): string => text.normalize('NFC').replace(/\s+/g, ' ').trim();

/** Whether what the server tells is what a user has written. */
export const isSameText = (told: string, written: string): boolean =>
  told === written || [told, withoutEntities(told)].some((text) => tidied(text) === tidied(written));

/** What a user has written, but for what the server has only tidied. */
export const tidiedAs = (told: string, written: string): string => (isSameText(told, written) ? told : written);
