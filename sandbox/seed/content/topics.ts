/*
 * Defines the topic tags and builds a page for two of them. A page is written down only as nested
 * lists of class ids; pageOf spreads these over the fixed age bands and adds the titles and
 * descriptions that the pages have in common.
 */
import type { Texts, TopicPageContent, TopicTagContent } from '../../content/types';

const texts = (en: string, es: string): Texts => ({ en, es });

/**
 * The pages below refer to these ids by number, 9 and 3, and the compiler does not check that such
 * a tag exists.
 */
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

/**
 * The place counts: the first band takes the first list of classes given to pageOf, and so on. A
 * band inserted in the middle shifts the classes of all later ones.
 */
const AGES: [age: string, title: Texts][] = [
  ['0-6', texts('First months: settling in', 'Primeros meses: adaptarse')],
  ['7-12', texts('Second half-year: new rhythms', 'Segundo semestre: nuevos ritmos')],
  ['13-24', texts('Second year: a will of their own', 'Segundo año: voluntad propia')],
  ['25-40', texts('Toddlers: growing independent', 'Niños pequeños: más independientes')],
];

/**
 * `classes` is nested as band, section, class id. For topic 9, the first band gets "Start here"
 * with 1 and 31 and "Go further" with 13 and 31. An empty inner list still makes a section, only
 * without classes; a band without a list gets no sections.
 */
function pageOf(topic: number, title: Texts, description: Texts, classes: number[][][]): TopicPageContent {
  return {
    topic,
    title,
    description,
    subPages: AGES.map(([age, ageTitle], at) => ({
      age,
      title: ageTitle,
      description: texts('Classes that fit this age.', 'Clases para esta edad.'),
      sections: (classes[at] ?? []).map((ids, section) => ({
        title: section === 0 ? texts('Start here', 'Empieza aquí') : texts('Go further', 'Sigue adelante'),
        description:
          section === 0
            ? texts('The basics.', 'Lo básico.')
            : texts('When you know the basics.', 'Si ya conoces lo básico.'),
        classes: ids,
      })),
    })),
  };
}

/**
 * The sources use the topic as the page's id as well, so a topic can have only one page here.
 */
export const topicPages: TopicPageContent[] = [
  pageOf(
    9,
    texts('Better nights for everybody', 'Mejores noches para todos'),
    texts('<p>How children sleep, and what helps.</p>', '<p>Cómo duermen los niños y qué ayuda.</p>'),
    [
      [
        [1, 31],
        [13, 31],
      ],
      [[13, 61], []],
      [[14, 32]],
      [[15], [16]],
    ],
  ),
  pageOf(
    3,
    texts('Big feelings', 'Grandes emociones'),
    texts('<p>Understand what your child feels.</p>', '<p>Entiende lo que siente tu hijo.</p>'),
    [
      [[2], [3]],
      [[17], [33]],
      [[18], [34]],
      [[19, 20], []],
    ],
  ),
];
