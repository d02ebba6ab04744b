import { readdirSync } from 'node:fs';
import { join } from 'node:path';

const files = readdirSync(join(__dirname, '../../../../src/assets/images/thumbs')).map((file) => `./${file}`);

/** The same files under Jest, which has no bundler. */
export const thumbnailFiles = Object.assign((file: string) => ({ uri: file }), { keys: () => files });
