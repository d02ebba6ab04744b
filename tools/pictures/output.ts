import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { ROOT } from '../drawingSets';

export interface Picture {
  /** Path below the repository's root; its ending, .png or .jpg, decides the format. */
  file: string;
  width: number;
  height: number;
  layers: string[];
  /** Pixels per drawing unit. */
  scale?: number;
  quality?: number;
}

export interface Animation {
  /** Path of a .gif file. */
  file: string;
  width: number;
  height: number;
  scale?: number;
  frames: string[][];
  /** Milliseconds that each frame stays. */
  delay: number;
  /** How often it plays; 0 plays it for ever. */
  loop?: number;
}

type Canvas = Pick<Picture, 'width' | 'height' | 'layers' | 'scale'>;

const FONT_DIRS = [path.join(ROOT, 'src/assets/fonts')];

export function render({ width, height, layers, scale = 1 }: Canvas): Buffer {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="0 0 ${width} ${height}">${layers.join('')}</svg>`;
  return new Resvg(svg, {
    fitTo: { mode: 'width', value: Math.round(width * scale) },
    font: { fontDirs: FONT_DIRS, loadSystemFonts: false, defaultFontFamily: 'Fredoka SemiBold' },
  })
    .render()
    .asPng();
}

function write(file: string, bytes: Buffer): void {
  const target = path.join(ROOT, file);
  mkdirSync(path.dirname(target), { recursive: true });
  writeFileSync(target, bytes);
}

/** Draws a picture and writes it, small in bytes, where it belongs. */
export async function savePicture(picture: Picture): Promise<void> {
  const image = sharp(render(picture));
  const bytes = picture.file.endsWith('.jpg')
    ? image.flatten({ background: '#FFFFFF' }).jpeg({ quality: picture.quality ?? 72, mozjpeg: true })
    : image.png({ palette: true, quality: picture.quality ?? 100, dither: 0.3, effort: 8, compressionLevel: 9 });
  write(picture.file, await bytes.toBuffer());
}

export async function saveAnimation({ file, frames, delay, loop = 0, ...canvas }: Animation): Promise<void> {
  const drawn = frames.map((layers) => render({ ...canvas, layers }));
  const image = sharp(drawn, { join: { animated: true } });
  write(file, await image.gif({ delay: frames.map(() => delay), loop, effort: 8 }).toBuffer());
}
