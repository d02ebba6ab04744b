import type { ImageSourcePropType } from 'react-native';
import { COLORS } from '../colours';
import type { GlyphName } from '../glyphs';
import type { Language } from '../strings';

/**
 * How a category looks. Its colours are not the same everywhere: pictures and icons, milestones, and the tiles of
 * activities each have their own, some only a digit apart.
 */
interface CategoryLook {
  en: string;
  es: string;
  /** Another name that activities carry. */
  short?: string;
  glyph: GlyphName;
  color?: string;
  milestoneColor?: string;
  tile?: { color: string; pictures: Record<Language, ImageSourcePropType> };
}

const LOOKS: readonly CategoryLook[] = [
  {
    en: 'Featured',
    es: 'Destacado',
    glyph: 'featured',
    tile: {
      color: COLORS.fineMotorTint,
      pictures: {
        en: require('../../../src/assets/images/v4/featured.png'),
        es: require('../../../src/assets/images/v4/featured-es.png'),
      },
    },
  },
  {
    en: 'Gross Motor',
    es: 'Motricidad Gruesa',
    glyph: 'gross-motor',
    color: '#97c940',
    milestoneColor: '#97c940',
    tile: {
      color: COLORS.grossMotorTint,
      pictures: {
        en: require('../../../src/assets/images/v4/gross-motor.png'),
        es: require('../../../src/assets/images/v4/gross-motor-es.png'),
      },
    },
  },
  {
    en: 'Fine Motor',
    es: 'Motricidad Fina',
    glyph: 'fine-motors',
    color: '#28bfb2',
    milestoneColor: '#28bfb3',
    tile: {
      color: COLORS.fineMotorTint,
      pictures: {
        en: require('../../../src/assets/images/v4/fine-motor.png'),
        es: require('../../../src/assets/images/v4/fine-motor-es.png'),
      },
    },
  },
  {
    en: 'Cognitive',
    es: 'Cognición',
    glyph: 'cognitive',
    color: '#7c55cc',
    milestoneColor: '#7c55cc',
    tile: {
      color: COLORS.cognitiveTint,
      pictures: {
        en: require('../../../src/assets/images/v4/cognitive.png'),
        es: require('../../../src/assets/images/v4/cognitive-es.png'),
      },
    },
  },
  {
    en: 'Speech',
    es: 'Lenguaje',
    glyph: 'speech',
    color: '#e46377',
    milestoneColor: '#e46378',
    tile: {
      color: COLORS.catSpeechTint,
      pictures: {
        en: require('../../../src/assets/images/v4/speech.png'),
        es: require('../../../src/assets/images/v4/speech-es.png'),
      },
    },
  },
  {
    en: 'Sensory',
    es: 'Sensorial',
    glyph: 'sensory',
    color: '#e8a855',
    milestoneColor: '#e8a855',
    tile: {
      color: COLORS.sensoryTint,
      pictures: {
        en: require('../../../src/assets/images/v4/sensory.png'),
        es: require('../../../src/assets/images/v4/sensory-es.png'),
      },
    },
  },
  {
    en: 'Self Care',
    es: 'Autonomía',
    glyph: 'self-care',
    color: '#cccd34',
    milestoneColor: '#cccd34',
    tile: {
      color: COLORS.selfCareTint,
      pictures: {
        en: require('../../../src/assets/images/v4/self-care.png'),
        es: require('../../../src/assets/images/v4/self-care-es.png'),
      },
    },
  },
  {
    en: 'Social - Emotional',
    es: 'Socio-Afectivo',
    short: 'Social',
    glyph: 'social',
    color: '#0494cd',
    milestoneColor: COLORS.blueColor,
    tile: {
      color: COLORS.primary,
      pictures: {
        en: require('../../../src/assets/images/v4/social-emotional.png'),
        es: require('../../../src/assets/images/v4/social-emotional-es.png'),
      },
    },
  },
  { en: 'Health & Nutrition', es: 'Salud y Nutrición', glyph: 'health', color: '#871919' },
  { en: 'Parenting', es: 'Crianza', glyph: 'parenting', color: '#115c71' },
  { en: 'Light & Funny', es: 'Entretenimiento', glyph: 'light', color: '#4d4d4d' },
];

const OTHER_MILESTONES = ['Other Development Highlights', 'Otros aspectos destacados del desarrollo'];

const lookOf = (name: string | undefined) =>
  name ? LOOKS.find(({ en, es, short }) => name === en || name === es || name === short) : undefined;

/** The icon of a category, by its name in either language. "Featured" in the carousel is no category. */
export function categoryIcon(name: string | undefined) {
  const look = lookOf(name);
  return look?.color ? { glyph: look.glyph, color: look.color } : undefined;
}

export const getCategoryColor = (name: string): string | null => lookOf(name)?.color ?? null;

export const getMilestoneColor = (name?: string): string =>
  OTHER_MILESTONES.includes(name ?? '') ? COLORS.yellowColor : (lookOf(name)?.milestoneColor ?? '#333');

export interface CategoryTile {
  icon: GlyphName;
  iconColor: string;
  imageUrl: ImageSourcePropType;
}

/** The tile of a category, with a picture in the language of the name. Some categories have none. */
export function tileOf(name: string): CategoryTile | undefined {
  const look = lookOf(name);
  if (!look?.tile || name === look.short) return undefined;
  const { color, pictures } = look.tile;
  return { icon: look.glyph, iconColor: color, imageUrl: pictures[name === look.es ? 'es' : 'en'] };
}

/** A category's name in a language, whatever language it is named in; any other name as it is. */
export const categoryIn = (language: 'en' | 'es', name: string): string => lookOf(name)?.[language] ?? name;

/** Both names of a category that is named in one language; empty texts for any other name. */
export function _wl_kidStatsCategory(name: string | undefined, language: string) {
  const look = lookOf(name);
  const isNamed = look?.color && (language === 'en' || language === 'es') && look[language] === name;
  return isNamed ? { category: look.en, category_es: look.es } : { category: '', category_es: '' };
}
