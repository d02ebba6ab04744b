import { type AccessibilityActionEvent, Platform, type ViewProps } from 'react-native';
import { isWeb } from '../platform/device';

interface Steps {
  label: string;
  /** Which of the places is chosen, from 0. */
  index: number;
  count: number;
  /** What stands there; without it the place's number is read out. */
  text?: string;
  onMove: (index: number) => void;
}

const KEYS: Record<string, 1 | -1> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

/**
 * For a row of places that a finger swipes along. To assistive technology it is one control, to go through by a swipe up
 * or down or the arrow keys.
 */
export function steps({ label, index, count, text = `${index + 1} / ${count}`, onMove }: Steps): ViewProps {
  const step = (by: 1 | -1) => index + by >= 0 && index + by < count && onMove(index + by);
  const named = { 'aria-label': label, 'aria-valuetext': text };
  if (isWeb) {
    const onKeyDown = (event: KeyboardEvent) => {
      const by = KEYS[event.key];
      if (!by) return;
      event.preventDefault(); // it would scroll the page
      step(by);
    };
    const place = { 'aria-valuemin': 1, 'aria-valuemax': count, 'aria-valuenow': index + 1 };
    return { role: 'slider', tabIndex: 0, ...named, ...place, ...{ onKeyDown } };
  }
  return {
    accessible: true,
    accessibilityRole: 'adjustable', // an iPhone takes no steps from the role "slider"
    ...named,
    'aria-live': 'polite', // else Android reads out new numbers, but no new text
    // an iPhone has these two by itself, and would offer them once more
    accessibilityActions: Platform.OS === 'android' ? [{ name: 'increment' }, { name: 'decrement' }] : undefined,
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      step(nativeEvent.actionName === 'increment' ? 1 : -1),
  };
}
