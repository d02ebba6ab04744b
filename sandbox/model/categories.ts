import type { CategoryId, Lang, Texts } from '../content/types';

const names: Texts[] = [
  { en: 'Gross Motor', es: 'Motricidad Gruesa' },
  { en: 'Fine Motor', es: 'Motricidad Fina' },
  { en: 'Cognitive', es: 'Cognición' },
  { en: 'Speech', es: 'Lenguaje' },
  { en: 'Sensory', es: 'Sensorial' },
  { en: 'Self Care', es: 'Autonomía' },
  { en: 'Social - Emotional', es: 'Socio-Afectivo' },
  { en: 'Health & Nutrition', es: 'Salud y Nutrición' },
  { en: 'Parenting', es: 'Crianza' },
  { en: 'Light & Funny', es: 'Entretenimiento' },
];

const otherHighlights: Texts = {
  en: 'Other Development Highlights',
  es: 'Otros aspectos destacados del desarrollo',
};

/** Milestones have seven of the ten categories, and an eighth of their own. */
export function categoryName(category: CategoryId, lang: Lang, ofMilestone = false): string {
  const name = ofMilestone && category === 8 ? otherHighlights : names[category - 1];
  return name?.[lang] ?? '';
}
