/*
 * Pins down the facts about articles, tips, materials and products that must survive an edit of
 * the content: id ranges, counts, special records and references between them. Small helpers turn
 * records into sorted id lists, which are compared with ranges written as first and last id. Most
 * checks collect the faulty records and expect an empty list, so a failure shows what is wrong and
 * not just that something is. Adding or removing a record usually means changing the numbers here
 * as well.
 */
import { activities } from './activities';
import { articles } from './articles';
import { articleTags } from './articleTags';
import { materials } from './materials';
import { products } from './products';
import { tips } from './tips';
import type { ArticleContent, Lang } from './types';

/**
 * Both ends are included: span(826, 837) gives twelve ids, hence the + 1 in the length.
 */
const span = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, at) => first + at);
/**
 * Keeps each value that has already occurred further left, so [5, 7, 5, 5] gives [5, 5] and a list
 * without repeats gives [].
 */
const twice = <T>(values: T[]) => values.filter((value, at) => values.indexOf(value) !== at);
/**
 * The comparator is needed because a plain sort would compare numbers as text and put 10 before 9.
 * Since map makes a new array, the content itself keeps its order.
 */
const ids = (records: { id: number }[]) => records.map(({ id }) => id).sort((a, b) => a - b);
const activityIds = new Set(ids(activities));

describe('articles', () => {
  // The cast hides that find returns undefined for an unknown id. Most tests use ids known to
  // exist; the check of related articles passes arbitrary ones and therefore reads the result with
  // ?. instead.
  const article = (id: number) => articles.find((it) => it.id === id) as ArticleContent;
  // Each tag becomes a space, not nothing, or the last word of one paragraph would merge with the
  // first of the next. Without the trim, the split would count an empty word at either end.
  const words = (id: number) =>
    article(id)
      .html.replace(/<[^>]+>/g, ' ')
      .trim()
      .split(/\s+/).length;
  const idsFor = (lang: Lang, ageStart: number) =>
    ids(articles.filter((it) => it.lang === lang && it.ageStart === ageStart));

  it('stand in both languages, most of them for two age groups', () => {
    // A missing, extra or doubled id fails here, because the whole sorted list is compared: 51
    // English and 25 Spanish articles.
    expect(ids(articles)).toEqual([...span(801, 851), ...span(901, 925)]);
    expect(idsFor('en', 13)).toEqual([...span(801, 825), ...span(849, 851)]);
    expect(idsFor('en', 4)).toEqual(span(826, 837));
    // These ten starting ages have one English article each, in rising order: 0 belongs to 838, 7
    // to 839 and so on up to 34 with 847. Together with the groups for 13, 4 and -3 that makes 28
    // + 12 + 10 + 1 = 51, so no English article has another starting age.
    expect([0, 7, 10, 16, 19, 22, 25, 28, 31, 34].map((age) => idsFor('en', age))).toEqual(
      span(838, 847).map((id) => [id]),
    );
    expect(idsFor('en', -3)).toEqual([848]);
    expect([idsFor('es', 13), idsFor('es', 4)]).toEqual([span(901, 912), span(913, 925)]);
  });

  it.each<Lang>(['en', 'es'])('cover all categories in "%s"', (lang) => {
    const categories = articles.filter((it) => it.lang === lang).map(({ category }) => category);
    // The set drops repeats, so a category may have many articles but needs at least one per
    // language. A number outside 1 to 10 fails too.
    expect([...new Set(categories)].sort((a, b) => a - b)).toEqual(span(1, 10));
  });

  it('include a long one with everything that a body can hold, and a short one', () => {
    // These are exact counts, so adding or dropping a single word in the body of 801 or 802 breaks
    // the test.
    expect([words(801), words(802)]).toEqual([700, 90]);
    expect(article(801).related).toEqual([802, 803]);
    // Article 802 exists, while 999 lies outside both id ranges, so the body must keep one link
    // that finds its article and one that does not.
    for (const part of ['href="https://', '"?article_id=802"', '"?article_id=999"', '<table>', '<iframe '])
      expect(article(801).html).toContain(part);
  });

  it('keep the special cases', () => {
    // The same two activities in opposite order: toEqual compares position by position, so sorting
    // either list would fail.
    expect([article(803).activities, article(804).activities]).toEqual([
      [69, 91],
      [91, 69],
    ]);
    expect([802, 803, 801].map((id) => [article(id).views, article(id).shares])).toEqual([
      [100, 10],
      [101, 11],
      [1500, 1200],
    ]);
    // Comparing with false leaves out records where the flag is absent; a test for falsy values
    // would report those as well.
    expect(articles.filter((it) => it.public === false).map(({ id }) => id)).toEqual([850]);
    expect(articles.filter((it) => it.listed === false).map(({ id }) => id)).toEqual([851]);
  });

  it('lead only to what exists, in the same language', () => {
    const tags = new Set(ids(articleTags));
    // One comparison covers two faults: an unknown related id gives undefined, which differs from
    // the language just as a wrong language does. Records without related, activities or tags
    // pass. Links inside the HTML are not looked at, so the link to 999 in article 801 does no
    // harm here.
    const faulty = articles.filter(
      ({ lang, related = [], ...it }) =>
        related.some((id) => article(id)?.lang !== lang) ||
        it.activities?.some((id) => !activityIds.has(id)) ||
        it.tags?.some((id) => !tags.has(id)),
    );
    expect(ids(faulty)).toEqual([]);
  });
});

