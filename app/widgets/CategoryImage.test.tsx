/*
 * Looks up one category name in three ways: the glyph that CategoryImage draws, the milestone
 * colour, and the pair of English and Spanish names. In these rows a name without a glyph draws
 * nothing and gets '#333' with two empty names.
 */
import { render, screen } from '@testing-library/react-native';
import { _wl_kidStatsCategory, getMilestoneColor } from '../config/catalogue/categoryLooks';
import { CategoryImage } from './CategoryImage';

// Plain objects inherit a `constructor` key, so that row fails if a lookup takes inherited keys
// for categories.
it.each([
  ['Socio-Afectivo', '#0494cd', '#0494CD', ['', '']],
  ['Social', '#0494cd', '#0494CD', ['', '']],
  ['Speech', '#e46377', '#e46378', ['Speech', 'Lenguaje']],
  ['Health & Nutrition', '#871919', '#333', ['Health & Nutrition', 'Salud y Nutrición']],
  ['All Categories', undefined, '#333', ['', '']],
  ['gross motor', undefined, '#333', ['', '']],
  ['constructor', undefined, '#333', ['', '']],
])('knows the looks and names of "%s"', (name, glyphColour, milestoneColour, [category, category_es]) => {
  render(<CategoryImage category={name} color="" size={0} />);
  const glyph = screen.root;
  if (glyphColour) expect(screen.toJSON()).toHaveProperty(['children', 0, 'props', 'style', 0, 'color'], glyphColour);
  else expect(glyph).toBeUndefined();
  expect(getMilestoneColor(name)).toBe(milestoneColour);
  expect(_wl_kidStatsCategory(name, 'en')).toEqual({ category, category_es });
});
