/*
 * Generates the materials for each month of age and the list of products. Materials come from a
 * small stock of things per type, through which a window of two moves as the months go by;
 * products are written out as rows and completed with the values they have in common.
 */
import type { MaterialContent, ProductContent, Texts } from '../../content/types';

const texts = (en: string, es: string): Texts => ({ en, es });

/** Two things of each type for every month; they change as the child grows. */
const THINGS: Record<MaterialContent['type'], Texts[]> = {
  Toys: [
    texts('Rattle', 'Sonajero'),
    texts('Soft ball', 'Pelota suave'),
    texts('Stacking cups', 'Vasos para apilar'),
    texts('Wooden blocks', 'Bloques de madera'),
    texts('Picture book', 'Libro de imágenes'),
    texts('Simple puzzle', 'Rompecabezas sencillo'),
  ],
  Materials: [
    texts('Blanket', 'Manta'),
    texts('Light scarf', 'Pañuelo ligero'),
    texts('Plastic bowl', 'Tazón de plástico'),
    texts('Cardboard box', 'Caja de cartón'),
    texts('Large paper', 'Papel grande'),
    texts('Washable paint', 'Pintura lavable'),
  ],
  'Other materials': [
    texts('Mirror', 'Espejo'),
    texts('Wooden spoon', 'Cuchara de madera'),
    texts('Sponge', 'Esponja'),
    texts('Clothespins', 'Pinzas de ropa'),
    texts('Empty bottles', 'Botellas vacías'),
    texts('Flashlight', 'Linterna'),
  ],
};

/**
 * Stands in for the plain name of the very first material, so that one name in the data contains a
 * link.
 */
const LINKED = texts(
  '<a href="https://example.test/toys/rattle">Rattle</a>',
  '<a href="https://example.test/toys/rattle">Sonajero</a>',
);

/**
 * Months 0 to 40, both included.
 */
const MONTHS = Array.from({ length: 41 }, (_, month) => month);

/**
 * Six ids belong to each month, two per type, so they run from 1 to 246 without gaps. The window
 * moves by one thing every four months and wraps after the sixth. For month 5, the second of
 * Materials has id 30 + 2 + 1 + 1 = 34 and is thing 1 + 1 = 2, the plastic bowl.
 */
export const materials: MaterialContent[] = MONTHS.flatMap((month) =>
  Object.entries(THINGS).flatMap(([type, things], typeAt) =>
    [0, 1].map((at) => ({
      id: month * 6 + typeAt * 2 + at + 1,
      month,
      type: type as MaterialContent['type'],
      name: month === 0 && typeAt === 0 && at === 0 ? LINKED : (things[(Math.floor(month / 4) + at) % 6] as Texts),
    })),
  ),
);

/**
 * Activities and months are lists written as text with commas, and a space may follow the comma,
 * as in "3, 4". The last element is either false or left out, which means public.
 */
type ProductRow = [en: string, es: string, category: string, activities: string, months: string, isPublic?: false];

const PRODUCTS: ProductRow[] = [
  ['Rainbow stacking cups', 'Vasos apilables arcoíris', 'Toys', '91', '5,14'],
  ['Soft sensory ball', 'Pelota sensorial suave', 'Toys', '91,69', '5,14'],
  ['First wooden puzzle', 'Primer rompecabezas de madera', 'Toys', '12,40', '5,14'],
  ['Bath fishing set', 'Juego de pesca para el baño', 'Toys', '347', '3, 4'],
  ['Play mat', 'Alfombra de juego', 'Basics', '91', '5,14'],
  ['Unbreakable mirror', 'Espejo irrompible', 'Basics', '69', '5,14'],
  ['Washable finger paint', 'Pintura de dedos lavable', 'Other', '2086', '5,14'],
  ['Toddler scissors', 'Tijeras para niños pequeños', 'Other', '2086', '5,14', false],
  ['Touch and feel book', 'Libro de texturas', 'Books', '195', '5,14'],
  ['Animal sounds book', 'Libro de sonidos de animales', 'Books', '1283', '5,14'],
];

export const products: ProductContent[] = PRODUCTS.map(([en, es, category, activities, months, isPublic], at) => ({
  id: at + 1,
  name: texts(en, es),
  description: texts(`${en}, tried by parents.`, `${es}, probado por padres.`),
  brand: 'Little Oak',
  category,
  url: `https://example.test/shop/${at + 1}`,
  activities,
  months,
  public: isPublic ?? true,
}));
