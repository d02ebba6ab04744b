import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { ROOT } from './art';

export interface Picture {
  /** Path below the repository's root; its ending decides the format. */
  file: string;
  width: number;
  height: number;
  layers: string[];
  /** Pixels per drawing unit. */
  scale?: number;
  quality?: number;
}

const FONT_DIRS = [path.join(ROOT, 'src/assets/fonts')];

export function render({ width, height, layers, scale = 1 }: Omit<Picture, 'file'>): Buffer {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="0 0 ${width} ${height}">${layers.join('')}</svg>`;
  return new Resvg(svg, {
    fitTo: { mode: 'width', value: Math.round(width * scale) },
    font: { fontDirs: FONT_DIRS, loadSystemFonts: false, defaultFontFamily: 'Fredoka' },
  })
    .render()
    .asPng();
}

/** Draws a picture and writes it, small in bytes, where it belongs. */
export async function save(picture: Picture): Promise<void> {
  const target = path.join(ROOT, picture.file);
  const image = sharp(render(picture));
  const bytes = picture.file.endsWith('.jpg')
    ? await image
        .flatten({ background: '#FFFFFF' })
        .jpeg({ quality: picture.quality ?? 72, mozjpeg: true })
        .toBuffer()
    : await image.png({ palette: true, quality: picture.quality ?? 85, effort: 8, compressionLevel: 9 }).toBuffer();
  mkdirSync(path.dirname(target), { recursive: true });
  writeFileSync(target, bytes);
}
