import { copyFileSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import subsetFont from 'subset-font';
import { ROOT } from '../drawingSets';

/**
 * Copies the text fonts into the app, cut down to the letters of European languages: `npm run make:fonts`. For browsers,
 * which fetch each file, the weights of the most used one also come in a file together.
 */

const FACES = {
  'Inter-Light': 'inter/300Light/Inter_300Light',
  'Inter-Regular': 'inter/400Regular/Inter_400Regular',
  'Inter-LightItalic': 'inter/300Light_Italic/Inter_300Light_Italic',
  'Inter-Medium': 'inter/500Medium/Inter_500Medium',
  'Inter-SemiBold': 'inter/600SemiBold/Inter_600SemiBold',
  'Inter-Bold': 'inter/700Bold/Inter_700Bold',
  'OpenSans-Light': 'open-sans/300Light/OpenSans_300Light',
  'OpenSans-Regular': 'open-sans/400Regular/OpenSans_400Regular',
  'OpenSans-SemiBold': 'open-sans/600SemiBold/OpenSans_600SemiBold',
  'OpenSans-Bold': 'open-sans/700Bold/OpenSans_700Bold',
  'Montserrat-Bold': 'montserrat/700Bold/Montserrat_700Bold',
  'Fredoka-SemiBold': 'fredoka/600SemiBold/Fredoka_600SemiBold',
};

const RANGES = [
  [0x20, 0x7e],
  [0xa0, 0x17f],
  [0x2010, 0x2027],
  [0x2030, 0x203a],
  [0x20a0, 0x20bf],
  [0x2190, 0x2193],
  [0x2212, 0x2212],
  [0x2122, 0x2122],
  [0x2248, 0x2265],
] as const;

const letters = RANGES.flatMap(([from, to]) =>
  Array.from({ length: to - from + 1 }, (_, i) => String.fromCodePoint(from + i)),
).join('');

const modules = path.join(ROOT, 'node_modules');
const source = path.join(modules, '@expo-google-fonts');
const target = path.join(ROOT, 'src/assets/fonts');

async function main() {
  mkdirSync(target, { recursive: true });
  for (const [face, file] of Object.entries(FACES)) {
    const font = await subsetFont(readFileSync(path.join(source, `${file}.ttf`)), letters, {
      targetFormat: 'truetype',
      noLayoutClosure: true, // or each letter brings its small capitals, circled forms and the like
    });
    writeFileSync(path.join(target, `${face}.ttf`), font);
  }
  const allWeights = readFileSync(path.join(modules, '@fontsource-variable/inter/files/inter-latin-wght-normal.woff2'));
  const latin = await subsetFont(allWeights, letters, {
    targetFormat: 'woff2',
    noLayoutClosure: true,
    variationAxes: { wght: { min: 300, max: 700 } },
  });
  writeFileSync(path.join(target, 'Inter-AllWeights.woff2'), latin);
  for (const family of ['inter', 'open-sans', 'montserrat', 'fredoka']) {
    copyFileSync(path.join(source, family, 'LICENSE_FONT'), path.join(ROOT, 'src/assets/licences', `${family}.txt`));
  }
}

main();
