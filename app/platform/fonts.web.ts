import { Asset } from 'expo-asset';
import { FONT_FILES } from '../config/fontFiles';

/** The weights that lie together in one file, which holds the letters of English and Spanish. */
const WEIGHTS: Record<string, number> = {
  'Inter-Light': 300,
  'Inter-Regular': 400,
  'Inter-Medium': 500,
  'Inter-SemiBold': 600,
  'Inter-Bold': 700,
};
const LETTERS = 'U+20-7E,U+A0-FF,U+2010-2027,U+2030-203A,U+20AC,U+2122';

const addressOf = (file: number) => Asset.fromModule(file).uri;

function addRules(rules: string[]) {
  const style = document.createElement('style');
  style.textContent = rules.join('');
  document.head.append(style);
}

/** The browser fetches the font when a text needs it. */
function face(family: string, address: string, more = ''): string {
  const display = family === 'icomoon' ? 'block' : 'swap';
  return `@font-face{font-family:"${family}";src:url("${address}");font-display:${display};font-weight:${WEIGHTS[family] ?? 400}${more}}`;
}

/** Fetched once here: each font rule that names the file would ask for it again. */
async function addWeights() {
  const file = addressOf(require('../../src/assets/fonts/Inter-AllWeights.woff2'));
  const together = await fetch(file)
    .then(async (answer) => (answer.ok ? URL.createObjectURL(await answer.blob()) : undefined))
    .catch(() => undefined);
  const families = Object.keys(WEIGHTS) as (keyof typeof FONT_FILES)[];
  // Of two rules for a letter the later one holds.
  addRules([
    ...families.map((family) => face(family, addressOf(FONT_FILES[family]))),
    ...(together ? families.map((family) => face(family, together, `;unicode-range:${LETTERS}`)) : []),
  ]);
}

/** Nobody waits for them: until they have come, the browser draws texts in another font. */
export async function loadFonts(): Promise<void> {
  const others = Object.entries(FONT_FILES).filter(([family]) => !(family in WEIGHTS));
  addRules(others.map(([family, file]) => face(family, addressOf(file))));
  addWeights();
}
