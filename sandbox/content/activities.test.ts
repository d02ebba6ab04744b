import { icons } from '@iconify-json/fluent-emoji';
import { activities } from './activities';
import { milestones } from './milestones';
import { type ActivityContent, MILESTONE_GROUPS, type Place } from './types';

const PLACES: Place[] = ['home', 'table', 'outside', 'car', 'mealtime', 'social'];
const MONTHS = Array.from({ length: 41 }, (_, month) => month);

const span = (first: number, last: number, without: number[] = []) =>
  Array.from({ length: last - first + 1 }, (_, at) => first + at).filter((id) => !without.includes(id));

const WITH_PICTURE = [
  ...span(1, 400, [20, 43, 53, 61, 72, 76, 97, 126, 183, 208, 229, 282, 290, 299, 314, 334, 336, 346, 366, 367]),
  ...span(1001, 1332, [1106, 1151]),
  ...span(2001, 2251, [2038]),
];

/** Other parts of the app name these activities. */
const NAMED = [
  [91, 'Head Lift - IV', 'Levantar la Cabeza  - IV'],
  [69, 'Rolling - II', 'Dar la Vuelta - II'],
  [195, 'Object Permanence - IV', 'Permanencia del Objeto - IV'],
  [347, 'Fishing in the Bathtub', 'Pescar en la Bañera'],
  [1072, 'Open & Close Clothespins', 'Abrir & Cerrar Pinzas de Ropa'],
  [1157, 'Hitting a Target', 'Tiro al Blanco'],
  [1203, 'Walking Sideways', 'Caminar de Lado'],
  [1283, 'Jumping Like the Animals', 'Saltando Como los Animales'],
  [2055, 'My New Wig', 'Mi Nueva Peluca'],
  [2016, 'Laser Labyrinth', 'Laberinto Láser'],
  [2239, 'Playing with Shadows - II', 'Jugando con las Sombras - II'],
  [2086, 'Cut Paper', 'Cortando Papel'],
] as const;

const among = (months: number[], category?: number) =>
  activities.filter((it) => months.includes(it.month) && (category === undefined || it.category === category));
const twice = <T>(values: T[]) => values.filter((value, at) => values.indexOf(value) !== at);
const texts = ({ title, objective, description, materials }: ActivityContent) =>
  [title, objective, description, materials].flatMap(({ en, es }) => [en, es]);

describe('activities', () => {
  it('are those with a picture, and one without', () => {
    expect(activities.map(({ id }) => id).sort((a, b) => a - b)).toEqual([...WITH_PICTURE, 20].sort((a, b) => a - b));
  });

  it('offer three or more of each category for every month', () => {
    const scarce = MONTHS.flatMap((month) => span(1, 7).filter((category) => among([month], category).length < 3));
    expect(scarce).toEqual([]);
    expect(span(1, 7).map((category) => among([13, 14], category).length)).toEqual([8, 8, 8, 12, 10, 10, 10]);
  });

  it('have the other categories, hidden ones and a title twice in month 31', () => {
    expect(activities.filter(({ category }) => category > 7).every(({ month }) => month === 31)).toBe(true);
    expect(span(8, 10).filter((category) => among([31], category).length === 0)).toEqual([]);
    expect(activities.filter((it) => it.public === false).map(({ month }) => month)).toEqual([31, 31]);
    const repeated = twice(among([31]).map(({ title }) => title.en));
    expect(repeated).toHaveLength(1);
    expect(twice(activities.map(({ title }) => title.en))).toEqual(repeated);
    expect(twice(activities.map(({ title }) => title.es))).toHaveLength(1);
  });

  it('suit every place in every two months', () => {
    const missing = MONTHS.slice(1).flatMap((month) =>
      PLACES.filter((place) => !among([month - 1, month]).some(({ places }) => places.includes(place))),
    );
    expect(missing).toEqual([]);
  });

  it('fill every milestone group in two categories', () => {
    const inGroup = (group: string, category: number) =>
      among(MONTHS, category).filter(({ groups }) => groups.includes(group));
    const thin = MILESTONE_GROUPS.map((key) => key.replace(/^milestones?_/, '')).filter(
      (group) => span(1, 7).filter((category) => inGroup(group, category).length >= 3).length < 2,
    );
    expect(thin).toEqual([]);
  });

  it.each(NAMED)('keep the title of %i', (id, en, es) => {
    expect(activities.find((it) => it.id === id)?.title).toEqual({ en, es });
  });

  it('have complete texts, pictures that can be drawn, and milestones that exist', () => {
    const known = new Set(milestones.map(({ id }) => id));
    const faulty = activities.filter(
      (it) =>
        texts(it).some((text) => !text.trim()) ||
        it.motif.split(' ').some((name) => !icons.icons[name]) ||
        it.milestones.length > 2 ||
        it.milestones.some((id) => !known.has(id)),
    );
    expect(faulty.map(({ id }) => id)).toEqual([]);
  });
});

describe('milestones', () => {
  const amount = (month: number, category: number) =>
    milestones.filter((it) => it.category === category && it.months.includes(month)).length;

  it('stand in every month and category, three in some months', () => {
    const full = [4, 5, 6, 13, 14, 25, 26, 27];
    const wrong = span(0, 36).flatMap((month) =>
      span(1, 7).filter((category) =>
        full.includes(month) ? amount(month, category) !== 3 : ![1, 2].includes(amount(month, category)),
      ),
    );
    expect(wrong).toEqual([]);
    expect(span(0, 36).filter((month) => amount(month, 8) > 0)).toEqual([5, 14]);
  });

  it('have an id and a bold part each', () => {
    expect(twice(milestones.map(({ id }) => id))).toEqual([]);
    const plain = milestones.filter(({ title }) => [title.en, title.es].some((text) => !/\[b\].+\[\/b\]/.test(text)));
    expect(plain).toEqual([]);
  });

  it('lead to activities in about half of the cases', () => {
    const linked = new Set(activities.flatMap((it) => it.milestones));
    expect(linked.size / milestones.length).toBeGreaterThan(0.4);
    expect(linked.size / milestones.length).toBeLessThan(0.6);
  });
});
