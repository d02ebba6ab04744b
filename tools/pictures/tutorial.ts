import { ground, group, rect, text, thread } from './art';
import type { Picture } from './output';
import { zuvi } from './zuvi';

/** The pages of the app tutorial: a phone that shows what a part of the app is for. */

interface Lesson {
  title: string;
  line: string;
  rows: { emojis: string[]; name: string; colour: string }[];
}

const TUTORIAL: Record<'en' | 'es', Lesson[]> = {
  en: [
    {
      title: 'Play a little every day',
      line: 'Today brings five short activities\nthat fit your child\u2019s age.',
      rows: [
        { emojis: ['soccer-ball'], name: 'Gross Motor', colour: '#97C940' },
        { emojis: ['crayon'], name: 'Fine Motor', colour: '#26BFB1' },
        { emojis: ['puzzle-piece'], name: 'Cognitive', colour: '#7B54CC' },
        { emojis: ['bubbles'], name: 'Sensory', colour: '#F5A623' },
      ],
    },
    {
      title: 'See how your child grows',
      line: 'Tick what your child can do and\nnote weight and height.',
      rows: [
        { emojis: ['check-mark-button'], name: 'Lifts the head', colour: '#97C940' },
        { emojis: ['check-mark-button'], name: 'Rolls over', colour: '#97C940' },
        { emojis: ['check-mark-button'], name: 'Sits alone', colour: '#97C940' },
        { emojis: ['straight-ruler'], name: 'Growth', colour: '#0493CC' },
      ],
    },
    {
      title: 'You are not alone',
      line: 'Learn from experts and ask Zuvi,\nday or night.',
      rows: [
        { emojis: ['video-camera'], name: 'Live classes', colour: '#E36275' },
        { emojis: ['laptop'], name: 'On-Demand', colour: '#7B54CC' },
        { emojis: ['open-book'], name: 'Articles', colour: '#F5A623' },
        { emojis: [], name: 'Ask Zuvi', colour: '#26BFB1' },
      ],
    },
  ],
  es: [
    {
      title: 'Jueguen un poco cada día',
      line: 'Para hoy hay cinco actividades cortas\nsegún la edad de tu hijo.',
      rows: [
        { emojis: ['soccer-ball'], name: 'Motricidad Gruesa', colour: '#97C940' },
        { emojis: ['crayon'], name: 'Motricidad Fina', colour: '#26BFB1' },
        { emojis: ['puzzle-piece'], name: 'Cognición', colour: '#7B54CC' },
        { emojis: ['bubbles'], name: 'Sensorial', colour: '#F5A623' },
      ],
    },
    {
      title: 'Mira cómo crece',
      line: 'Marca lo que tu hijo ya sabe hacer\ny anota su peso y estatura.',
      rows: [
        { emojis: ['check-mark-button'], name: 'Levanta la cabeza', colour: '#97C940' },
        { emojis: ['check-mark-button'], name: 'Se da la vuelta', colour: '#97C940' },
        { emojis: ['check-mark-button'], name: 'Se sienta solo', colour: '#97C940' },
        { emojis: ['straight-ruler'], name: 'Crecimiento', colour: '#0493CC' },
      ],
    },
    {
      title: 'No estás solo',
      line: 'Aprende con expertos y pregúntale\na Zuvi, de día o de noche.',
      rows: [
        { emojis: ['video-camera'], name: 'Clases en vivo', colour: '#E36275' },
        { emojis: ['laptop'], name: 'Clases grabadas', colour: '#7B54CC' },
        { emojis: ['open-book'], name: 'Artículos', colour: '#F5A623' },
        { emojis: [], name: 'Pregúntale a Zuvi', colour: '#26BFB1' },
      ],
    },
  ],
};

function tutorialPage({ title, line, rows }: Lesson, file: string): Picture {
  return {
    file: `src/assets/images/tutorial/${file}`,
    width: 360,
    height: 680,
    scale: 2.5,
    layers: [
      ground('#2BB4E6', '#0484BC', 360, 680),
      thread(150, 360, 110, '#FFFFFF', 18, 0, 0.1),
      thread(560, 360, 110, '#FFFFFF', 18, -40, 0.1),
      text(title, { x: 180, y: 96, size: 25 }),
      text(line, { x: 180, y: 130, size: 15, font: 'Open Sans SemiBold' }),
      rect(52, 182, 256, 440, '#213858', 34),
      rect(60, 190, 240, 424, '#EBF2F7', 27),
      ...rows.map(({ emojis, name, colour }, i) => {
        const y = 208 + i * 98;
        return [
          rect(74, y, 212, 86, '#FFFFFF', 12),
          rect(74, y, 8, 86, colour, 4),
          emojis.length ? group(emojis, { x: 122, y: y + 43, size: 64 }) : zuvi({ x: 122, y: y + 46, size: 50 }),
          text(name, { x: 162, y: y + 49, size: name.length > 14 ? 13 : 16, fill: '#596070', anchor: 'start' }),
        ].join('');
      }),
    ],
  };
}

export const tutorialPictures: Picture[] = (['en', 'es'] as const).flatMap((lang) =>
  TUTORIAL[lang].map((lesson, i) => tutorialPage(lesson, `screen-${i + 1}-${lang}.png`)),
);
