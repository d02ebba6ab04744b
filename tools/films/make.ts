import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { ROOT } from '../drawingSets';
import { emoji, rect, text } from '../pictures/art';
import { render } from '../pictures/output';
import { arrange } from '../pictures/scenes';
import { type Clip, type Film, films } from './films';
import { music } from './music';

/**
 * Makes the sample films with ffmpeg: things that hop on a coloured ground, to the tune of a music box.
 * `npm run make:films` makes them all, `npm run make:films samples` those whose path holds the word.
 */

const WIDTH = 640;
const HEIGHT = 360;
const CAPTION_HEIGHT = 56;

interface Layer {
  png: Buffer;
  seconds: number;
  /** Where ffmpeg lays it over the ground, in terms of the time t; the ground itself has no place. */
  place?: string;
}

/** The ground and each thing as pictures of their own. */
function layersOf({ caption, seconds, ...clip }: Clip, index: number): Layer[] {
  const height = caption ? HEIGHT - CAPTION_HEIGHT : HEIGHT;
  const { behind, things } = arrange({ ...clip, variant: index, width: WIDTH, height });
  const line = caption
    ? [rect(0, height, WIDTH, CAPTION_HEIGHT, '#0493CC'), text(caption, { x: WIDTH / 2, y: height + 37, size: 27 })]
    : [];
  return [
    { png: render({ width: WIDTH, height: HEIGHT, layers: [...behind, ...line] }), seconds },
    ...things.map(({ name, x, y, size }, i) => {
      const side = Math.round(size);
      const hop = `${Math.round(size * 0.11)}*abs(sin(PI*(t/0.9+${i * 0.37})))`;
      return {
        png: render({ width: side, height: side, layers: [emoji(name, { x: side / 2, y: side / 2, size: side })] }),
        seconds,
        place: `x=${Math.round(x - side / 2)}:y='${Math.round(y - side / 2)}-${hop}'`,
      };
    }),
  ];
}

function makeFilm({ file, clips }: Film, shift: number): void {
  const workplace = mkdtempSync(path.join(tmpdir(), 'film-'));
  const seconds = clips.reduce((sum, clip) => sum + clip.seconds, 0);
  const inputs: string[] = [];
  const steps: string[] = [];
  let input = 0;
  clips.forEach((clip, index) => {
    let below = '';
    for (const { png, seconds: length, place } of layersOf(clip, index)) {
      const picture = path.join(workplace, `${input}.png`);
      writeFileSync(picture, png);
      inputs.push('-loop', '1', '-framerate', '25', '-t', String(length), '-i', picture);
      if (place) steps.push(`[${below}][${input}]overlay=${place}:format=rgb[o${input}]`);
      below = place ? `o${input}` : String(input);
      input += 1;
    }
    steps.push(`[${below}]setsar=1,format=yuv420p[clip${index}]`);
  });
  steps.push(`${clips.map((_, index) => `[clip${index}]`).join('')}concat=n=${clips.length}[film]`);

  const tune = path.join(workplace, 'tune.wav');
  writeFileSync(tune, music(seconds, shift));
  const target = path.join(ROOT, file);
  mkdirSync(path.dirname(target), { recursive: true });
  execFileSync('ffmpeg', [
    ...['-v', 'error', '-y', ...inputs, '-i', tune],
    ...['-filter_complex', steps.join(';'), '-map', '[film]', '-map', `${input}:a`],
    ...['-c:v', 'libx264', '-preset', 'slow', '-crf', '30', '-tune', 'animation', '-g', '50'],
    ...['-c:a', 'aac', '-b:a', '40k', '-t', String(seconds), '-movflags', '+faststart', '-threads', '3', target],
  ]);
  rmSync(workplace, { recursive: true });
}

const [wanted = ''] = process.argv.slice(2);
const chosen = films.filter(({ file }) => file.includes(wanted));
chosen.forEach(makeFilm);
if (!wanted) writeFileSync(path.join(ROOT, 'sandbox/content/media/videos/lesson-12.wav'), music(12, 0, 8_000));
console.log(`${chosen.length} films`);
