import { classesOf, findAgeIndex, listedIds, titleLines } from './agePages';

const pages = ['from birth', '0-6', '7 to 12', '13-24'].map((age) => ({ age }));

it.each([
  [0, 1],
  [6, 1],
  [7, 2],
  [24, 3],
  [25, 0], // none is made for it
  [-2, 0],
])('opens a topic for a child of %i months', (months, index) => {
  expect(findAgeIndex(months, pages)).toBe(index);
});

it.each([
  ['First months: settling in', ['First months:', 'settling in']],
  ['Toddlers', ['Toddlers:', '']],
])('puts "%s" in two lines', (title, lines) => {
  expect(titleLines(title)).toEqual(lines);
});

it('reads lists that people have typed', () => {
  expect(listedIds(' 12, 15,,x, 12 ')).toEqual([12, 15]);
  expect(listedIds('')).toEqual([]);
});

it("shows each class of a section once, with its next date, in the classes' order", () => {
  const classes = [
    { id: 5, on: 'Monday' },
    { id: 7, on: 'Tuesday' },
    { id: 5, on: 'Friday' },
    { id: 9, on: 'Sunday' },
  ];
  const section = { section_title: '', section_description: '', classes_ids: '9, 5, 400' };
  expect(classesOf(section, classes).map(({ on }) => on)).toEqual(['Monday', 'Sunday']);
});
