import { Parser } from 'htmlparser2';
import { APP_URL } from '../../config/settings';

/**
 * Makes a tree of texts that come from the server or from other parents. It contains only what is named here: no
 * scripts, event attributes, styles or forms. Of an element that is not named only the text stays.
 */
export type HtmlNode = string | HtmlElement;

export interface HtmlElement {
  tag: string;
  className?: string;
  /** Target of a link, address of a picture or frame. */
  address?: string;
  /** What a picture shows. */
  alt?: string;
  width?: number;
  height?: number;
  children: HtmlNode[];
}

/** What a text may hold: "message" formatting and links, "text" also lists, tables and pictures, "article" also frames. */
export type HtmlContent = 'message' | 'text' | 'article';

const INLINE =
  'a abbr b big cite code del em font i ins kbd label mark q s small span strike strong sub sup tt u'.split(' ');
const MESSAGE = new Set([...INLINE, 'br', 'p', 'div']);
const BLOCKS =
  'article aside blockquote center dd div dl dt figcaption figure footer h1 h2 h3 h4 h5 h6 header hr li main nav ol p pre section table tbody td tfoot th thead tr ul';
const TEXT = new Set([...MESSAGE, ...BLOCKS.split(' '), 'img']);
const ARTICLE = new Set([...TEXT, 'iframe']);
const ALLOWED: Record<HtmlContent, ReadonlySet<string>> = { message: MESSAGE, text: TEXT, article: ARTICLE };

/** Their content is not shown as text. */
const DROPPED = new Set([
  'script',
  'style',
  'head',
  'title',
  'template',
  'noscript',
  'object',
  'svg',
  'math',
  'select',
]);

/** Of deeper elements only the text stays, because drawing goes as deep as they do. */
const DEEPEST = 30;
/** No real message has more elements. Of further ones only the text stays. */
const MOST_MARKS = 400;

