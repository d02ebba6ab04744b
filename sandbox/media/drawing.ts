import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';

const FONT = join(__dirname, '../../src/assets/fonts/Fredoka-SemiBold.ttf');
const WIDTH = 800;
const LEAST_HEIGHT = 420;

/** A plain picture that shows what it stands for; the heights differ, as those of real pictures do. */
export function drawPicture(kind: string, name: string): Buffer {
  const number = Number(name.replace(/\D/g, '')) || 0;
  const height = LEAST_HEIGHT + (number % 5) * 45;
  const hue = (number * 47) % 360;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${height}">
    <rect width="100%" height="100%" fill="hsl(${hue}, 60%, 84%)"/>
    <circle cx="640" cy="90" r="190" fill="hsl(${hue}, 62%, 77%)"/>
    <circle cx="120" cy="${height}" r="150" fill="hsl(${(hue + 40) % 360}, 62%, 79%)"/>
    <g font-family="Fredoka" font-weight="600" text-anchor="middle" fill="hsl(${hue}, 45%, 28%)">
      <text x="400" y="${height / 2 - 10}" font-size="64">${kind}</text>
      <text x="400" y="${height / 2 + 80}" font-size="88">${name}</text>
    </g>
  </svg>`;
  return drawn(svg);
}

/** A banner as an ad service has them. */
export function drawBanner(text: string, hue: number): Buffer {
  return drawn(`<svg xmlns="http://www.w3.org/2000/svg" width="1080" height="300">
    <rect width="100%" height="100%" fill="hsl(${hue}, 60%, 84%)"/>
    <circle cx="940" cy="60" r="220" fill="hsl(${hue}, 62%, 76%)"/>
    <text x="60" y="172" font-family="Fredoka" font-weight="600" font-size="64" fill="hsl(${hue}, 45%, 26%)">${text}</text>
  </svg>`);
}

function drawn(svg: string): Buffer {
  const font = { fontFiles: [FONT], loadSystemFonts: false, defaultFontFamily: 'Fredoka' };
  return new Resvg(svg, { font }).render().asPng();
}
