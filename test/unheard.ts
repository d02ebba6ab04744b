import type { ReactTestRendererJSON } from 'react-test-renderer';

/** Roles of what is drawn and not written. */
const DRAWN = ['img', 'progressbar', 'slider'];

function faultOf({ type, props }: ReactTestRendererJSON): string[] {
  const name = props['aria-label'] ?? props.accessibilityLabel;
  if (type === 'View' && name && DRAWN.includes(props.role) && !props.accessible) return [`${props.role} "${name}"`];
  return type === 'Text' && props['aria-live'] ? ['Text aria-live'] : [];
}

/**
 * What a phone never reads out. It leaves out a box that only lays out, with its name, and an iPhone is silent about any
 * that is not `accessible`. Texts do not know `aria-live`.
 */
export const unheard = (drawn: ReactTestRendererJSON | string): string[] =>
  typeof drawn === 'string' ? [] : [...faultOf(drawn), ...(drawn.children ?? []).flatMap(unheard)];
