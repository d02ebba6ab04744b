import { type ReactNode, useMemo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../config/constants';
import { openLink } from '../../platform/openLink';
import { Text } from '../texts';
import { type Drawing, familyOf, HtmlBlocks, HtmlWords } from './HtmlBlocks';
import { clipHtml, type HtmlContent, safeHtml } from './safeHtml';

export interface HtmlViewProps {
  html?: string;
  /** How far the author is trusted: "message" for other parents' texts, "article" where frames may stand. */
  content?: HtmlContent;
  style?: StyleProp<TextStyle>;
  tagStyles?: Record<string, TextStyle>;
  classStyles?: Record<string, TextStyle>;
  /** Elements of the caller's own, by tag. */
  custom?: Record<string, ReactNode>;
  /** Takes the target of a tapped link; without it web pages open. */
  onLinkPress?: (address: string) => void;
  /** Draws everything as one text of at most this many lines. */
  numberOfLines?: number;
  maxCharacters?: number;
  fontScaling?: boolean;
}

/** Texts from outside: formatting, lists, tables, pictures and links, and nothing that could run. */
export function HtmlView({
  html = '',
  content = 'text',
  style,
  tagStyles = {},
  classStyles = {},
  custom = {},
  onLinkPress = openLink,
  numberOfLines,
  maxCharacters,
  fontScaling,
}: HtmlViewProps) {
  const customTags = Object.keys(custom).join(' ');
  const nodes = useMemo(() => {
    const all = safeHtml(html, content, customTags.split(' '));
    return maxCharacters ? clipHtml(all, maxCharacters) : all;
  }, [html, content, customTags, maxCharacters]);

  const base = [styles.text, style];
  const drawing: Drawing = { tagStyles, classStyles, custom, onLinkPress, fontScaling, family: familyOf(base) };
  if (numberOfLines) {
    return (
      <Text numberOfLines={numberOfLines} style={base} allowFontScaling={fontScaling}>
        <HtmlWords nodes={nodes} drawing={drawing} oneText />
      </Text>
    );
  }
  return (
    <View>
      <HtmlBlocks nodes={nodes} style={base} drawing={drawing} />
    </View>
  );
}

const styles = StyleSheet.create({
  text: {
    color: COLORS.defaultText,
    fontSize: FONTSIZE.subTitleSize,
    lineHeight: FONTSIZE.subTitleSize * 1.45,
    fontFamily: FONTS.SFUITextRegular,
  },
});
