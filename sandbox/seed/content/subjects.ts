/*
 * Holds the bilingual texts from which other seed content is built: ten subjects, for the
 * categories 1 to 10. The tips module goes through the list three times, taking the first fact of
 * every subject, then the second, then the third, and numbers the results by their place. The
 * order of the subjects, and of the facts within one, is therefore part of the data: moving an
 * entry gives existing tip ids another text and category.
 */
import type { CategoryId, Texts } from '../../content/types';

/**
 * An added subject is woven into each round of facts, even if it stands last in the list. With an
 * eleventh, tip 211 would change from the second fact of category 1 to the first fact of category
 * 11, and the 25 tips of a language would cover 11 first, 11 second and 3 third facts where they
 * now cover 10, 10 and 5.
 */
export interface Subject {
  /**
   * Copied onto each tip made from this subject. Nothing here checks that a category occurs once:
   * a second subject with the same number would give that category three more facts.
   */
  category: CategoryId;
  /**
   * Tips leave the title aside and take only the category and the facts.
   */
  title: Texts;
  /**
   * Exactly three, because the tips read the places 0, 1 and 2. The tuple makes the compiler
   * refuse a subject with two or four facts; in a plain array, a missing one would turn into a tip
   * without text and a fourth would not be read. The third fact reaches the tips only for the
   * first five subjects, since 25 tips end in the middle of the third round.
   */
  facts: [Texts, Texts, Texts];
}

/**
 * English comes first, Spanish second. Both are plain strings to the compiler, so a swapped pair
 * is not noticed when building.
 */
const t = (en: string, es: string): Texts => ({ en, es });

/** What the short articles and tips are made of: one subject for each category. */
export const subjects: Subject[] = [
  {
    category: 1,
    title: t('Room to move', 'Espacio para moverse'),
    facts: [
      t(
        'Time on the floor builds strength that no seat can give.',
        'El tiempo en el suelo da una fuerza que ningún asiento puede dar.',
      ),
      t('Put a favorite toy just out of reach and wait.', 'Pon un juguete favorito casi a su alcance y espera.'),
      t(
        'Bare feet feel the ground and find their balance sooner.',
        'Los pies descalzos sienten el suelo y encuentran antes el equilibrio.',
      ),
    ],
  },
  {
    category: 2,
    title: t('Busy hands', 'Manos ocupadas'),
    facts: [
      t(
        'Spoons, lids and boxes are the best toys for small hands.',
        'Cucharas, tapas y cajas son los mejores juguetes para manos pequeñas.',
      ),
      t(
        'Offer things of different sizes, always too big to swallow.',
        'Ofrece cosas de distintos tamaños, siempre demasiado grandes para tragarlas.',
      ),
      t(
        'Let your child turn the pages, even if you skip some.',
        'Deja que tu hijo pase las páginas, aunque se salten algunas.',
      ),
    ],
  },
  {
    category: 3,
    title: t('Little researchers', 'Pequeños investigadores'),
    facts: [
      t(
        'Doing the same thing again and again is how children learn.',
        'Hacer lo mismo una y otra vez es la manera de aprender de los niños.',
      ),
      t(
        'Hide a toy under a cloth and let your child find it.',
        'Esconde un juguete bajo una tela y deja que tu hijo lo encuentre.',
      ),
      t(
        'Wait a moment before you help: many puzzles solve themselves.',
        'Espera un momento antes de ayudar: muchos problemas se resuelven solos.',
      ),
    ],
  },
  {
    category: 4,
    title: t('Talk all day long', 'Hablar todo el día'),
    facts: [
      t('Say what you are doing while you do it.', 'Di lo que haces mientras lo haces.'),
      t(
        'Pause after a question, even if your baby cannot answer yet.',
        'Haz una pausa después de preguntar, aunque tu bebé aún no responda.',
      ),
      t(
        'Reading the same book often helps words to stay.',
        'Leer a menudo el mismo libro ayuda a recordar las palabras.',
      ),
    ],
  },
  {
    category: 5,
    title: t('A world to touch', 'Un mundo para tocar'),
    facts: [
      t(
        'Water, sand and dough calm and teach at the same time.',
        'El agua, la arena y la masa calman y enseñan a la vez.',
      ),
      t(
        'Too much noise? A quiet corner helps to rest the senses.',
        '¿Demasiado ruido? Un rincón tranquilo ayuda a descansar los sentidos.',
      ),
      t('Let your child smell the spices while you cook.', 'Deja que tu hijo huela las especias mientras cocinas.'),
    ],
  },
  {
    category: 6,
    title: t('I can do it myself', 'Yo puedo solo'),
    facts: [
      t(
        'Plan five more minutes, and your child can dress without hurry.',
        'Calcula cinco minutos más y tu hijo podrá vestirse sin prisa.',
      ),
      t(
        'A low hook for the jacket makes children proud.',
        'Un gancho bajo para la chaqueta hace que los niños se sientan orgullosos.',
      ),
      t('Two choices are enough: the red cup or the blue one?', 'Bastan dos opciones: ¿el vaso rojo o el azul?'),
    ],
  },
  {
    category: 7,
    title: t('Close to you', 'Cerca de ti'),
    facts: [
      t(
        'Name the feeling first and solve the problem afterwards.',
        'Primero nombra el sentimiento y después resuelve el problema.',
      ),
      t('A short goodbye is easier than a long one.', 'Una despedida corta es más fácil que una larga.'),
      t(
        'Ten minutes of undivided attention change a whole afternoon.',
        'Diez minutos de atención completa cambian toda una tarde.',
      ),
    ],
  },
  {
    category: 8,
    title: t('Eating with joy', 'Comer con alegría'),
    facts: [
      t('You decide what is served, your child decides how much.', 'Tú decides qué se sirve; tu hijo, cuánto come.'),
      t(
        'Some children need ten tries before they like a new food.',
        'Algunos niños necesitan diez intentos hasta que les gusta un alimento nuevo.',
      ),
      t('Water is the best drink between meals.', 'El agua es la mejor bebida entre comidas.'),
    ],
  },
  {
    category: 9,
    title: t('Good enough is good', 'Con lo suficiente basta'),
    facts: [
      t(
        'Nobody is patient all day. Say sorry and go on.',
        'Nadie tiene paciencia todo el día. Pide perdón y sigue adelante.',
      ),
      t('Sleep when you can; the laundry will wait.', 'Duerme cuando puedas; la ropa puede esperar.'),
      t('Ask for help before you need it badly.', 'Pide ayuda antes de necesitarla con urgencia.'),
    ],
  },
  {
    category: 10,
    title: t('Laugh together', 'Reír juntos'),
    facts: [
      t(
        'A hat on the wrong head is the best joke at this age.',
        'Un sombrero en la cabeza equivocada es el mejor chiste a esta edad.',
      ),
      t('Dance through the kitchen while the pasta cooks.', 'Baila por la cocina mientras se hace la pasta.'),
      t(
        'Make the same funny face three times, then change it.',
        'Haz la misma cara graciosa tres veces y luego cámbiala.',
      ),
    ],
  },
];
