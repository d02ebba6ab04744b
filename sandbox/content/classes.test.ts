/*
 * Pins down the sample content by exact ids, counts and lengths, so that a class, review or chat
 * message cannot be changed without notice when something else relies on it. Most checks go
 * through idsWhere, which reduces the classes to the ids that fit a condition, and compare the
 * result with ranges built by span. The later tests cross-check the lists: instructors and topics
 * against classes, topic pages against class ids, reviews against the classes they rate. Nothing
 * here changes the shared lists, so the tests can run in any order.
 */
import { groupChat, privateChat } from './chats';
import { classes } from './classes';
import { instructors } from './instructors';
import { reviews } from './reviews';
import { topicPages, topicTags } from './topics';
import type { ClassContent } from './types';

/**
 * Both ends are included, hence the + 1: span(81, 83) has length 3 and gives 81, 82, 83.
 */
const span = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, at) => first + at);
/**
 * The cast hides that find returns undefined for an unknown id. Reading a property of such a
 * result throws and fails the test, and the check of the topic pages tests for the missing class
 * itself.
 */
const byId = (id: number) => classes.find((it) => it.id === id) as ClassContent;
/**
 * The filter keeps the order of the classes, and toEqual compares arrays position by position. An
 * expected list therefore checks the sequence as well as the members, and it fails on an extra id
 * just as on a lacking one.
 */
const idsWhere = (fits: (it: ClassContent) => boolean) => classes.filter(fits).map(({ id }) => id);

describe('classes', () => {
  // Each row is one test, named after its type. Ids are grouped in blocks with gaps between them:
  // 31 live classes, 21 on demand, 7 private ones and a single workshop, whose id 26 follows
  // directly on the live block. A new class needs its id added to the row of its type.
  it.each([
    ['live', [...span(1, 25), 81, 82, 83, 91, 92, 93]],
    ['on-demand', [...span(31, 48), 84, 85, 86]],
    ['private', [...span(61, 65), 87, 88]],
    ['workshop', [26]],
  ])('%s', (type, expected) => {
    // Comparing the full list means that a class moved to another type fails in two rows, the one
    // it left and the one it joined.
    expect(idsWhere((it) => it.type === type)).toEqual(expected);
  });

  // Each of these classes stands for a rare state, and the lists are complete: giving a second
  // class the same state breaks the test, as does removing it from the one that has it.
  it('keep the special cases', () => {
    // The Spanish block cuts across three types: 81 to 83 are live, 84 to 86 on demand, 87 and 88
    // private.
    expect(idsWhere((it) => it.lang === 'es')).toEqual(span(81, 88));
    // Compared with false and not just tested for falsiness, because classes normally leave the
    // field out, and a class without it counts as public.
    expect(idsWhere((it) => it.public === false)).toEqual([48, 91, 92]);
    // Separate from public: class 93 is missing from the list above, so it is public and yet not
    // listed.
    expect(idsWhere((it) => it.listed === false)).toEqual([93]);
    // Null has to be written out in the class. A field left out would be undefined and would not
    // match here.
    expect(idsWhere((it) => it.instructor === null)).toEqual([8, 47]);
    // Matches an empty description as well as an absent one.
    expect(idsWhere((it) => !it.description)).toEqual([8]);
    expect(idsWhere((it) => !!it.agreement)).toEqual([61]);
    // The type has to be part of the condition, since classesIn gives on-demand classes a sizeMax
    // of 0 by default. A live class gets 12 unless its text says otherwise, so a 0 here comes from
    // the text of class 9.
    expect(idsWhere((it) => it.type === 'live' && it.sizeMax === 0)).toEqual([9]);
    // The counts stand in the order of the ids: class 5 has 3 lessons, class 10 has 2, and the
    // other four have 4 each.
    expect([1, 5, 6, 10, 32, 40].map((id) => byId(id).lessons.length)).toEqual([4, 3, 4, 2, 4, 4]);
    // The title of class 18 contains markup as literal text, which gives a case for titles that
    // must be shown as they are written.
    expect(byId(18).title).toMatch(/<b>/);
  });

  it('are found as a search expects it: sleep in all types, massage only on demand', () => {
    // Collects the types of the matching classes, each once through the Set, and sorts them so
    // that the order of the classes does not matter. The expressions carry no g flag, so test
    // starts at the beginning of each text and keeps no position between calls.
    const typesWith = (word: RegExp, text: (it: ClassContent) => string) =>
      [...new Set(classes.filter((it) => word.test(text(it))).map(({ type }) => type))].sort();
    // Looks at titles alone. The workshop is not among the expected types, so its title must stay
    // free of the word.
    expect(typesWith(/sleep/i, ({ title }) => title)).toEqual(['live', 'on-demand', 'private']);
    // Serializes the whole class, so the word counts in tags, summaries and lesson texts, too. A
    // live class that mentions massage in passing would break this, even with a different title.
    expect(typesWith(/massage/i, (it) => JSON.stringify(it))).toEqual(['on-demand']);
  });

  it('play films that exist', () => {
    // One entry per lesson, not per class: the four lessons of class 40 add four durations.
    const durations = classes
      .filter(({ type }) => type === 'on-demand')
      .flatMap(({ lessons }) => lessons.map(({ duration }) => duration));
    // A lesson on demand must use one of these four lengths, and each of them must occur at least
    // once. All parts have two digits, so sorting the strings also sorts them by length.
    expect([...new Set(durations)].sort()).toEqual(['00:00:12', '00:00:24', '00:00:36', '00:00:50']);
    // The default in the pattern applies when a lesson has no medium, as with the first lesson of
    // class 40, which therefore counts as mp4. The other three name theirs.
    expect(byId(40).lessons.map(({ medium = 'mp4' }) => medium)).toEqual(['mp4', 'wav', 'vimeo', 'other']);
  });
});

