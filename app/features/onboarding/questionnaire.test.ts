import { type Chosen, isComplete, optionKey, pageAfter, surveyBody } from './questionnaire';

const none = { option_1: 0, option_2: 0, option_3: 0, option_4: 0, option_5: 0, option_6: 0, other: '' };

it.each<[string, Chosen, object, object]>([
  ['nothing', {}, {}, {}],
  [
    'a choice on both pages',
    { 1: { key: 'option_5', other: '' }, 2: { key: 'option_2', other: '' } },
    { option_5: 1 },
    { option_2: 1 },
  ],
  ['own words', { 1: { key: 'other', other: 'Sleep' } }, { other: 'Sleep' }, {}],
  ['an option that the server does not know', { 1: { key: 'option_7', other: '' } }, {}, {}],
])('sends %s', (_, chosen, first, second) => {
  expect(surveyBody('2', chosen)).toEqual({
    version: '2',
    survey: [
      { question: 1, ...none, ...first },
      { question: 2, ...none, ...second },
    ],
  });
});

it.each([
  [1, 'Classes', 5, 2],
  [1, 'Classes', 4, 3],
  [1, 'Other', 5, 3], // only an ordinary fifth option asks on
  [2, 'Classes', 5, 3],
] as const)('from page %s the option "%s" at %s leads to page %s', (page, option_text, position, next) => {
  expect(pageAfter(page, { key: optionKey({ option_text }, position, 'Other'), other: 'x' })).toBe(next);
});

it.each([
  ['no choice', undefined, false],
  ['an option', { key: 'option_1', other: '' }, true],
  ['other without words', { key: 'other', other: '' }, false],
  ['other with a blank', { key: 'other', other: ' ' }, true],
] as const)('%s: complete %s', (_, chosen, complete) => {
  expect(isComplete(chosen)).toBe(complete);
});
