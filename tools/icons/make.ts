import { writeFileSync } from 'node:fs';
import path from 'node:path';
import svg2ttf from 'svg2ttf';
import svgpath from 'svgpath';
import { type GlyphName, ICON_GLYPHS } from '../../app/config/glyphs';
import { drawing, ROOT } from '../drawingSets';
import { DRAWINGS, type GlyphSource } from './drawings';

/** Draws the icon font "icomoon": `npm run make:icons`. */

const EM = 1024;
const ASCENT = 960;

/** The drawing's outline, fitted into the glyph's width; fonts count upwards from the baseline. */
function outline(from: GlyphSource, width: number): string {
  const [set, name] = from.split(':') as ['ph' | 'mdi', string];
  const { body, side } = drawing(set, name);
  const scale = width / side;
  const paths = [...body.matchAll(/ d="([^"]+)"/g)].map((match) => match[1]);
  return svgpath(paths.join(' '))
    .scale(scale, -scale)
    .translate(0, ASCENT - (EM - width) / 2)
    .round(1)
    .toString();
}

function glyph(name: string, code: number, from: GlyphSource, width: number): string {
  return `<glyph glyph-name="${name}" unicode="&#${code};" horiz-adv-x="${width}" d="${outline(from, width)}"/>`;
}

const glyphs = (Object.keys(ICON_GLYPHS) as GlyphName[]).flatMap((name) => {
  const { from, width = EM, layers = [] } = DRAWINGS[name];
  return [
    glyph(name, ICON_GLYPHS[name], from, width),
    ...layers.map((layer, i) => glyph(`${name}-${i + 1}`, layer.code, layer.from, width)),
  ];
});

const svgFont = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="icomoon" horiz-adv-x="${EM}">
<font-face font-family="icomoon" units-per-em="${EM}" ascent="${ASCENT}" descent="${ASCENT - EM}"/>
<missing-glyph horiz-adv-x="${EM}"/>
${glyphs.join('\n')}
</font></defs></svg>`;

// A fixed time stamp keeps the file the same when nothing has changed.
writeFileSync(path.join(ROOT, 'src/assets/fonts/icomoon.ttf'), Buffer.from(svg2ttf(svgFont, { ts: 0 }).buffer));
console.log(`icomoon.ttf: ${glyphs.length} glyphs`);