it('instructors each teach something, the first one most', () => {
  // Ids run from 1 to 24 without a gap and in order. The checks by position further down rely on
  // this: index 0 is instructor 1.
  expect(instructors.map(({ id }) => id)).toEqual(span(1, 24));
  // Makes 18 classes: twelve live, three on demand and three private.
  expect(idsWhere((it) => it.instructor === 1)).toEqual([...span(13, 24), ...span(31, 33), 61, 63, 64]);
  expect(idsWhere((it) => it.instructor === 24)).toEqual([93]);
  // Both flags count as true when they are left out, so a class drops out here only if one of them
  // is explicitly false.
  const listed = classes.filter((it) => it.public !== false && it.listed !== false);
  // Instructor 24 is the one without a visible class, because the single class 93 is unlisted.
  // Instructor 7 teaches the non-public class 91 but passes through class 40. Listing 93, or
  // hiding the last visible class of somebody else, breaks this line.
  expect(instructors.filter(({ id }) => !listed.some((it) => it.instructor === id)).map(({ id }) => id)).toEqual([24]);
  // Again a strict false, so instructors without the field do not count as lacking a picture.
  expect(instructors.filter((it) => it.picture === false).map(({ id }) => id)).toEqual([2, 3]);
  // Positions 3 and 4 hold instructors 4 and 5, with 4 and 5 completed classes: two neighboring
  // values on two neighboring people.
  expect(instructors.slice(3, 5).map(({ completedClasses }) => completedClasses)).toEqual([4, 5]);
  // Guarantees one long biography. If the list were empty, the optional access would give
  // undefined, which the matcher rejects, so the test still fails.
  expect(instructors[0]?.bio.en.length).toBeGreaterThan(200);
});

