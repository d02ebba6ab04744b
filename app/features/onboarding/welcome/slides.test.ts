import { type AgeChoice, getCarouselValue, loginEvent, slideEvents, slidesFor } from './slides';

it.each([
  [0, 0],
  [2, 0],
  [2.1, 1],
  [5, 1],
  [5.1, 2],
  [12.3, 4],
  [26.1, 9],
  [30, 9],
  [30.1, 10],
  [36, 11],
  [36.1, 0],
  [Number.NaN, 0],
])('at %s seconds the film shows what sample %s shows', (seconds, sample) => {
  expect(getCarouselValue(seconds)).toBe(sample);
});

it.each<[number, AgeChoice, string, string]>([
  [0, '0-3 years', 'welcome', 'wl_intro4_1'],
  [1, 'prenatal', 'age', 'wl_intro4_2'],
  [3, 'prenatal', 'film', 'wl_intro4_4p'],
  [3, '3+ years', 'experts', 'wl_intro4_4b'],
  [5, '0-3 years', 'zuvi', 'wl_intro4_6a'],
])('slide %s for "%s" is "%s"', (index, age, slide, event) => {
  expect(slidesFor(age)[index]).toBe(slide);
  expect(slideEvents(index, age)).toEqual([`wl_intro_${index + 1}`, event]);
});

it.each([
  [0, 1, 'wl_intro2_login1'],
  [1, 1, 'wl_intro2_login2'],
  [3, 1, 'wl_intro2_login4a'],
  [3, 2, 'wl_intro2_login4b'],
  [4, 2, 'wl_intro2_login1'],
])('a login from slide %s under text %s is reported as %s', (index, text, event) => {
  expect(loginEvent(index, text)).toBe(event);
});
