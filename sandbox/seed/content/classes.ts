/*
 * Holds the class catalogue as compact rows and expands them into full class contents. A row
 * carries only what is particular to a class; contentOf adds the defaults for its type and
 * language, and the optional last element of the row overrides them. The class ids tie this list
 * to the seeded groups, enrolments and reviews, which name classes by number.
 */
import type { ClassContent, LessonContent } from '../../content/types';

/**
 * The last element can replace any default, even the instructor or the lessons, because contentOf
 * spreads it at the end.
 */
type Row = [id: number, title: string, topic: number, ageStart: number, ageEnd: number, more?: Partial<ClassContent>];

/**
 * Lesson counts have to agree with the starts per group in DATES of the group seed: class 1 has
 * four, class 5 three, class 6 four and class 10 two. The sizes of classes 1 and 4 agree with FULL
 * there, where 12 and 10 taken places fill a group.
 */
const live: Row[] = [
  [1, 'Gentle Sleep for the First Year', 9, 0, 12, { trailer: true, sizeMax: 12, lessons: lessons(4) }],
  [2, 'Calm Evenings with Your Baby', 3, 0, 12],
  [3, 'Understanding Your Baby’s Cry', 3, 0, 6],
  [4, 'Infant First Aid', 2, 0, 24, { sizeMax: 10 }],
  [5, 'Starting Solid Foods', 4, 4, 12, { lessons: lessons(3) }],
  [6, 'Positive Discipline', 7, 12, 40, { lessons: lessons(4) }],
  [7, 'Sing and Sign Together', 6, 3, 18],
  [8, 'Parents’ Open Hour', 5, -9, 40, { instructor: null, description: '' }],
  [9, 'Questions for the Pediatrician', 1, 0, 40, { sizeMax: 0 }],
  [10, 'Back to Work, Calmly', 5, 3, 24, { lessons: lessons(2) }],
  [11, 'Preparing Siblings', 7, -6, 40],
  [12, 'First Words', 10, 9, 24],
  [13, 'Bedtime Routines that Work', 9, 0, 12],
  [14, 'Naps without Struggle', 9, 6, 18],
  [15, 'Sleep in the Second Year', 9, 12, 24],
  [16, 'Leaving the Crib', 9, 24, 40],
  [17, 'Tantrums: What Helps', 3, 12, 30],
  [18, 'Play with <b>Emotions</b>', 3, 18, 40],
  [19, 'Sharing and Taking Turns', 3, 24, 40],
  [20, 'Saying No with Love', 7, 12, 40],
  [21, 'Ready for the Potty?', 8, 20, 40],
  [22, 'Potty Training in Small Steps', 8, 24, 40],
  [23, 'Moving and Balancing', 10, 12, 30],
  [24, 'Twins: Twice the Joy', 24, 0, 24],
  [25, 'Baby Yoga', 6, 2, 12],
  [91, 'Play Lab', 10, 6, 24, { public: false }],
  [92, 'Members’ Evening', 5, 0, 40, { public: false }],
  [93, 'Outdoor Play in Any Weather', 10, 6, 40, { instructor: 24, listed: false }],
];

/**
 * As a const, this must stand above onDemand, which calls it while the module loads. The lessons
 * function below is hoisted and can already be used by live.
 */
const film = (title: string, duration: string, more: Partial<LessonContent> = {}): LessonContent => ({
  title,
  description: `<p>${title}, step by step.</p>`,
  duration,
  ...more,
});

/**
 * These ids are also listed in ON_DEMAND of the group seed, which gives each one a single group
 * without a date. The durations matter for the seeded watch positions: class 39 was left at second
 * 49 of 50, and classes 38 and 41 at seconds 6 and 12 of the default 12.
 */
const onDemand: Row[] = [
  [31, 'Sleep Basics for Newborns', 9, 0, 6],
  [
    32,
    'Healthy Sleep Habits',
    9,
    6,
    24,
    {
      lessons: [
        film('How sleep works', '00:00:12'),
        film('The day before the night', '00:00:24'),
        film('Falling asleep', '00:00:36'),
        film('Waking up early', '00:00:50'),
      ],
    },
  ],
  [33, 'Calm through Big Feelings', 3, 12, 36],
  [34, 'Kind Limits', 3, 18, 40],
  [35, 'Bathing Your Newborn', 1, 0, 3],
  [36, 'A Safe Home', 2, 24, 40],
  [37, 'Baby Massage for Beginners', 1, 0, 12],
  [38, 'Baby Massage for Tummy Aches', 1, 0, 12],
  [39, 'Babywearing', 1, 0, 18, { lessons: [film('Wrap and carry', '00:00:50')] }],
  [
    40,
    'Homemade Toys',
    10,
    6,
    40,
    {
      lessons: [
        film('A rattle', '00:00:12', {
          attachments: [
            { url: 'plan.pdf', name: 'Plan' },
            { url: 'pattern.png', name: 'Pattern' },
          ],
        }),
        film('Sounds to listen to', '00:00:12', { medium: 'wav' }),
        film('A puppet', '00:00:12', { medium: 'vimeo' }),
        film('A surprise', '00:00:12', { medium: 'other' }),
      ],
    },
  ],
  [41, 'Tummy Time', 10, 0, 6],
  [42, 'Finger Foods', 4, 8, 18],
  [43, 'Family Meals', 4, 12, 40],
  [44, 'A Minute for Yourself', 5, -9, 40],
  [45, 'Books for the Smallest', 10, 0, 24],
  [46, 'Traveling with a Toddler', 7, 12, 40],
  [47, 'Lullabies', 6, 0, 24, { instructor: null }],
  [48, 'Bilingual from the Start', 7, 0, 40, { public: false }],
];

