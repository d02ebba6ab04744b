import type { ReactNode } from 'react';
import type { Animated } from 'react-native';

export interface LayerContent {
  /** What assistive technology calls it. */
  label: string;
  /** How long its way in and its way out take. */
  duration: number;
  /** How dark what lies below becomes, 0 to 1. */
  dim: number;
  dimColour: string;
  /** A tap beside the content does nothing. */
  firm: boolean;
  draw: (progress: Animated.Value) => ReactNode;
  /** The user's way out: back button, Escape and a tap beside the content. Without it they do nothing. */
  onClose?: () => void;
  /** A link or push message leads elsewhere. */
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

/** One that is to come waits until those that leave are gone. */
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

/** Opens a layer on top of the others, or draws it anew. */
export function showLayer(id: string, content: LayerContent) {
  const stage = stageOf(id);
  if (!stage) set([...layers, { id, stage: 'waiting', content }]);
  else change(id, { content, stage: stage === 'leaving' ? 'coming' : stage });
}

/** Sends a layer on its way out. */
export function hideLayer(id: string) {
  const stage = stageOf(id);
  if (stage === 'waiting') removeLayer(id);
  else if (stage) change(id, { stage: 'leaving' });
}

/** Its way in or out has ended. */
export function settleLayer(id: string) {
  if (stageOf(id) === 'leaving') removeLayer(id);
  else change(id, { stage: 'there' });
}

export function removeLayer(id: string) {
  if (stageOf(id)) set(layers.filter((layer) => layer.id !== id));
}

/** For the back button. @returns whether it is used up: what lies below a layer is out of reach */
export function closeTopLayer(): boolean {
  const top = layers.at(-1);
  if (top?.stage !== 'leaving') top?.content.onClose?.();
  return top !== undefined;
}

const leavers = new Set<() => void>();

/** Hears of a link or push message before it leads elsewhere. */
export function onLedAway(run: () => void): () => void {
  leavers.add(run);
  return () => {
    leavers.delete(run);
  };
}

/** Ends all that lies over the screens, the topmost first: what leads elsewhere from outside calls it before. */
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
