import { type ReactNode, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../config/constants';
import { strings } from '../../config/strings';
import { openLink } from '../../platform/openLink';
import { linkTo } from '../linkTo';
import { Text } from '../texts';
import { type Drawing, familyOf, HtmlBlocks, HtmlWords, topRank } from './HtmlBlocks';
import { clipHtml, type HtmlContent, partsOf, safeHtml } from './safeHtml';

export interface HtmlViewProps {
  html?: string;
  /** How far the author is trusted: "message" for other parents' texts, "article" where frames may stand. */
  content?: HtmlContent;
  style?: StyleProp<TextStyle>;
  tagStyles?: Record<string, TextStyle>;
  classStyles?: Record<string, TextStyle>;
  /** Paragraphs of this class are headings. */
  headingClass?: string;
  /** Elements of the caller's own, by tag. */
  custom?: Record<string, ReactNode>;
  /** Takes the target of a tapped link; without it web pages open. */
  onLinkPress?: (address: string) => void;
  /** Draws everything as one text of at most this many lines. */
  numberOfLines?: number;
  maxCharacters?: number;
  fontScaling?: boolean;
}

/** A parent may send any length. Laid out at once, a whole book stops the app for seconds: it goes on at a tap. */
const AT_ONCE = 3000;
/** More never stands in one line. */
const LONGEST_LINE = 500;

/** Texts from outside: formatting, lists, tables, pictures and links, and nothing that could run. */
export function HtmlView({
  html = '',
  content = 'text',
  style,
  tagStyles = {},
  classStyles = {},
  headingClass,
  custom = {},
  onLinkPress = openLink,
  numberOfLines,
  maxCharacters,
  fontScaling,
}: HtmlViewProps) {
  const customTags = Object.keys(custom).join(' ');
  const most = maxCharacters ?? (numberOfLines && numberOfLines * LONGEST_LINE);
  const parts = useMemo(() => {
    const all = safeHtml(html, content, customTags.split(' '));
    if (most) return [clipHtml(all, most)];
    return content === 'message' ? partsOf(all, AT_ONCE) : [all];
  }, [html, content, customTags, most]);
  const top = useMemo(() => topRank(parts.flat(), headingClass), [parts, headingClass]);
  const [shown, setShown] = useState(1);

  const base = [styles.text, style];
  const drawing: Drawing = {
    tagStyles,
    classStyles,
    custom,
    onLinkPress,
    fontScaling,
    family: familyOf(base),
    headingClass,
    top,
  };
  if (numberOfLines) {
    return (
      <Text numberOfLines={numberOfLines} style={base} allowFontScaling={fontScaling}>
        <HtmlWords nodes={parts[0] ?? []} drawing={drawing} oneText />
      </Text>
    );
  }
  return (
    <View>
      {parts.slice(0, shown).map((nodes, at) => (
        <HtmlBlocks key={at} nodes={nodes} style={base} drawing={drawing} />
      ))}
      {parts.length > shown && (
        <Text {...linkTo(() => setShown(shown + 1))} style={[base, styles.more]}>
          {strings('more')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  more: { paddingVertical: 12, color: COLORS.hamburgerBlue, textDecorationLine: 'underline' },
  text: {
    color: COLORS.defaultText,
    fontSize: FONTSIZE.subTitleSize,
    lineHeight: FONTSIZE.subTitleSize * 1.45,
    fontFamily: FONTS.SFUITextRegular,
  },
});