it('topics: known to all classes, with pages that lead to public ones', () => {
  // The gap from 10 to 23 is part of the data, so the id of a topic cannot be taken from its
  // position in the list.
  expect(topicTags.map(({ id }) => id)).toEqual([...span(1, 10), 23, 24]);
  const known = new Set(topicTags.map(({ id }) => id));
  // Collects classes whose topic has no tag. Comparing with an empty list shows the offending ids
  // when it fails, which a plain true or false would not.
  expect(idsWhere(({ topic }) => !known.has(topic))).toEqual([]);
  // Topic 23 has a tag and no class, and topic 24 has exactly one, so both the empty and the
  // smallest filled result are covered.
  expect([23, 24].map((topic) => idsWhere((it) => it.topic === topic).length)).toEqual([0, 1]);
  for (const { subPages } of topicPages) {
    // The order counts, and each topic page needs all four age ranges, even if a range has little
    // to show.
    expect(subPages.map(({ age }) => age)).toEqual(['0-6', '7-12', '13-24', '25-40']);
    // One list of class ids per section, gathered from all four ages of the topic page. The lists
    // stay separate here so that an empty one can still be seen.
    const sections = subPages.flatMap((page) => page.sections.map((section) => section.classes));
    // Exactly one section per topic page has no classes. This has to be counted before flat, which
    // makes empty lists disappear.
    expect(sections.filter((ids) => ids.length === 0)).toHaveLength(1);
    const ids = sections.flat();
    // indexOf finds the first place of an id, so the filter keeps its later repeats: 5, 7, 5
    // leaves the second 5. One result means that a single id occurs twice on the topic page; a
    // third occurrence would already give two.
    expect(ids.filter((id, at) => ids.indexOf(id) !== at)).toHaveLength(1);
    // The missing class is tested first, because byId may return undefined and reading public from
    // it would throw. An unlisted class would pass, since just public is looked at.
    expect(ids.filter((id) => !byId(id) || byId(id).public === false)).toEqual([]);
  }
});

// Each row holds the class id, the number of its reviews and the average as text. For class 15,
// five ratings with a sum of 21 give 4.2; for class 16, six with a sum of 12 give 2.0.
it.each([
  [1, 26, '4.6'],
  [14, 5, '4.0'],
  [15, 5, '4.2'],
  [16, 6, '2.0'],
  [17, 12, '4.5'],
])('class %i has %i reviews at %s', (id, amount, average) => {
  const ratings = reviews.filter(({ classId }) => classId === id).map(({ rating }) => rating);
  // Comes before the average, which divides by amount and is right only if that is the real number
  // of ratings.
  expect(ratings).toHaveLength(amount);
  // toFixed returns a string and keeps the zero, hence '4.0' and not 4. Rounding leaves some room:
  // with 26 ratings, sums of 119 and 120 both come out as 4.6. The type argument keeps the running
  // sum a plain number, whatever narrower type a rating has.
  expect((ratings.reduce<number>((sum, rating) => sum + rating, 0) / amount).toFixed(1)).toBe(average);
});

it('reviews include none, texts of 70 and of 71 characters', () => {
  // Depends on the order of the reviews: the first three must stay in front. Lengths 70 and 71 lie
  // on either side of a limit, and the empty text is a rating without words.
  expect(reviews.slice(0, 3).map(({ text }) => text.length)).toEqual([70, 71, 0]);
});

it('chats end with what account 1 has not read', () => {
  // The group chat is a list of 4 lists with 45 messages in total, while the private chat is one
  // flat list of 20. That is why just the former needs flat.
  expect([groupChat.length, groupChat.flat().length, privateChat.length]).toEqual([4, 45, 20]);
  // The unread messages are the last 3 of the group and the last 15 of the private chat. New
  // messages added at the end push older ones out of these windows.
  const unread = [...groupChat.flat().slice(-3), ...privateChat.slice(-15)];
  // Nobody has unread messages from themselves, so none of these 18 may come from this sender.
  // Comparing with an empty list prints the wrong message on failure.
  expect(unread.filter(({ from }) => from === 'Maria')).toEqual([]);
  // Counts over all four lists, so the single deleted message may be in any of them.
  expect(groupChat.flat().filter(({ deleted }) => deleted)).toHaveLength(1);
});
