import { emoji, ground, shadow, text, thread } from './art';
import type { Picture } from './output';

/** Tiles of the category and place carousels: they carry their names, one tile for each language. */

interface Tile {
  file: string;
  en: string;
  es: string;
  colours: [string, string];
  emoji: string;
}

const TILES: Tile[] = [
  { file: 'featured', en: 'Featured', es: 'Destacado', colours: ['#35CDBF', '#1AA396'], emoji: 'glowing-star' },
  {
    file: 'gross-motor',
    en: 'Gross Motor',
    es: 'Motricidad\nGruesa',
    colours: ['#A6D651', '#7DB02A'],
    emoji: 'soccer-ball',
  },
  {
    file: 'fine-motor',
    en: 'Fine Motor',
    es: 'Motricidad\nFina',
    colours: ['#35CDBF', '#1AA396'],
    emoji: 'pinching-hand',
  },
  { file: 'self-care', en: 'Self Care', es: 'Autonomía', colours: ['#D3D43A', '#ADAE16'], emoji: 'toothbrush' },
  { file: 'sensory', en: 'Sensory', es: 'Sensorial', colours: ['#F9B948', '#E8930C'], emoji: 'bubbles' },
  {
    file: 'social-emotional',
    en: 'Social -\nEmotional',
    es: 'Socio-\nAfectivo',
    colours: ['#2BB0E4', '#047DB0'],
    emoji: 'smiling-face-with-hearts',
  },
  { file: 'cognitive', en: 'Cognitive', es: 'Cognición', colours: ['#9370DB', '#6A45B8'], emoji: 'puzzle-piece' },
  { file: 'speech', en: 'Speech', es: 'Lenguaje', colours: ['#EE7C8D', '#D14A5F'], emoji: 'speaking-head' },
  { file: 'home', en: 'At Home', es: 'En Casa', colours: ['#2BB0E4', '#047DB0'], emoji: 'house-with-garden' },
  { file: 'table', en: 'At a Table', es: 'En la\nMesa', colours: ['#9370DB', '#6A45B8'], emoji: 'crayon' },
  { file: 'outside', en: 'Outside', es: 'Al Aire\nLibre', colours: ['#A6D651', '#7DB02A'], emoji: 'playground-slide' },
  { file: 'meal-time', en: 'Mealtime', es: 'Comidas', colours: ['#F9B948', '#E8930C'], emoji: 'bowl-with-spoon' },
  {
    file: 'social-gather',
    en: 'Social\nGatherings',
    es: 'Reuniones\nSociales',
    colours: ['#EE7C8D', '#D14A5F'],
    emoji: 'balloon',
  },
  { file: 'car', en: 'In the Car', es: 'En el\nCarro', colours: ['#35CDBF', '#1AA396'], emoji: 'automobile' },
];

/** Two short lines instead of one that would run under the drawing. */
const inLines = (name: string) => (name.includes('\n') || name.length < 10 ? name : name.replace(/ (?=\S+$)/, '\n'));

function tile(file: string, name: string, { colours, emoji: drawing }: Tile): Picture {
  const lines = inLines(name);
  return {
    file: `src/assets/images/v4/${file}.png`,
    width: 136,
    height: 80,
    scale: 3.75,
    layers: [
      ground(...colours, 136, 80),
      thread(62, 136, 26, '#FFFFFF', 7, 0, 0.16),
      shadow(107, 69, 42, 0.2),
      emoji(drawing, { x: 107, y: 42, size: 50 }),
      text(lines, { x: 10, y: lines.includes('\n') ? 37 : 46, size: 13.5, anchor: 'start' }),
    ],
  };
}

export const tilePictures: Picture[] = TILES.flatMap((entry) => [
  tile(entry.file, entry.en, entry),
  tile(`${entry.file}-es`, entry.es, entry),
]);
