import type { Game } from '../game';

// biome-ignore format: a stage reads best as a line of facts and a line for each language
export const lightAndFunny: Game[] = [
  {
    motif: 'rolling-on-the-floor-laughing',
    places: ['home', 'social', 'car'],
    groups: [],
    objective: { en: 'Makes you laugh together, which does everybody good.', es: 'Los hace reír juntos, y eso les hace bien a todos.' },
    materials: { en: 'Nothing at all, or a spoon', es: 'Nada, o una cuchara' },
    stages: [
      { id: 2237, month: 31, motif: 'zany-face',
        en: ['The Silly Face Contest', 'Sit opposite each other. Whoever laughs first has to make the next face. Grandparents are surprisingly strong players.'],
        es: ['Concurso de Caras Chistosas', 'Siéntense frente a frente. Quien se ría primero hace la siguiente mueca. Los abuelos son jugadores muy fuertes.'] },
      { id: 2251, month: 31, motif: 'spoon zany-face',
        en: ['The Silly Face Contest', 'This time the spoon is your mirror: look in from both sides and copy the face you see. Which one is upside down?'],
        es: ['Concurso de Caras Chistosas', 'Esta vez la cuchara es el espejo: mírense por los dos lados e imiten la cara que ven. ¿Cuál está de cabeza?'] },
    ],
  },
];
