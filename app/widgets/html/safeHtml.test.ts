import { clipHtml, type HtmlNode, partsOf, safeHtml, wordsOf } from './safeHtml';

/** The tree written as markup again, without the attributes that hold no address. */
const written = (nodes: HtmlNode[]): string =>
  nodes
    .map((node) => {
      if (typeof node === 'string') return node;
      const { tag, address, children } = node;
      return `<${tag}${address === undefined ? '' : ` ${address}`}>${written(children)}</${tag}>`;
    })
    .join('');

it.each([
  ['scripts', 'a<script>steal()</script>b<style>p{}</style>', 'ab'],
  ['event handlers', '<p onclick="steal()" style="x">a <b onmouseover=steal()>b</b></p>', '<p>a <b>b</b></p>'],
  ['a script inside an unknown element', '<form>a<svg onload=steal()><script>b</script></svg>c</form>', 'ac'],
  ['frames', 'a<iframe src="https://video.example/1"></iframe>b', 'ab'],
  ['pictures that are no pictures', '<img src="javascript:steal()"><img src=x onerror=steal()>a', 'a'],
  ['an unclosed element', '<b>a<i>b', '<b>a<i>b</i></b>'],
  ['character references', '&lt;script&gt; &amp; &aacute;', '<script> & á'],
])('leaves only text and formatting of %s', (_, html, expected) => {
  expect(written(safeHtml(html, 'text'))).toBe(expected);
});

it('trusts each kind of text as far as its author', () => {
  const html =
    '<table><tr><td>1</td></tr></table><a href="https://a.example">2</a><iframe src="https://a.example/3"></iframe>';
  expect(written(safeHtml(html, 'message'))).toBe('1<a https://a.example>2</a>');
  expect(written(safeHtml(html, 'text'))).toBe('<table><tr><td>1</td></tr></table><a https://a.example>2</a>');
  expect(written(safeHtml(html, 'article'))).toContain('<iframe https://a.example/3>');
  expect(written(safeHtml('<iframe src="http://a.example"></iframe>', 'article'))).toBe('');
});

it.each([
  ['Was sleep <two hours ok?', 'Was sleep <two hours ok?'],
  ['<two hours> is <b>little</b> <3', '<two hours> is <b>little</b> <3'],
  ['<a lot of> sleep, <i think', '<a lot of> sleep, <i think'],
  ['<a href="https://a.example> here, is he ok?', '<a href="https://a.example> here, is he ok?'],
  ['a<script>steal()</script>b', 'a<script>steal()</script>b'], // as words
  ['<P CLASS="x">One<br/>two</P>', '<p>One<br></br>two</p>'],
])('shows all that a parent has typed in %j', (message, expected) => {
  expect(written(safeHtml(message, 'message'))).toBe(expected);
});

const depth = (nodes: HtmlNode[]): number =>
  Math.max(0, ...nodes.map((node) => (typeof node === 'string' ? 0 : 1 + depth(node.children))));

it.each([
  ['nested elements', '<b>'.repeat(2000), '</b>'.repeat(2000), ''],
  ['elements never closed', '<b><i>'.repeat(10_000), '', ''],
  ['short elements', '<b>a</b>'.repeat(8000), '', 'a'.repeat(8000)],
  ['blanks', ' '.repeat(60_000), '', ' '.repeat(60_000)],
  ['signs', '<'.repeat(60_000), '', '<'.repeat(60_000)],
  ['half links', '<a href="'.repeat(7000), '', '<a href="'.repeat(7000)],
])('a message full of %s keeps its words and nobody waits for it', (_, before, after, words) => {
  const started = performance.now();
  for (const content of ['message', 'text'] as const) {
    const nodes = safeHtml(`Hello ${before}you${after}`, content);
    if (content === 'message') expect(wordsOf(nodes)).toBe(`Hello ${words}you`);
    expect(depth(nodes)).toBeLessThan(40);
  }
  expect(performance.now() - started).toBeLessThan(2000);
});

it('keeps the elements that the caller draws itself', () => {
  expect(written(safeHtml('<p>a</p><agree/><p>b</p>', 'text', ['agree']))).toBe('<p>a</p><agree></agree><p>b</p>');
});

it.each([
  [11, '<p>One <b>two</b></p><p>three</p>', '<p>One <b>two</b></p><p>…</p>'],
  [9, '<p>One <b>two three</b></p>', '<p>One <b>two…</b></p>'],
  [40, '<p>One <b>two three</b></p>', '<p>One <b>two three</b></p>'],
])('cuts to %d characters between two words', (length, html, expected) => {
  expect(written(clipHtml(safeHtml(html, 'text'), length))).toBe(expected);
});

it.each([
  ['words', 'One <b>two three</b> four', ['One <b>two</b>', '<b> three</b>', ' four']],
  ['one word', 'a'.repeat(20), ['a'.repeat(9), 'a'.repeat(9), 'aa']],
  ['signs of two characters', '😀'.repeat(7), ['😀'.repeat(4), '😀'.repeat(3)]],
  ['a short text', 'One', ['One']],
])('parts a text of %s and leaves nothing out', (_, html, expected) => {
  expect(partsOf(safeHtml(html, 'message'), 9).map(written)).toEqual(expected);
});
