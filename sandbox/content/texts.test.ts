/*
 * Checks the wording and pictures of the content across many modules at once. All HTML is first
 * gathered into pairs of a place and a text, which the test for well-formed markup and the test
 * for repeats share. The pairs exist so that a failure can say where the faulty text stands.
 * Pictures are checked separately against the names in the icon set.
 */
import { icons } from '@iconify-json/fluent-emoji';
import { articles } from './articles';
import { groupChat, privateChat } from './chats';
import { classes } from './classes';
import { feedVideos } from './feedVideos';
import { instructors } from './instructors';
import { products } from './products';
import { reviews } from './reviews';
import { tips } from './tips';
import { topicPages } from './topics';

const twice = <T>(values: T[]) => values.filter((value, at) => values.indexOf(value) !== at);

const CLASS_TEXTS = ['summary', 'description', 'experience', 'materials', 'agreement'] as const;

/**
 * Class fields that are absent count as empty text, which has no fault. A new field with HTML has
 * to be added to this list or to CLASS_TEXTS, or no test here will read it.
 */
const html: [where: string, text: string][] = [
  ...articles.map((it): [string, string] => [`article ${it.id}`, it.html]),
  ...classes.flatMap((it) => [
    ...CLASS_TEXTS.map((field): [string, string] => [`class ${it.id}, ${field}`, it[field] ?? '']),
    ...it.lessons.map(({ title, description }): [string, string] => [`class ${it.id}, ${title}`, description]),
  ]),
  ...instructors.flatMap(({ id, bio }) => Object.values(bio).map((text): [string, string] => [`bio ${id}`, text])),
  ...topicPages.flatMap((it) => Object.values(it.description).map((text): [string, string] => ['topic page', text])),
];

/** The first tag that does not fit, or text that stands outside all elements. */
function faultIn(text: string): string | undefined {
  // Names of the elements still open, innermost last. For '<p>a<b>c</p>' it holds p and b when
  // '</p>' arrives; pop gives b, which is not p, so '</p>' is the fault.
  const open: string[] = [];
  // Splits the text into whole tags, runs of text and stray angle brackets. Text and stray
  // brackets have no name, hence the default. Elements such as br, which never close, would be
  // pushed and reported as left open.
  for (const [part, closing, name = ''] of text.matchAll(/<(\/?)(\w+)[^<>]*>|[^<>]+|[<>]/g)) {
    if (!part.startsWith('<')) {
      // White space between elements is allowed, other text there is not. A lone '>' is a fault
      // even inside an element; a lone '<' is caught by the missing name below.
      if (part === '>' || (open.length === 0 && part.trim())) return part;
    } else if (!name) return part;
    else if (!closing) open.push(name);
    else if (open.pop() !== name) return part;
  }
  // Something left on the stack was never closed: '<ul><li>a</li>' gives 'ul'. An empty stack
  // gives undefined, which means no fault.
  return open.pop();
}

it('are well-formed HTML', () => {
  expect(html.map(([where, text]) => [where, faultIn(text)]).filter(([, fault]) => fault !== undefined)).toEqual([]);
});

it('are never said twice', () => {
  // Compares whole paragraphs, list items, headings and cells, so a sentence repeated inside a
  // longer paragraph is not found. Pieces of up to 50 characters may repeat, which leaves room for
  // short phrases.
  const long = [
    ...html.flatMap(([, text]) => text.split(/<\/?(?:p|li|h3|td)>/)),
    ...tips.map(({ text }) => text),
    ...reviews.map(({ text }) => text),
    ...[...groupChat.flat(), ...privateChat].map(({ message }) => message),
  ].filter((text) => text.length > 50);
  expect(twice(long)).toEqual([]);
});

it('have pictures that can be drawn', () => {
  const records = [
    ...[articles, tips, feedVideos, products, classes].flat(),
    ...instructors.filter(({ picture }) => picture !== false),
  ];
  // A missing motif becomes an empty name, which is not in the icon set, so the record is
  // reported. Two spaces in a row have the same effect.
  const faulty = records.filter(({ motif = '' }) => motif.split(' ').some((name) => !icons.icons[name]));
  expect(faulty.map(({ id, motif }) => [id, motif])).toEqual([]);
});
