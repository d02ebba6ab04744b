import { Asset } from 'expo-asset';
import { FONT_FILES } from '../config/fontFiles';

/** A browser fetches a face when a text needs it, and draws the text in another one until then. */
export async function loadFonts(): Promise<void> {
  const style = document.createElement('style');
  style.textContent = Object.entries(FONT_FILES)
    .map(([family, file]) => {
      const display = family === 'icomoon' ? 'block' : 'swap';
      return `@font-face{font-family:"${family}";src:url("${Asset.fromModule(file).uri}");font-display:${display}}`;
    })
    .join('');
  document.head.append(style);
}