/**
 * The group seed lists these ids in PRIVATE, so that no place is taken; with the default size of
 * 1, a single booking fills a group.
 */
const oneToOne: Row[] = [
  [61, 'Your Personal Sleep Plan', 9, 0, 36, { agreement: '<p>The talk does not replace a visit to your doctor.</p>' }],
  [62, 'Feeding Consultation', 4, 0, 24],
  [63, 'Parenting Coaching', 7, 0, 40],
  [64, 'Potty Training Coaching', 8, 18, 40],
  [65, 'Speech Check', 10, 12, 40, { instructor: 9 }],
];

/**
 * Rows are grouped by type because contentOf is given the type and language once for a whole group
 * of rows.
 */
const spanish: [type: ClassContent['type'], rows: Row[]][] = [
  [
    'live',
    [
      [81, 'Dormir mejor el primer año', 9, 0, 12],
      [82, 'Rabietas: qué ayuda', 3, 12, 36],
      [83, 'Empezar con los sólidos', 4, 4, 12],
    ],
  ],
  [
    'on-demand',
    [
      [84, 'Masaje para bebés', 1, 0, 12],
      [85, 'Jugar con poco', 10, 6, 40],
      [86, 'Un hogar seguro', 2, 0, 40],
    ],
  ],
  [
    'private',
    [
      [87, 'Tu plan de sueño', 9, 0, 36],
      [88, 'Asesoría de lactancia', 1, 0, 24],
    ],
  ],
];

/** Who teaches what the first instructor does not */
const TAUGHT_BY_FIRST = new Set([13, 14, 15, 16, 17, 18, 19, 20, 21, 22, 23, 24, 31, 32, 33, 61, 63, 64]);
const OTHERS = 22;

/**
 * Ids outside the set are spread over instructors 2 to 23: class 1 goes to 2, which is also the
 * teacher in the seeded group chat, and class 25 to 2 + 24 % 22 = 4. Instructor 24 is reached only
 * through the override of class 93.
 */
const instructorOf = (id: number) => (TAUGHT_BY_FIRST.has(id) ? 1 : 2 + ((id - 1) % OTHERS));

/**
 * Durations alternate, beginning with the full hour: three lessons last 60, 45 and 60 minutes.
 */
function lessons(count: number): LessonContent[] {
  return Array.from({ length: count }, (_, at) => ({
    title: `Lesson ${at + 1}`,
    description: '<p>A short introduction, an exercise, and time for your questions.</p>',
    duration: at % 2 === 0 ? '01:00:00' : '00:45:00',
  }));
}

const TEXTS = {
  en: {
    summary: (title: string) => `<p>${title}: what to know and what to try at home.</p>`,
    description:
      '<p>You get to know the background, see examples from everyday life, and leave with a plan for the next days.</p><ul><li>Clear steps</li><li>Time for questions</li></ul>',
    experience: '<p>Teaches this class several times a year.</p>',
    materials: '<p>A notebook and something to drink.</p>',
  },
  es: {
    summary: (title: string) => `<p>${title}: qué saber y qué probar en casa.</p>`,
    description:
      '<p>Conoces lo esencial, ves ejemplos de la vida diaria y te llevas un plan para los próximos días.</p><ul><li>Pasos claros</li><li>Tiempo para preguntas</li></ul>',
    experience: '<p>Da esta clase varias veces al año.</p>',
    materials: '<p>Un cuaderno y algo para beber.</p>',
  },
};

/**
 * Takes type and language first and returns the function that maps a row. Class 9 shows the
 * layers: its id is divisible by 3, so materials are empty, and its size of 0 replaces the 12 of a
 * live class. An on-demand class without lessons of its own gets one film of 12 seconds named
 * after it.
 */
const contentOf =
  (type: ClassContent['type'], lang: ClassContent['lang'] = 'en') =>
  ([id, title, topic, ageStart, ageEnd, more]: Row): ClassContent => ({
    id,
    lang,
    type,
    instructor: instructorOf(id),
    topic,
    title,
    summary: TEXTS[lang].summary(title),
    description: TEXTS[lang].description,
    experience: TEXTS[lang].experience,
    materials: id % 3 === 0 ? '' : TEXTS[lang].materials,
    sizeMax: type === 'live' ? 12 : type === 'private' ? 1 : 0,
    ageStart,
    ageEnd,
    lessons: type === 'on-demand' ? [film(title, '00:00:12')] : lessons(1),
    ...more,
  });

export const classes: ClassContent[] = [
  ...live.map(contentOf('live')),
  ...onDemand.map(contentOf('on-demand')),
  ...oneToOne.map(contentOf('private')),
  ...spanish.flatMap(([type, rows]) => rows.map(contentOf(type, 'es'))),
];
