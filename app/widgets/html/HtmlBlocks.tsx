import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { COLORS, FONTS } from '../../config/constants';
import { withoutEnd } from '../../core/helpers/cutTexts';
import { Line } from '../layout';
import { linkTo } from '../linkTo';
import { Text } from '../texts';
import { HtmlFrame } from './HtmlFrame';
import { HtmlPicture } from './HtmlPicture';
import { type HtmlElement, type HtmlNode, isInline } from './safeHtml';

/** What holds for a whole text. */
export interface Drawing {
  tagStyles: Record<string, TextStyle>;
  classStyles: Record<string, TextStyle>;
  custom: Record<string, ReactNode>;
  onLinkPress: (address: string) => void;
  fontScaling?: boolean;
  family: string;
  /** Paragraphs of this class are headings, too. */
  headingClass?: string;
  /** The rank of the text's highest heading, which stands right below that of the page. */
  top: number;
}

interface PartProps {
  nodes: readonly HtmlNode[];
  drawing: Drawing;
}

export const familyOf = (style: StyleProp<TextStyle>) => StyleSheet.flatten(style).fontFamily ?? '';

const TAGS: Record<string, TextStyle> = {
  em: { fontFamily: FONTS.fontDefaultItalic },
  u: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
  small: { fontSize: 12 },
  mark: { backgroundColor: '#FFF3B0' },
  a: { color: COLORS.hamburgerBlue, textDecorationLine: 'underline' },
  h1: { fontSize: 22, lineHeight: 28 },
  h2: { fontSize: 19, lineHeight: 25 },
  h3: { fontSize: 17, lineHeight: 23 },
  center: { textAlign: 'center' },
  blockquote: { fontFamily: FONTS.fontDefaultItalic, color: COLORS.slateGray },
};
const SAME_AS: Record<string, string> = { i: 'em', cite: 'em', ins: 'u', strike: 's', del: 's' };
const BOLD = new Set(['b', 'strong', 'th', 'dt', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6']);

function styleOf({ tag, className = '' }: HtmlElement, { tagStyles, classStyles, family }: Drawing) {
  // Each weight is a font of its own on phones.
  const bold = { fontFamily: family.startsWith('OpenSans') ? FONTS.fontDefaultBold : FONTS.SFUITextBold };
  const classes = className.split(/\s+/).map((name) => classStyles[name]);
  return [BOLD.has(tag) && bold, TAGS[SAME_AS[tag] ?? tag], tagStyles[tag], ...classes];
}

/** 1 to 6 for headings. */
const rankOf = ({ tag, className }: HtmlElement, headingClass?: string): number | undefined =>
  /^h[1-6]$/.test(tag) ? Number(tag[1]) : headingClass && className === headingClass ? 1 : undefined;

export const topRank = (nodes: readonly HtmlNode[], headingClass?: string): number =>
  nodes.reduce<number>(
    (top, node) =>
      typeof node === 'string'
        ? top
        : Math.min(top, rankOf(node, headingClass) ?? topRank(node.children, headingClass)),
    6,
  );

const isBlock = (node: HtmlNode): boolean =>
  typeof node !== 'string' && (!isInline(node.tag) || node.children.some(isBlock));

const isBlank = (nodes: readonly HtmlNode[]) =>
  nodes.every((node) => typeof node === 'string' && !/[^ \t\r\n]/.test(node));

interface HtmlBlocksProps extends PartProps {
  style: StyleProp<TextStyle>;
  /** For the words of a heading. */
  level?: number;
}

/** Blocks below each other; neighbouring words and inline elements become one paragraph. */
export function HtmlBlocks({ nodes, drawing, style, level }: HtmlBlocksProps) {
  const parts: (HtmlElement | HtmlNode[])[] = [];
  for (const node of nodes) {
    const last = parts.at(-1);
    if (typeof node !== 'string' && isBlock(node)) parts.push(node);
    else if (Array.isArray(last)) last.push(node);
    else parts.push([node]);
  }
  return parts.map((part, at) => {
    if (!Array.isArray(part)) return <Block key={at} element={part} drawing={drawing} style={style} />;
    if (isBlank(part)) return null;
    return (
      <Text
        key={at}
        style={style}
        allowFontScaling={drawing.fontScaling}
        {...(level && { role: 'heading', 'aria-level': level })}
      >
        <HtmlWords nodes={trimmed(part)} drawing={drawing} />
      </Text>
    );
  });
}

function trimmed(nodes: HtmlNode[]): HtmlNode[] {
  return nodes.map((node, at) => {
    if (typeof node !== 'string') return node;
    const text = at === 0 ? node.replace(/^[ \t\r\n]+/, '') : node;
    return at === nodes.length - 1 ? withoutEnd(text, ' \t\r\n') : text;
  });
}

interface BlockProps {
  element: HtmlElement;
  drawing: Drawing;
  style: StyleProp<TextStyle>;
}

function Block({ element, drawing, style }: BlockProps) {
  const { tag, children } = element;
  const inner = [style, styleOf(element, drawing)];
  const rank = rankOf(element, drawing.headingClass);
  const level = rank && Math.min(2 + rank - drawing.top, 6);
  const content = <HtmlBlocks nodes={children} drawing={drawing} style={inner} level={level} />;
  if (tag in drawing.custom) return drawing.custom[tag];
  switch (tag) {
    case 'img':
      return <HtmlPicture {...element} />;
    case 'iframe':
      return <HtmlFrame {...element} />;
    case 'hr':
      return <Line customStyle={styles.rule} />;
    case 'ul':
    case 'ol':
      return <List element={element} drawing={drawing} style={inner} />;
    case 'table':
      return (
        <View role="table" style={styles.table}>
          {content}
        </View>
      );
    case 'tr':
      return (
        <View role="row" style={styles.tableRow}>
          {content}
        </View>
      );
    case 'td':
    case 'th':
      return (
        <View role="cell" style={styles.cell}>
          {content}
        </View>
      );
    case 'thead':
    case 'tbody':
    case 'tfoot':
      return content;
    case 'blockquote':
      return <View style={styles.quote}>{content}</View>;
    case 'div':
    case 'li':
      return <View>{content}</View>;
    default:
      return <View style={styles.paragraph}>{content}</View>;
  }
}

function List({ element, drawing, style }: BlockProps) {
  const items = element.children.filter((node) => typeof node !== 'string');
  return (
    <View role="list" style={styles.paragraph}>
      {items.map((item, at) => (
        <View key={at} role="listitem" style={styles.item}>
          <Text style={[style, styles.bullet]} aria-hidden>
            {element.tag === 'ol' ? `${at + 1}.` : '•'}
          </Text>
          <View style={styles.itemText}>
            <Block element={item} drawing={drawing} style={style} />
          </View>
        </View>
      ))}
    </View>
  );
}

/** Words and inline elements. With `oneText` blocks become lines of the same text. */
export function HtmlWords({ nodes, drawing, oneText = false }: PartProps & { oneText?: boolean }) {
  const isBesideBlock = (at: number) => [nodes[at - 1], nodes[at + 1]].some((next) => next && isBlock(next));
  return nodes.map((node, at) => {
    if (oneText && isBlank([node]) && isBesideBlock(at)) return null;
    if (typeof node === 'string') return node.replace(/[ \t\r\n]+/g, ' ');
    if (node.tag === 'br') return '\n';
    const words = <HtmlWords nodes={node.children} drawing={drawing} oneText={oneText} />;
    const { address = '' } = node;
    const opensLine = oneText && at > 0 && isBlock(node) && !isBlank(nodes.slice(0, at));
    return (
      <Fragment key={at}>
        {opensLine && '\n'}
        <Text
          style={styleOf(node, drawing)}
          {...(node.tag === 'a' && linkTo(() => drawing.onLinkPress(address), address))}
        >
          {words}
        </Text>
      </Fragment>
    );
  });
}

const styles = StyleSheet.create({
  paragraph: { marginBottom: 10 },
  quote: { borderLeftWidth: 3, borderColor: COLORS.InputBorder, paddingLeft: 12, marginBottom: 10 },
  rule: { marginVertical: 12 },
  item: { flexDirection: 'row', marginBottom: 4 },
  bullet: { minWidth: 22 },
  itemText: { flex: 1 },
  table: { borderTopWidth: 1, borderLeftWidth: 1, borderColor: COLORS.separator, marginBottom: 10 },
  tableRow: { flexDirection: 'row' },
  cell: { flex: 1, padding: 8, borderRightWidth: 1, borderBottomWidth: 1, borderColor: COLORS.separator },
});
