import { Resvg } from '@resvg/resvg-js';
import { drawing } from '../drawingSets';

/** Building blocks of the drawings. Each returns SVG text: a picture is its layers joined. */

export const INK = '#213858';
export const BLUE = '#0493CC';

export interface Spot {
  /** Centre of the drawing. */
  x: number;
  y: number;
  size: number;
  rotate?: number;
  flip?: boolean;
  opacity?: number;
}

function place(body: string, side: number, { x, y, size, rotate = 0, flip = false, opacity = 1 }: Spot): string {
  const scale = size / side;
  return `<g opacity="${opacity}" transform="translate(${x} ${y}) rotate(${rotate}) scale(${flip ? -scale : scale} ${scale}) translate(${-side / 2} ${-side / 2})">${body}</g>`;
}

const EMOJI_PIXELS = 640;
const drawnEmojis = new Map<string, string>();

/**
 * A Fluent emoji as a bitmap. Each is drawn on its own: the renderer breaks down on their filters when they stand
 * turned or partly outside a larger picture.
 */
function emojiBitmap(name: string): string {
  const known = drawnEmojis.get(name);
  if (known) return known;
  const { body, side } = drawing('fluent-emoji', name);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="0 0 ${side} ${side}">${body}</svg>`;
  const png = new Resvg(svg, { fitTo: { mode: 'width', value: EMOJI_PIXELS } }).render().asPng();
  const image = `<image width="${side}" height="${side}" xlink:href="data:image/png;base64,${png.toString('base64')}"/>`;
  drawnEmojis.set(name, image);
  return image;
}

/** A Fluent emoji by its name, for example "teddy-bear". */
export function emoji(name: string, spot: Spot): string {
  return place(emojiBitmap(name), 32, spot);
}

/** A Phosphor line icon in one colour, for example "trash-fill". */
export function symbol(name: string, colour: string, spot: Spot): string {
  const { body, side } = drawing('ph', name);
  return place(body.replaceAll('currentColor', colour), side, spot);
}

/** Where one to five things stand in a square of side 1 around its centre; the last one stands in front. */
const GROUPINGS: [x: number, y: number, size: number][][] = [
  [[0, 0, 0.86]],
  [
    [-0.2, -0.06, 0.66],
    [0.26, 0.16, 0.5],
  ],
  [
    [0, -0.14, 0.62],
    [-0.29, 0.18, 0.46],
    [0.29, 0.18, 0.46],
  ],
  [
    [-0.24, -0.16, 0.5],
    [0.24, -0.16, 0.5],
    [-0.24, 0.24, 0.46],
    [0.24, 0.24, 0.46],
  ],
  [
    [0, -0.22, 0.48],
    [-0.32, -0.08, 0.42],
    [0.32, -0.08, 0.42],
    [-0.18, 0.26, 0.42],
    [0.18, 0.26, 0.42],
  ],
];

/** Several emojis as one group. */
export function group(names: string[], { x, y, size }: Spot): string {
  const grouping = GROUPINGS[names.length - 1];
  if (!grouping) throw new Error(`No grouping for ${names.length} drawings`);
  return names
    .map((name, i) => {
      const [dx, dy, share] = grouping[i]!;
      return emoji(name, { x: x + dx * size, y: y + dy * size, size: share * size });
    })
    .join('');
}

/** Soft shadow that something stands on. */
export function shadow(x: number, y: number, width: number, opacity = 0.16): string {
  return `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${width / 11}" fill="${INK}" opacity="${opacity}"/>`;
}

export function rect(x: number, y: number, width: number, height: number, fill: string, radius = 0): string {
  return `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
}

export function circle(x: number, y: number, radius: number, fill: string, opacity = 1): string {
  return `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" opacity="${opacity}"/>`;
}

/** A ground that runs from one colour to another, over the whole picture or a rounded part of it. */
export function ground(from: string, to: string, width: number, height: number, x = 0, y = 0, radius = 0): string {
  const id = `ground-${x}-${y}-${from}-${to}`.replace(/[^\w-]/g, '');
  return `<defs><linearGradient id="${id}" x1="0" y1="0" x2="0.5" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>${rect(x, y, width, height, `url(#${id})`, radius)}`;
}

/** A wavy line from left to right: the thread that runs through the app's artwork. */
export function thread(
  y: number,
  width: number,
  wave: number,
  colour: string,
  thickness: number,
  shift = 0,
  opacity = 1,
): string {
  const step = width / 4;
  let line = `M${shift - step} ${y}`;
  for (let i = 0; i < 7; i++) line += ` q${step / 2} ${i % 2 ? wave : -wave} ${step} 0`;
  return `<path d="${line}" fill="none" stroke="${colour}" stroke-width="${thickness}" stroke-linecap="round" opacity="${opacity}"/>`;
}

const CONFETTI = ['#FFD45E', '#97C940', '#F58CA0', '#7B54CC', '#26BFB1', '#F5A623'];

/** Paper snippets, always the same for the same number. */
export function confetti(width: number, height: number, count: number, size: number): string {
  return Array.from({ length: count }, (_, i) => {
    const x = ((i * 0.618034) % 1) * width;
    const y = ((i * 0.754878 + 0.1) % 1) * height;
    const colour = CONFETTI[i % CONFETTI.length]!;
    return i % 3
      ? `<rect x="${x}" y="${y}" width="${size}" height="${size * 0.45}" rx="${size * 0.15}" fill="${colour}" transform="rotate(${i * 47} ${x} ${y})"/>`
      : circle(x, y, size * 0.36, colour);
  }).join('');
}

export interface Lettering {
  x: number;
  y: number;
  size: number;
  fill?: string;
  font?: 'Fredoka SemiBold' | 'Open Sans SemiBold';
  anchor?: 'start' | 'middle' | 'end';
}

/** Text of one or more lines; `y` is the first line's baseline. */
export function text(content: string, lettering: Lettering): string {
  const { x, y, size, fill = '#FFFFFF', font = 'Fredoka SemiBold', anchor = 'middle' } = lettering;
  return content
    .replace(/&/g, '&amp;')
    .replace(/</g, '&lt;')
    .split('\n')
    .map(
      (line, i) =>
        `<text x="${x}" y="${y + i * size * 1.2}" font-family="${font}" font-size="${size}" fill="${fill}" text-anchor="${anchor}">${line}</text>`,
    )
    .join('');
}
