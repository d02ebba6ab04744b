import { screen } from '@testing-library/react-native';

type Drawn = ReturnType<typeof screen.toJSON> | string;
type Element = Exclude<Drawn, string | null | unknown[]>;

const childrenOf = (element: Element): Drawn[] => element.children ?? [];
const isHidden = ({ props }: Element) => props['aria-hidden'] || props.accessibilityElementsHidden;
const labelOf = ({ props }: Element): string | undefined => props['aria-label'] ?? props.accessibilityLabel;

/** The words of a stop without a label: those of all that lies in it. */
function wordsIn(drawn: Drawn): string[] {
  if (drawn === null || typeof drawn === 'string') return [];
  if (Array.isArray(drawn)) return drawn.flatMap(wordsIn);
  if (isHidden(drawn)) return [];
  if (drawn.type === 'Text') return [labelOf(drawn) ?? textIn(drawn)].filter(Boolean);
  const label = drawn.props.accessible ? labelOf(drawn) : undefined; // phones don't draw a box that has only a label
  return label === undefined ? childrenOf(drawn).flatMap(wordsIn) : [label];
}

const textIn = (drawn: Drawn): string => {
  if (drawn === null || typeof drawn === 'string') return drawn ?? '';
  return (Array.isArray(drawn) ? drawn : childrenOf(drawn)).map(textIn).join('');
};

/**
 * Where VoiceOver stops on its way through what is drawn, by the names that it reads, as React Native's code for iPhones
 * makes them: what lies in a stop is none.
 */
export function stops(drawn: Drawn = screen.toJSON()): string[] {
  if (drawn === null || typeof drawn === 'string') return [];
  if (Array.isArray(drawn)) return drawn.flatMap(stops);
  if (isHidden(drawn)) return [];
  if (drawn.type === 'Text' || drawn.props.accessible) return [labelOf(drawn) ?? wordsIn(drawn).join(', ')];
  return childrenOf(drawn).flatMap(stops);
}
