import { loadAsync } from 'expo-font';
import { FONT_FILES } from '../config/fontFiles';

/** A font must be loaded before the first text in it is drawn. */
export const loadFonts = (): Promise<void> => loadAsync(FONT_FILES).catch(() => undefined);