it('tips stand in both languages, with every kind of link', () => {
  expect(ids(tips)).toEqual([...span(201, 226), ...span(251, 275)]);
  expect(tips.filter((it) => it.listed === false).map(({ id }) => id)).toEqual([226]);
  // Depends on the order of the rows: the first eight tips must stay in place at the head of the
  // English list. The sixth has no link in its row and therefore shows the default, an empty
  // string.
  expect(tips.slice(0, 8).map(({ link }) => link)).toEqual([
    '/articles/801',
    '/activities/91',
    '/classes/31',
    '/ai_chat',
    expect.stringMatching(/^https:/),
    '',
    '/articles/999',
    '/classes/999',
  ]);
});

it('materials are two of each type for every month, one with a link', () => {
  expect(twice(ids(materials))).toEqual([]);
  // Goes through 41 months and three types, which makes 41 × 3 × 2 = 246 materials. A wrong count
  // adds the name of the type but not the month, and months beyond 40 go unnoticed.
  const wrong = span(0, 40).flatMap((month) =>
    ['Toys', 'Materials', 'Other materials'].filter(
      (type) => materials.filter((it) => it.month === month && it.type === type).length !== 2,
    ),
  );
  expect(wrong).toEqual([]);
  expect(materials.filter(({ name }) => name.en.includes('<a '))).toHaveLength(1);
});

it('products fit months and activities', () => {
  const count = (category: string) => products.filter((it) => it.category === category).length;
  expect(['Toys', 'Basics', 'Other', 'Books'].map(count)).toEqual([4, 2, 2, 2]);
  expect(products.filter((it) => it.public === false)).toHaveLength(1);
  // One product alone departs from '5,14', and its list is written with a space after the comma,
  // so readers of this field must accept both forms.
  expect(products.filter(({ months }) => months !== '5,14').map(({ months }) => months)).toEqual(['3, 4']);
  // Activities are stored as text. Number ignores spaces around the digits, so '12, 40' and
  // '12,40' both become [12, 40].
  const named = products.map(({ activities: list }) => list.split(',').map(Number));
  expect(named.filter((list) => list.includes(91))).toHaveLength(3);
  expect(named).toContainEqual([12, 40]);
  expect(named.flat().filter((id) => !activityIds.has(id))).toEqual([]);
});
