// Not in texts.ts: that one loads a large table of HTML entities, which the sign-in does not need.

/**
 * Removes these characters from the end of a text. A regular expression would take very long for many of them in a row.
 */
export function withoutEnd(text: string, signs: string): string {
  let end = text.length;
  while (end > 0 && signs.includes(text.charAt(end - 1))) end -= 1;
  return text.slice(0, end);
}

export const getLimitedText = (text: string | null | undefined, length: number): string =>
  text && text.length > length ? `${text.slice(0, length)}...` : (text ?? '');
