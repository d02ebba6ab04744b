import { StyleSheet, View } from 'react-native';
import { COLORS } from '../config/constants';
import type { GlyphName } from '../config/glyphs';
import { getCategoryColor } from '../core/helpers/categoryColour';
import { DefaultIcon } from './icons/DefaultIcon';

interface CategoryLook {
  en: string;
  es: string;
  glyph: GlyphName;
  /** Another name that activities carry. */
  short?: string;
}

const LOOKS: readonly CategoryLook[] = [
  { en: 'Gross Motor', es: 'Motricidad Gruesa', glyph: 'gross-motor' },
  { en: 'Fine Motor', es: 'Motricidad Fina', glyph: 'fine-motors' },
  { en: 'Cognitive', es: 'Cognición', glyph: 'cognitive' },
  { en: 'Speech', es: 'Lenguaje', glyph: 'speech' },
  { en: 'Sensory', es: 'Sensorial', glyph: 'sensory' },
  { en: 'Self Care', es: 'Autonomía', glyph: 'self-care' },
  { en: 'Social - Emotional', es: 'Socio-Afectivo', glyph: 'social', short: 'Social' },
  { en: 'Health & Nutrition', es: 'Salud y Nutrición', glyph: 'health' },
  { en: 'Parenting', es: 'Crianza', glyph: 'parenting' },
  { en: 'Light & Funny', es: 'Entretenimiento', glyph: 'light' },
];

interface CategoryImageProps {
  /** The category's name, English or Spanish. */
  category?: string;
  size?: number;
  color?: string;
}

/** The category's glyph in its colour; nothing for a name that is no category. */
export function CategoryImage({ category, size, color }: CategoryImageProps) {
  const look = LOOKS.find(({ en, es, short }) => category && [en, es, short].includes(category));
  if (!look) return null;
  const side = size || 15;
  return (
    <View style={[styles.box, { height: side }]}>
      <DefaultIcon
        name={look.glyph}
        size={side}
        color={color || getCategoryColor(look.en) || undefined}
        style={{ height: side, lineHeight: side }}
      />
    </View>
  );
}

// The milestones' colours are a table of their own: some differ by a digit, some categories have none.
const MILESTONE_COLORS = new Map([
  ['Gross Motor', '#97c940'],
  ['Motricidad Gruesa', '#97c940'],
  ['Fine Motor', '#28bfb3'],
  ['Motricidad Fina', '#28bfb3'],
  ['Cognitive', '#7c55cc'],
  ['Cognición', '#7c55cc'],
  ['Speech', '#e46378'],
  ['Lenguaje', '#e46378'],
  ['Sensory', '#e8a855'],
  ['Sensorial', '#e8a855'],
  ['Social - Emotional', COLORS.blueColor],
  ['Socio-Afectivo', COLORS.blueColor],
  ['Social', COLORS.blueColor],
  ['Self Care', '#cccd34'],
  ['Autonomía', '#cccd34'],
  ['Other Development Highlights', COLORS.yellowColor],
  ['Otros aspectos destacados del desarrollo', COLORS.yellowColor],
]);

export const getMilestoneColor = (name?: string): string => MILESTONE_COLORS.get(name ?? '') ?? '#333';

/** Both names of a category that is named in one language; empty texts for any other name. */
export function _wl_kidStatsCategory(name: string | undefined, language: string) {
  const look = LOOKS.find((entry) => (language === 'en' || language === 'es') && entry[language] === name);
  return { category: look?.en ?? '', category_es: look?.es ?? '' };
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
