import { loadAsync } from 'expo-font';
import { FONT_FILES } from '../../config/fontFiles';
import { isWeb } from '../../platform/device';

/**
 * Phones need a face before the first text in it is drawn. A browser draws in another face until the file is there, so
 * nobody waits.
 */
export async function loadFonts(): Promise<void> {
  const loading = loadAsync(FONT_FILES).catch(() => undefined);
  if (!isWeb) await loading;
}
