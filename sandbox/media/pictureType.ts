const SIGNATURES: [type: string, offset: number, bytes: string][] = [
  ['image/png', 0, '\x89PNG'],
  ['image/jpeg', 0, '\xff\xd8\xff'],
  ['image/gif', 0, 'GIF8'],
  ['image/webp', 8, 'WEBP'],
  ['image/heic', 4, 'ftypheic'],
  ['image/heic', 4, 'ftypmif1'],
  ['image/avif', 4, 'ftypavif'],
];

/** The type that a picture's first bytes tell, or null when it is none. */
export function pictureType(bytes: Buffer): string | null {
  const found = SIGNATURES.find(([, at, mark]) => bytes.toString('latin1', at, at + mark.length) === mark);
  return found?.[0] ?? null;
}
