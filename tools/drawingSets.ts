import { readFileSync } from 'node:fs';
import path from 'node:path';

/** The drawings that everything is made from: Iconify's collections, installed as packages. */

export const ROOT = path.resolve(__dirname, '..');

interface DrawingSet {
  icons: Record<string, { body: string }>;
  aliases?: Record<string, { parent: string }>;
  /** Side of the square on which the drawings stand. */
  width: number;
}

type SetName = 'fluent-emoji' | 'ph' | 'mdi';

const loaded: Partial<Record<SetName, DrawingSet>> = {};

function drawingSet(name: SetName): DrawingSet {
  loaded[name] ??= JSON.parse(readFileSync(path.join(ROOT, `node_modules/@iconify-json/${name}/icons.json`), 'utf8'));
  return loaded[name] as DrawingSet;
}

export function drawing(setName: SetName, name: string): { body: string; side: number } {
  const set = drawingSet(setName);
  const icon = set.icons[name] ?? set.icons[set.aliases?.[name]?.parent ?? ''];
  if (!icon) throw new Error(`The set "${setName}" has no drawing "${name}"`);
  return { body: icon.body, side: set.width };
}
