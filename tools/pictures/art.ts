import { readFileSync } from 'node:fs';
import path from 'node:path';

/** Building blocks of the drawings. Each returns SVG text, so that a picture is its layers joined. */

interface Drawing {
  body: string;
  width?: number;
  height?: number;
}

interface DrawingSet {
  icons: Record<string, Drawing>;
  aliases?: Record<string, { parent: string }>;
  width?: number;
  height?: number;
}

export const ROOT = path.resolve(__dirname, '../..');

function loadSet(name: string): DrawingSet {
  return JSON.parse(readFileSync(path.join(ROOT, `node_modules/@iconify-json/${name}/icons.json`), 'utf8'));
}

const emojiSet = loadSet('fluent-emoji');

export interface Spot {
  /** Centre of the drawing. */
  x: number;
  y: number;
  size: number;
  rotate?: number;
  flip?: boolean;
  opacity?: number;
}

export function hasEmoji(name: string): boolean {
  return name in emojiSet.icons || name in (emojiSet.aliases ?? {});
}

/** A Fluent emoji by its name, for example "teddy-bear". */
export function emoji(name: string, { x, y, size, rotate = 0, flip = false, opacity = 1 }: Spot): string {
  const drawing = emojiSet.icons[name] ?? emojiSet.icons[emojiSet.aliases?.[name]?.parent ?? ''];
  if (!drawing) throw new Error(`There is no drawing called "${name}"`);
  const scale = size / 32;
  // The drawings share the ids of their gradients; in one picture each needs its own.
  const body = drawing.body
    .replace(/id="([^"]+)"/g, `id="${name}-$1"`)
    .replace(/url\(#([^)]+)\)/g, `url(#${name}-$1)`)
    .replace(/href="#([^"]+)"/g, `href="#${name}-$1"`);
  return `<g opacity="${opacity}" transform="translate(${x} ${y}) rotate(${rotate}) scale(${flip ? -scale : scale} ${scale}) translate(-16 -16)">${body}</g>`;
}

/** Soft shadow that something stands on. */
export function shadow(x: number, y: number, width: number, opacity = 0.16): string {
  return `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${width / 11}" fill="#213858" opacity="${opacity}"/>`;
}

export function rect(
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  radius = 0,
  extra = '',
): string {
  return `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" ${extra}/>`;
}

export function circle(x: number, y: number, radius: number, fill: string, opacity = 1): string {
  return `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" opacity="${opacity}"/>`;
}

export function gradient(id: string, from: string, to: string): string {
  return `<defs><linearGradient id="${id}" x1="0" y1="0" x2="0.4" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>`;
}

/** A wavy line from left to right: the thread that runs through the app's artwork. */
export function thread(y: number, width: number, wave: number, colour: string, thickness: number, phase = 0): string {
  const step = width / 4;
  let line = `M${-step + phase} ${y}`;
  for (let i = 0; i < 7; i++) line += ` q${step / 2} ${i % 2 ? wave : -wave} ${step} 0`;
  return `<path d="${line}" fill="none" stroke="${colour}" stroke-width="${thickness}" stroke-linecap="round"/>`;
}

export interface Lettering {
  x: number;
  y: number;
  size: number;
  fill?: string;
  font?: 'Fredoka' | 'Open Sans';
  weight?: number;
  anchor?: 'start' | 'middle' | 'end';
}

export function text(
  content: string,
  { x, y, size, fill = '#FFFFFF', font = 'Fredoka', weight = 600, anchor = 'middle' }: Lettering,
): string {
  const escaped = content.replace(/&/g, '&amp;').replace(/</g, '&lt;');
  return `<text x="${x}" y="${y}" font-family="${font}" font-weight="${weight}" font-size="${size}" fill="${fill}" text-anchor="${anchor}">${escaped}</text>`;
}
