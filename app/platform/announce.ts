import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

const isPhone = Platform.OS !== 'web';

/**
 * Where a browser reads out what appears. Phones are told by `useAnnounced`: an iPhone knows no such places, and Android
 * finds them empty.
 */
export const LIVE = isPhone ? {} : { 'aria-live': 'polite' as const };

/** Reads a text out as it appears. */
export function useAnnounced(text: string | number | undefined) {
  useEffect(() => {
    // an iPhone would drop it while it speaks, as it does of the page after each press
    if (text && isPhone) AccessibilityInfo.announceForAccessibilityWithOptions(String(text), { queue: true });
  }, [text]);
}
