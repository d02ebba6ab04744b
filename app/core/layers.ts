import type { ReactNode } from 'react';
import type { Animated } from 'react-native';

export interface LayerContent {
  /** What assistive technology calls it. */
  label: string;
  /** How long it takes to open, and to close, in milliseconds. */
  duration: number;
  /** How dark it makes what lies below, from 0 to 1. */
  dim: number;
  dimColour: string;
  /** A tap beside the content does nothing. */
  firm: boolean;
  draw: (progress: Animated.Value) => ReactNode;
  /** How the user closes it: by the back button, Escape or a tap beside it. Without it these do nothing. */
  onClose?: () => void;
  /** Closes it because a link or push message opens another page. */
  onLeave: () => void;
}

export interface LayerEntry {
  id: string;
  stage: 'waiting' | 'coming' | 'there' | 'leaving';
  content: LayerContent;
}

// What lies over the screens, the lowest first.
let layers: readonly LayerEntry[] = [];
const listeners = new Set<() => void>();

/** A new one waits until those that are closing are gone. */
function set(next: readonly LayerEntry[]) {
  const isOneLeaving = next.some(({ stage }) => stage === 'leaving');
  layers = isOneLeaving
    ? next
    : next.map((layer) => (layer.stage === 'waiting' ? { ...layer, stage: 'coming' } : layer));
  for (const listener of listeners) listener();
}

const change = (id: string, by: Partial<LayerEntry>) =>
  set(layers.map((layer) => (layer.id === id ? { ...layer, ...by } : layer)));

const stageOf = (id: string) => layers.find((layer) => layer.id === id)?.stage;

export const isLayerOpen = (id: string) => stageOf(id) !== undefined;

/** Opens a layer on top of the others. One that is open is drawn again. */
export function showLayer(id: string, content: LayerContent) {
  const stage = stageOf(id);
  if (!stage) set([...layers, { id, stage: 'waiting', content }]);
  else change(id, { content, stage: stage === 'leaving' ? 'coming' : stage });
}

/** Closes a layer. */
export function hideLayer(id: string) {
  const stage = stageOf(id);
  if (stage === 'waiting') removeLayer(id);
  else if (stage) change(id, { stage: 'leaving' });
}

/** To be called when it has finished opening or closing. */
export function settleLayer(id: string) {
  if (stageOf(id) === 'leaving') removeLayer(id);
  else change(id, { stage: 'there' });
}

export function removeLayer(id: string) {
  if (stageOf(id)) set(layers.filter((layer) => layer.id !== id));
}

/**
 * For the back button.
 *
 * @returns whether the button has done its work: it never reaches what lies below a layer
 */
export function closeTopLayer(): boolean {
  const top = layers.at(-1);
  if (top?.stage !== 'leaving') top?.content.onClose?.();
  return top !== undefined;
}

const leavers = new Set<() => void>();

/** Calls back before a link or push message opens another page. */
export function onLedAway(run: () => void): () => void {
  leavers.add(run);
  return () => {
    leavers.delete(run);
  };
}

/**
 * Closes everything that lies over the screens, the topmost first. To be called before something from outside, such as
 * a link, opens another page.
 */
export function leaveLayers() {
  for (const run of leavers) run();
  for (const { stage, content } of [...layers].reverse()) if (stage !== 'leaving') content.onLeave();
}

export const areLayersAtRest = () => layers.every(({ stage }) => stage === 'there');

export const currentLayers = () => layers;

export function onLayersChange(listener: () => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
