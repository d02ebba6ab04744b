import type { Game } from '../game';

// biome-ignore format: a stage reads best as a line of facts and a line for each language
export const lyingAndRolling: Game[] = [
  {
    motif: 'baby teddy-bear',
    places: ['home', 'outside', 'social'],
    groups: ['headControl', 'propioception'],
    objective: { en: 'Strengthens the neck, shoulders and back, the base for rolling and crawling.', es: 'Fortalece el cuello, los hombros y la espalda, la base para darse la vuelta y gatear.' },
    materials: { en: 'A blanket on the floor and a small toy', es: 'Una manta en el piso y un juguete pequeño de tela' },
    stages: [
      { id: 28, month: 0, milestones: [101, 102],
        en: ['Tummy Time on Your Chest', 'Lean back in a chair, fully awake, and lay your baby tummy down on your chest. Talk until the head lifts toward your face. One or two minutes are plenty at this age.'],
        es: ['Boca Abajo Sobre tu Pecho', 'Recuéstate en un sillón, sin sueño, y pon a tu bebé boca abajo sobre tu pecho. Háblale hasta que levante la cabeza hacia tu cara. A esta edad bastan uno o dos minutos.'] },
      { id: 24, month: 1, milestones: [101, 102],
        en: ['Tummy Time Face to Face', 'When your baby is awake and calm, lay them tummy down on a blanket and lie down opposite. Move your face slowly from side to side. Turn your baby over at the first sign of tiredness.'],
        es: ['Boca Abajo Frente a Frente', 'Cuando tu bebé esté despierto y tranquilo, ponlo boca abajo en una manta y acuéstate enfrente. Mueve tu cara despacio de un lado a otro. Dale la vuelta a la primera señal de cansancio.'] },
      { id: 49, month: 2, milestones: [102, 104],
        en: ['Tummy Time Over a Towel', "Roll up a towel and lay it under your baby's chest, with the arms in front of it. Hold a toy a hand's width away. Stay beside your baby all the time and take the towel away when the game ends."],
        es: ['Boca Abajo Sobre una Toalla', 'Enrolla una toalla y ponla bajo el pecho de tu bebé, con los brazos por delante. Muéstrale un juguete a un palmo de distancia. Quédate a su lado todo el tiempo y quita la toalla al terminar.'] },
      { id: 75, month: 3, milestones: [104, 105], motif: 'baby mirror',
        en: ['Tummy Time at the Mirror', 'Stand an unbreakable mirror on the floor in front of your baby. Tap on it so that the head comes up and the forearms push. If the arms slide away, bring the elbows under the shoulders.'],
        es: ['Boca Abajo Frente al Espejo', 'Coloca en el piso un espejo irrompible frente a tu bebé. Dale golpecitos para que levante la cabeza y empuje con los antebrazos. Si se le abren los brazos, acomoda los codos debajo de los hombros.'] },
      { id: 101, month: 4, milestones: [105, 106],
        en: ['Reach From the Tummy', 'Put two toys in front of your baby, one a little to the left and one to the right. To reach, the weight has to move onto one arm. Let your baby get the toy before it becomes frustrating.'],
        es: ['Alcanzar Boca Abajo', 'Pon dos juguetes frente a tu bebé, uno un poco a la izquierda y otro a la derecha. Para alcanzarlos tiene que apoyarse en un solo brazo. Deja que lo logre antes de que se frustre.'] },
      { id: 124, month: 5, milestones: [106, 110], motif: 'baby airplane',
        en: ['Tummy Time Airplane', 'Lie on your back and lay your baby tummy down along your shins, holding the chest firmly. Lift your legs a little and sway. Keep it slow and low, and wait an hour after a feeding.'],
        es: ['Avioncito Boca Abajo', 'Acuéstate boca arriba y pon a tu bebé boca abajo sobre tus espinillas, sujetándole bien el pecho. Levanta un poco las piernas y mécelo. Hazlo bajito y despacio, y espera una hora después de comer.'] },
    ],
  },
];
