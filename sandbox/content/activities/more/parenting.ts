import type { Game } from '../game';

// biome-ignore format: a stage reads best as a line of facts and a line for each language
export const parenting: Game[] = [
  {
    motif: 'two-hearts house',
    places: ['home', 'social'],
    groups: [],
    objective: { en: 'Strengthens the adults who carry the family.', es: 'Fortalece a los adultos que sostienen a la familia.' },
    materials: { en: 'Ten quiet minutes', es: 'Diez minutos tranquilos' },
    stages: [
      { id: 2217, month: 31, motif: 'hot-beverage two-hearts',
        en: ['Ten Minutes Only for You', 'Agree with someone who watches your child for ten minutes each day. Sit down, breathe, drink something warm. Tell your child that you will be back, and be back.'],
        es: ['Diez Minutos Solo Para Ti', 'Acuerda con alguien que cuide a tu hijo diez minutos al día. Siéntate, respira, toma algo tibio. Dile a tu hijo que regresas, y regresa.'] },
      { id: 2227, month: 31, motif: 'thumbs-up speech-balloon', public: false,
        en: ['Say Yes Once More', 'Count your "no" for one morning. Which of them could be a "yes, after lunch"? Keep the important ones and say them calmly.'],
        es: ['Di que Sí Una Vez Más', 'Cuenta tus "no" durante una mañana. ¿Cuáles podrían ser "sí, después de comer"? Conserva los importantes y dilos con calma.'] },
    ],
  },
];
