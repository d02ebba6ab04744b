import { ofType } from '../cardRules';
import type { JoinedClass, TopicTagRecord } from '../records';
import { getTopicTileTitle } from '../topicTags';
import { firstTypeFound, matchingClasses } from './matchingClasses';
import { ownLists } from './ownLists';
import { bannerLevel } from './rewardAnalytics';
import { type ClassSection, cardsOf, classSection, type ExploreView, hasGaps } from './sections';

const classes = (count: number) => Array.from({ length: count }, (_, id) => ({ id, type: 'live' }) as JoinedClass);

const view = (lmsObj: object, sections: ExploreView['sections'] = {}, learn: object = {}): ExploreView => ({
  learn: { lmsObj, lastClass: {}, classesBookmarks: [], ...learn } as ExploreView['learn'],
  kid: { id: 5, name: 'Mia' } as ExploreView['kid'],
  language: 'en',
  sections,
});

const waiting = (section: ClassSection | undefined) => section && cardsOf(section).filter((card) => !card).length;

describe('a row of the explore tab', () => {
  it('shows only what the catalogue names, and a place for each class until it is loaded', () => {
    expect(classSection('upcoming', view({ upcoming: [] }))).toBeUndefined();
    const lmsObj = { upcoming: classes(3), upcoming_total: 3 };
    expect(waiting(classSection('upcoming', view(lmsObj)))).toBe(3);
    expect(waiting(classSection('upcoming', view(lmsObj, { upcoming: classes(3) })))).toBe(0);
  });

  it('goes when nothing of it can be had, which is a gap in the catalogue', () => {
    const lmsObj = { topics: [], upcoming: classes(3) };
    expect(classSection('upcoming', view(lmsObj, { upcoming: [] }))).toBeUndefined();
    expect(hasGaps(lmsObj as never, { upcoming: [] })).toBe(true);
    expect(hasGaps(lmsObj as never, {})).toBe(false);
    expect(hasGaps({ topics: [], upcoming: [] }, { upcoming: [] })).toBe(false);
  });

  it('bears a list chosen by hand that holds no classes', () => {
    const lmsObj = { custom: { title: 'For you' } };
    expect(classSection('custom', view(lmsObj))?.title).toBe('For you');
    expect(classSection('custom', view(lmsObj, { customClasses: [] }))).toBeUndefined();
  });

  it.each([
    [0, true],
    [1, false],
    [2, false],
    [3, true],
  ])('with a total of %d leads on: %s', (total, hasLink) => {
    expect(classSection('popular', view({ popular: classes(2), popular_total: total }))?.hasLink).toBe(hasLink);
  });

  it('recommends for the selected child alone', () => {
    const sections = { recommended: { 4: classes(2), 5: [] } };
    expect(classSection('recommended', view({ recommended_total: 2 }, sections))).toBeUndefined();
    const waits = classSection('recommended', view({ recommended_total: 2 }, { recommended: { 4: classes(2) } }));
    expect(waits?.title).toBe('Recommended for Mia');
    expect(waiting(waits)).toBe(2);
    expect(waiting(classSection('recommended', view({})))).toBe(1);
  });

  it('keeps the first ten of the user’s own list', () => {
    const learn = { classesBookmarks: [{ class_id: 1 }] };
    const listed = classSection('myList', view({}, { bookmarkClasses: classes(12) }, learn));
    expect(listed && cardsOf(listed)).toHaveLength(10);
    expect(listed?.total).toBe(12);
    // the only class on it is gone
    expect(classSection('myList', view({}, { bookmarkClasses: [] }, learn))).toBeUndefined();
  });

  it('shows what was viewed in this language', () => {
    const viewed = (language: string) =>
      view({}, {}, { lastClass: { 1: { id: 1, language }, 2: { id: 2, language } } });
    expect(classSection('recentlyViewed', viewed('es'))).toBeUndefined();
    expect(waiting(classSection('recentlyViewed', viewed('en')))).toBe(2);
  });
});

it('lists what the user has put on the list or opened while the tab was loading', () => {
  const [, , , , , ours] = classes(6);
  const sections = {
    upcoming: classes(4),
    customClasses: [ours!],
    bookmarkClasses: classes(2),
    recentlyViewedClasses: [],
    enrolledClasses: classes(3).map((row) => ({ ...row, classes_schedule_id: 100 + row.id })),
  };
  const viewed = (id: number, date: string, language = 'en') => ({ id, date, language });
  const learn = {
    classesBookmarks: [
      { class_id: 1, cdate: '2026-03-01' },
      { class_id: 3 },
      { class_id: 5, cdate: '2026-02-01' },
      { class_id: 99, cdate: '2026-03-02' },
    ],
    lastClass: { 0: viewed(0, '2026/03/01'), 1: viewed(1, '2026/03/02', 'es'), 2: viewed(2, '2026/03/03') },
    myClassesObj: { active: [{ classes_schedule_id: 101 }], past: [{ classes_schedule_id: 102 }] },
  } as unknown as Parameters<typeof ownLists>[1];
  const lists = ownLists(sections, learn, { child: '5', language: 'en' });
  expect(lists.bookmarkClasses?.map(({ id }) => id)).toEqual([3, 1, 5]);
  expect(lists.recentlyViewedClasses?.map(({ id }) => id)).toEqual([2, 0]);
  expect(lists.enrolledClasses?.map(({ id }) => id)).toEqual([1, 2]); // the first place has been given up
  expect(ownLists({}, learn, { child: '5', language: 'en' }).bookmarkClasses).toBeUndefined(); // still to come
});

describe('a search', () => {
  const found = [
    { id: 1, type: 'private', title: 'Better SLEEP', teacher: { first_name: 'Anna' } },
    { id: 1, type: 'private', title: 'Sleep again', teacher: null },
    { id: 2, type: 'on-demand', title: 'Niños y niñas', teacher: null },
  ] as const;

  it.each([
    ['sleep', [1]],
    ['NIÑOS', [2]],
    ['ninos', [2]],
    ['anna', []],
    ['null', [2]],
    ['2', [2]],
  ])('for %j finds %j', (text, ids) => {
    expect(matchingClasses([...found], text).map(({ id }) => id)).toEqual(ids);
  });

  it('opens on the first kind of class that was found', () => {
    expect(firstTypeFound([...found])).toBe('on-demand');
    expect(firstTypeFound([])).toBe('live');
    // kinds to come must be found, too
    expect(ofType([{ type: 'workshop' as never }], 'live')).toHaveLength(1);
  });
});

it.each([
  [0, 1],
  [4, 2],
  [5, 3],
  [null, 3],
])('with %j of 5 classes attended the banner shows its picture %d', (attended, level) => {
  expect(bannerLevel(attended, 5)).toBe(level);
});

it('breaks a topic with an ampersand after its first word', () => {
  const topic = (category_name_en: string) => ({ id: 1, category_name_en }) as TopicTagRecord;
  expect(getTopicTileTitle('en', topic('Feeding & Nutrition'))).toBe('Feeding\n& Nutrition');
  expect(getTopicTileTitle('en', topic('Child Safety'))).toBe('Child Safety');
  expect(getTopicTileTitle('es', topic('Child Safety'))).toBe('');
});
