import { getLimitedText } from './cutTexts';
import { articleReadTime, getShareType, replaceSpecialChars, testQuery } from './texts';

const words = (count: number) => Array(count).fill('word').join(' ');

it.each([
  [{ title: words(9), html: `<p>${words(90)}</p>` }, null],
  [{ title: words(10), html: `<p class="a">${words(90)}</p>` }, '1 min read'],
  [{ title: words(300) }, '2 min read'],
  [{ title: words(99), html: 'a&#32;b' }, '1 min read'], // a blank written as a reference
  [{ html: '<img src="a.png">' }, null],
])('reads article %# in %s', (article, expected) => {
  expect(articleReadTime(article)).toBe(expected);
});

it.each([
  ['tummy time', true],
  ['12-month', true],
  ['niño', false],
  ['time!', false],
  [' time', false],
  ['-time', false],
  ['', false],
])('may search for %j: %s', (query, expected) => {
  expect(testQuery(query)).toBe(expected);
});

it.each([
  ['Walks alone [12 m]', 'Walks alone'],
  ['Begins to [b]smile[/b]', 'Begins to smile'],
  ['Sits [6 m] and [b]plays[/b] [8 m]', 'Sits and plays'],
])('reads %j as %j', (title, expected) => {
  expect(replaceSpecialChars(title)).toBe(expected);
});

it.each([
  ['net.whatsapp.WhatsApp.ShareExtension', 'whatsApp'],
  ['com.example.app/.Share', 'example.app'],
  ['com.apple.UIKit.activity.Mail', 'apple.UIKit.activity.Mail'],
  ['/.Share', null],
])('names the share target %s %s', (target, expected) => {
  expect(getShareType(target)).toBe(expected);
});

it('shortens only what is longer', () => {
  expect(getLimitedText('anna@example.test', 4)).toBe('anna...');
  expect(getLimitedText('anna', 4)).toBe('anna');
});
