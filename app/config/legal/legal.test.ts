/*
 * Pins down the shape of the two finished legal texts, which are plain strings once their modules
 * load: the number of headings, the links, the closing tags and the character set, whatever the
 * wording says.
 */
import { privacyPolicy } from './privacyPolicy';
import { termsOfService } from './termsOfService';

/**
 * The expression needs the `g` flag: without it `match` returns the first hit with its groups, not
 * all hits. `match` gives null when nothing fits, which counts as 0 here.
 */
const count = (text: string, part: RegExp) => text.match(part)?.length ?? 0;

// Each row holds a label, the text, its number of sections and its number of links. The numbers
// are written by hand, so adding or removing a section means changing 17 or 8 here as well.
it.each([
  ['terms', termsOfService, 17, 1],
  ['privacy policy', privacyPolicy, 8, 0],
])('the %s keep the form that their screen draws', (_, text, sections, links) => {
  // legalDocument writes one such paragraph per section, so this counts the headings; `class` has
  // to stay the first attribute of the tag.
  expect(count(text, /<p class="green"/g)).toBe(sections);
  // The match includes the exact start of the tag, so another attribute placed before `href` would
  // make the count 0.
  expect(count(text, /<a href="privacy"/g)).toBe(links);
  // Counts anchors, web addresses with a scheme and mail addresses together. As the sum equals the
  // number of privacy links, no other link or address can be in the text. The closing `<agree/>`
  // is not counted, because the pattern wants a space after `<a`.
  expect(count(text, /<a |https?:|\S@\S/g)).toBe(links);
  // Without the `m` flag `$` stands for the end of the whole string, so nothing may follow the two
  // closing tags. The dot does not cross a line break, so the line with the date must be unbroken
  // up to `<agree/>`.
  expect(text).toMatch(/Last changed on .*<\/p><agree\/><\/div><\/div>$/);
  // biome-ignore lint/suspicious/noControlCharactersInRegex: all of ASCII
  expect(text).toMatch(/^[\x00-\x7f]*$/);
});
