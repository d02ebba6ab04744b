// Apart from the other texts' helpers, which bring the table of HTML's signs: the sign-in does without it.

/** The text without the signs of this kind at its end. A pattern would search each long run of them again and again. */
export function withoutEnd(text: string, signs: string): string {
  let end = text.length;
  while (end > 0 && signs.includes(text.charAt(end - 1))) end -= 1;
  return text.slice(0, end);
}

export const getLimitedText = (text: string | null | undefined, length: number): string =>
  text && text.length > length ? `${text.slice(0, length)}...` : (text ?? '');