/** Whether what stands between "<" and ">" belongs to an element, allowed here or elsewhere. */
function isMarkup(inside: string): boolean {
  const [, name = '', rest = ''] = /^\/?([a-z][a-z\d]*)(?![a-z\d])(.*)$/is.exec(inside) ?? [];
  const isOpenQuote = /["']/.test(rest.replace(/"[^"]*"|'[^']*'/g, ''));
  return ARTICLE.has(name.toLowerCase()) && !isOpenQuote && (rest.includes('=') || /^\s*\/?$/.test(rest));
}

/** "Slept <two hours": a "<" that begins no element is text. In longer texts only one that never ends is. */
function withSigns(html: string, content: HtmlContent): string {
  if (content !== 'message') {
    const lastEnd = html.lastIndexOf('>') + 1;
    return html.slice(0, lastEnd) + html.slice(lastEnd).replaceAll('<', '&lt;');
  }
  let marks = 0;
  return html.replace(/<([a-z/!?][^<>]*)(>?)/gi, (whole, inside: string, end: string) => {
    if (end === '' || !isMarkup(inside)) return `&lt;${whole.slice(1)}`;
    marks += 1;
    return marks > MOST_MARKS ? '' : whole;
  });
}

export const isInline = (tag: string) => INLINE.includes(tag) || tag === 'br';

const isPicture = (address: string) =>
  /^https?:\/\/\S+$/i.test(address) || /^data:image\/(png|jpe?g|gif|webp);base64,/i.test(address);
const isFrame = (address: string) => /^https:\/\/\S+$/i.test(address) || address.startsWith(APP_URL);

const size = (value?: string) => (value && /^\d+(px)?$/.test(value) ? Number.parseInt(value, 10) : undefined);

function element(tag: string, attributes: Record<string, string>): HtmlElement | undefined {
  const made: HtmlElement = { tag, children: [] };
  if (attributes.class) made.className = attributes.class;
  if (tag === 'a') made.address = attributes.href?.trim();
  if (tag === 'img' || tag === 'iframe') {
    const address = attributes.src?.trim() ?? '';
    if (!(tag === 'img' ? isPicture(address) : isFrame(address))) return undefined;
    const { alt = '', width, height } = attributes;
    Object.assign(made, { address, alt, width: size(width), height: size(height) });
  }
  return made;
}

/** `custom` names further elements that the caller draws itself. */
export function safeHtml(
  html: string | null | undefined,
  content: HtmlContent,
  custom: readonly string[] = [],
): HtmlNode[] {
  if (html && !/[<&]/.test(html)) return [html];
  const root: HtmlElement = { tag: '', children: [] };
  const open: { name: string; node: HtmlElement }[] = [];
  let dropped = 0;
  const current = () => open.at(-1)?.node ?? root;

  const parser = new Parser(
    {
      onopentag(name, attributes) {
        if (dropped > 0 || DROPPED.has(name)) {
          dropped += 1;
          return;
        }
        const known = open.length < DEEPEST && (ALLOWED[content].has(name) || custom.includes(name));
        const made = known ? element(name, attributes) : undefined;
        if (made) current().children.push(made);
        open.push({ name, node: made ?? current() });
      },
      ontext(text) {
        if (dropped > 0) return;
        const { children } = current();
        const before = children.at(-1);
        if (typeof before === 'string') children[children.length - 1] = before + text;
        else children.push(text);
      },
      onclosetag() {
        if (dropped > 0) dropped -= 1;
        else open.pop();
      },
    },
    { decodeEntities: true, recognizeSelfClosing: true },
  );
  parser.end(withSigns(html ?? '', content));
  return root.children;
}

/** The beginning of a text, cut between two words. The length includes the "…". Elements around it stay complete. */
export function clipHtml(nodes: readonly HtmlNode[], maxCharacters: number): HtmlNode[] {
  if (textLength(nodes) <= maxCharacters) return [...nodes];
  let left = maxCharacters - 1;
  const clip = (list: readonly HtmlNode[]): HtmlNode[] => {
    const kept: HtmlNode[] = [];
    for (const node of list) {
      if (left < 0) break;
      if (typeof node !== 'string') kept.push({ ...node, children: clip(node.children) });
      else if (node.length <= left) {
        kept.push(node);
        left -= node.length;
      } else {
        kept.push(`${node.slice(0, left + 1).replace(/\s*\S*$/, '')}…`);
        left = -1;
      }
    }
    return kept;
  };
  return clip(nodes);
}

/** Where a text can be cut before a place: between two words, if one ends not far from it, else between two signs. */
function cutBefore(text: string, end: number): number {
  const blank = text.lastIndexOf(' ', end);
  if (blank > end / 2) return blank;
  const isWithinSign = /[\uD800-\uDBFF]/.test(text.charAt(end - 1));
  return isWithinSign && end > 1 ? end - 1 : end;
}

/** A text in parts of at most so many characters. An element that does not fit in one goes on in the next. */
export function partsOf(nodes: readonly HtmlNode[], size: number): HtmlNode[][] {
  let left = size;
  const cut = (list: readonly HtmlNode[]): [HtmlNode[], HtmlNode[]] => {
    const [part, rest]: [HtmlNode[], HtmlNode[]] = [[], []];
    for (const node of list) {
      if (left <= 0) rest.push(node);
      else if (typeof node !== 'string') {
        left -= 1;
        const [inside, beyond] = cut(node.children);
        part.push({ ...node, children: inside });
        if (beyond.length > 0) rest.push({ ...node, children: beyond });
      } else if (node.length <= left) {
        part.push(node);
        left -= node.length;
      } else {
        const end = left < size / 4 ? 0 : cutBefore(node, left); // hardly a word would fit
        part.push(node.slice(0, end));
        rest.push(node.slice(end));
        left = 0;
      }
    }
    return [part, rest];
  };
  const [first, rest] = cut(nodes);
  const parts = [first];
  for (let next = rest; next.length > 0; ) {
    left = size;
    const [part, beyond] = cut(next);
    parts.push(part);
    next = beyond;
  }
  return parts;
}

const textLength = (nodes: readonly HtmlNode[]): number => wordsOf(nodes).length;

/** The text for screen readers. */
export const wordsOf = (nodes: readonly HtmlNode[]): string =>
  nodes.map((node) => (typeof node === 'string' ? node : wordsOf(node.children))).join('');
