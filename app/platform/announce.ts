import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Reads a text out as it appears. Only an iPhone has to be told: elsewhere `aria-live` does it. */
export function useAnnounced(text: string | number | undefined) {
  useEffect(() => {
    if (text && Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(String(text));
  }, [text]);
}
