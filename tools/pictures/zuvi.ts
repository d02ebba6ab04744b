import { circle, symbol } from './art';

export interface Pose {
  /** Centre and width of the head. */
  x: number;
  y: number;
  size: number;
  blink?: boolean;
  /** Degrees by which the head leans. */
  lean?: number;
}

/** Zuvi, the assistant: a round teal head with a leaf of yarn and a wide smile. */
export function zuvi({ x, y, size, blink = false, lean = 0 }: Pose): string {
  const eye = (side: number) =>
    blink
      ? `<path d="M${side * 17 - 8} -3 q8 8 16 0" stroke="#213858" stroke-width="4.5" fill="none" stroke-linecap="round"/>`
      : circle(side * 17, -4, 7.5, '#213858') + circle(side * 17 + 2.5, -7, 2.6, '#FFFFFF');
  return `<g transform="translate(${x} ${y}) rotate(${lean}) scale(${size / 100})">
    <defs><radialGradient id="zuvi" cx="0.35" cy="0.25" r="0.9"><stop stop-color="#5FE0D2"/><stop offset="1" stop-color="#1FA398"/></radialGradient></defs>
    <path d="M0 -44 C-4 -58 6 -66 16 -62 C14 -52 8 -46 0 -44" fill="#97C940"/>
    <path d="M0 -42 q0 -10 10 -17" stroke="#6FA023" stroke-width="3" fill="none" stroke-linecap="round"/>
    ${circle(-47, 0, 9, '#1FA398')}${circle(47, 0, 9, '#1FA398')}
    <rect x="-48" y="-44" width="96" height="90" rx="43" fill="url(#zuvi)"/>
    <rect x="-37" y="-28" width="74" height="58" rx="28" fill="#FFFFFF"/>
    ${eye(-1)}${eye(1)}
    ${circle(-26, 9, 5, '#F9B9C4')}${circle(26, 9, 5, '#F9B9C4')}
    <path d="M-12 10 q12 13 24 0 z" fill="#D94F68"/>
  </g>`;
}

/** A speech bubble beside Zuvi, with a symbol that needs no translation. */
export function bubble(x: number, y: number, width: number, height: number, icon: string, colour = '#0493CC'): string {
  return `<g><path d="M${x + width - 16} ${y + height - 8} l26 10 l-14 -24 z" fill="#FFFFFF" stroke="${colour}" stroke-width="2"/>
    <rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" fill="#FFFFFF" stroke="${colour}" stroke-width="2"/>
    <path d="M${x + width - 15} ${y + height - 9} l22 8 l-12 -20 z" fill="#FFFFFF"/>
    ${symbol(icon, colour, { x: x + width / 2, y: y + height / 2, size: height * 0.66 })}</g>`;
}
