import type { Texts, TopicPageContent, TopicTagContent } from './types';

const texts = (en: string, es: string): Texts => ({ en, es });

export const topicTags: TopicTagContent[] = [
  { id: 1, name: texts('Baby Care', 'Cuidado del bebé') },
  { id: 2, name: texts('Child Safety', 'Seguridad infantil') },
  { id: 3, name: texts('Emotions & Behavior', 'Emociones y conducta') },
  { id: 4, name: texts('Feeding & Nutrition', 'Alimentación y nutrición') },
  { id: 5, name: texts('Parent Wellness', 'Bienestar de los padres') },
  { id: 6, name: texts('Mommy & Me', 'Mamá y yo') },
  { id: 7, name: texts('Parenting', 'Crianza') },
  { id: 8, name: texts('Potty Training', 'Dejar el pañal') },
  { id: 9, name: texts('Sleep', 'Sueño') },
  { id: 10, name: texts('Supporting Development', 'Apoyar el desarrollo') },
  { id: 23, name: texts('Breastfeeding', 'Lactancia') },
  { id: 24, name: texts('Twins', '') },
];

type Section = TopicPageContent['subPages'][number]['sections'][number];

const section = (title: Texts, description: Texts, classes: number[]): Section => ({ title, description, classes });

export const topicPages: TopicPageContent[] = [
  {
    topic: 9,
    title: texts('Better nights for everybody', 'Mejores noches para todos'),
    description: texts(
      '<p>Nobody sleeps through all the time, not even you. Find out what is normal at each age, what is safe, and what you can change gently.</p>',
      '<p>Nadie duerme siempre de corrido, ni tú. Descubre qué es normal a cada edad, qué es seguro y qué puedes cambiar con suavidad.</p>',
    ),
    subPages: [
      {
        age: '0-6',
        title: texts('First months: settling in', 'Primeros meses: conocerse'),
        description: texts(
          'Day and night are still the same thing. Make it safe, keep it simple, and sleep when somebody else is awake.',
          'El día y la noche todavía son lo mismo. Que sea seguro, que sea sencillo, y duerme cuando otra persona esté despierta.',
        ),
        sections: [
          section(
            texts('Start here', 'Empieza por aquí'),
            texts('A safe crib and the first good habits.', 'Una cuna segura y las primeras costumbres.'),
            [31, 1],
          ),
          section(
            texts('For the evening', 'Para la tarde'),
            texts('Three steps that tell your baby: the day is over.', 'Tres pasos que le dicen: el día se acabó.'),
            [13, 31],
          ),
        ],
      },
      {
        age: '7-12',
        title: texts('Second half-year: new rhythms', 'Segundo semestre: nuevos ritmos'),
        description: texts(
          'Your baby crawls, stands up in the crib and misses you as soon as you leave the room.',
          'Tu bebé gatea, se para en la cuna y te extraña en cuanto sales del cuarto.',
        ),
        sections: [
          section(
            texts('A plan of your own', 'Un plan a tu medida'),
            texts('Talk about your nights with an expert.', 'Habla de tus noches con una especialista.'),
            [61],
          ),
          section(
            texts('On the road', 'De viaje'),
            texts(
              'Classes about sleeping away from home will follow soon.',
              'Pronto habrá clases sobre dormir fuera de casa.',
            ),
            [],
          ),
        ],
      },
      {
        age: '13-24',
        title: texts('Second year: a will of their own', 'Segundo año: con voluntad propia'),
        description: texts(
          'From two naps to one, from "Mama!" to "Mama, water!"',
          'De dos siestas a una, y de "¡mamá!" a "¡mamá, agua!".',
        ),
        sections: [
          section(
            texts('During the day', 'De día'),
            texts('Good nights begin in the morning.', 'Las buenas noches empiezan en la mañana.'),
            [14, 32],
          ),
          section(
            texts('At night', 'De noche'),
            texts('Friendly and clear, even at three.', 'Con cariño y claridad, también a las tres.'),
            [15],
          ),
        ],
      },
      {
        age: '25-40',
        title: texts('Toddlers: growing independent', 'Dos y tres años: más independientes'),
        description: texts(
          'A real bed, big dreams and a small monster behind the curtain.',
          'Una cama de verdad, grandes sueños y un monstruo chiquito detrás de la cortina.',
        ),
        sections: [
          section(
            texts('The new bed', 'La cama nueva'),
            texts(
              'When it is time, and how your child stays in it.',
              'Cuándo es momento y cómo lograr que se quede en ella.',
            ),
            [16],
          ),
        ],
      },
    ],
  },
  {
    topic: 3,
    title: texts('Big feelings in small people', 'Grandes emociones en personas chiquitas'),
    description: texts(
      '<p>Crying, anger, jealousy, delight: your child feels everything at full strength and learns from you what to do with it.</p>',
      '<p>Llanto, enojo, celos, alegría: tu hijo siente todo con toda la fuerza, y de ti aprende qué hacer con eso.</p>',
    ),
    subPages: [
      {
        age: '0-6',
        title: texts('First months: crying is talking', 'Primeros meses: llorar es hablar'),
        description: texts(
          'You cannot spoil a baby by comforting it. Go when it calls.',
          'Consolar a un bebé no lo malcría. Si te llama, ve.',
        ),
        sections: [
          section(
            texts('Understand', 'Entender'),
            texts('What crying can tell you, and what it cannot.', 'Lo que el llanto te puede decir y lo que no.'),
            [3],
          ),
          section(
            texts('Calm down together', 'Calmarse juntos'),
            texts('For the long hour before dinner.', 'Para esa hora tan larga antes de la cena.'),
            [2],
          ),
        ],
      },
      {
        age: '7-12',
        title: texts('Second half-year: stay with me', 'Segundo semestre: quédate conmigo'),
        description: texts(
          'Strangers are suspicious, and you are the safest place in the world.',
          'Los extraños le dan desconfianza, y tú eres el lugar más seguro del mundo.',
        ),
        sections: [
          section(
            texts('Quiet evenings', 'Tardes tranquilas'),
            texts('Less light, less noise, more closeness.', 'Menos luz, menos ruido y más cercanía.'),
            [2],
          ),
          section(
            texts('Saying goodbye', 'Despedirse'),
            texts('Classes about separation will follow soon.', 'Pronto habrá clases sobre las despedidas.'),
            [],
          ),
        ],
      },
      {
        age: '13-24',
        title: texts('Second year: no!', 'Segundo año: ¡no!'),
        description: texts(
          'Large wishes, few words. Tantrums are part of it, and they pass.',
          'Deseos enormes y pocas palabras. Las rabietas son parte de esto, y se pasan.',
        ),
        sections: [
          section(
            texts('In the storm', 'En plena tormenta'),
            texts('Stay calm, or look like it.', 'Mantén la calma, o que al menos parezca.'),
            [17, 33],
          ),
        ],
      },
      {
        age: '25-40',
        title: texts('Toddlers: me, you, we', 'Dos y tres años: yo, tú, nosotros'),
        description: texts(
          'Friends become important, and so does the question of who gets the truck.',
          'Los amigos empiezan a importar, y también quién se queda con el camión.',
        ),
        sections: [
          section(
            texts('Words for feelings', 'Palabras para lo que siente'),
            texts('Whoever can say it has to throw less.', 'Quien puede decirlo no necesita aventar cosas.'),
            [18],
          ),
          section(
            texts('With others', 'Con los demás'),
            texts('Rules, turns and peace treaties.', 'Reglas, turnos y tratados de paz.'),
            [19, 34],
          ),
        ],
      },
    ],
  },
];
