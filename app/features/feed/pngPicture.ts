/** The address by which to show the stored picture of an article or a tip. */
export const pngAddress = (base64: string) => `data:image/png;base64,${base64}`;

const SIGNATURE = '\x89PNG\r\n\x1a\n';
const HEADER = 24;

const numberAt = (bytes: string, at: number) =>
  [...bytes.slice(at, at + 4)].reduce((number, byte) => number * 256 + byte.charCodeAt(0), 0);

/** Width by height, which every PNG picture tells in its first bytes; nothing for any other text. */
export function pngProportions(base64: string): number | undefined {
  try {
    const header = atob(base64.slice(0, (HEADER / 3) * 4));
    const height = numberAt(header, 20);
    return header.startsWith(SIGNATURE) && height > 0 ? numberAt(header, 16) / height : undefined;
  } catch {
    return undefined;
  }
}
