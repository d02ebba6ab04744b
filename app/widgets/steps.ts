import type { AccessibilityActionEvent, ViewProps } from 'react-native';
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
  const onKeyDown = (event: KeyboardEvent) => {
    const by = KEYS[event.key];
    if (!by) return;
    event.preventDefault(); // it would scroll the page
    step(by);
  };
  return {
    accessible: true,
    role: 'slider',
    'aria-label': label,
    'aria-valuemin': 1,
    'aria-valuemax': count,
    'aria-valuenow': index + 1,
    'aria-valuetext': text,
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      step(nativeEvent.actionName === 'increment' ? 1 : -1),
    ...(isWeb && { tabIndex: 0, onKeyDown }),
  };
}
