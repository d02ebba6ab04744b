import { Asset } from 'expo-asset';
import { FONT_FILES } from '../config/fontFiles';

const file = (module: number) => `url("${Asset.fromModule(module).uri}")`;

/** The weights that lie together in one file, which holds the letters of English and Spanish. */
const WEIGHTS: Record<string, number> = {
  'Inter-Light': 300,
  'Inter-Regular': 400,
  'Inter-Medium': 500,
  'Inter-SemiBold': 600,
  'Inter-Bold': 700,
};
const LETTERS = 'U+20-7E,U+A0-FF,U+2010-2027,U+2030-203A,U+20AC,U+2122';

/**
 * A browser fetches a face when a text needs it, and draws the text in another one until then. Of two rules for a letter
 * the later one holds.
 */
export async function loadFonts(): Promise<void> {
  const together = file(require('../../src/assets/fonts/Inter-AllWeights.woff2'));
  const style = document.createElement('style');
  style.textContent = Object.entries(FONT_FILES)
    .map(([family, own]) => {
      const face = (source: string, more = '') =>
        `@font-face{font-family:"${family}";src:${source};font-weight:${WEIGHTS[family] ?? 400};font-display:${family === 'icomoon' ? 'block' : 'swap'}${more}}`;
      return face(file(own)) + (WEIGHTS[family] ? face(together, `;unicode-range:${LETTERS}`) : '');
    })
    .join('');
  document.head.append(style);
}
