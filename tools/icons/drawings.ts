import type { GlyphName } from '../../app/config/glyphs';

/** Set and name of a drawing: Phosphor or Material Design Icons. */
export type GlyphSource = `ph:${string}` | `mdi:${string}`;

export interface GlyphDrawing {
  from: GlyphSource;
  /** Advance width where it is not the full square. */
  width?: number;
  /** Further layers with their code points, drawn over the whole shape in other colours. */
  layers?: { code: number; from: GlyphSource }[];
}

export const DRAWINGS: Record<GlyphName, GlyphDrawing> = {
  'ico-just-right-blue': { from: 'ph:smiley-fill' },
  'ico-too-difficult-blue': { from: 'ph:smiley-sad-fill' },
  'ico-too-easy-blue': { from: 'ph:smiley-wink-fill' },

  'icon-algorythm-gray': { from: 'ph:tree-structure-fill' },
  'icon-brain-gray': { from: 'ph:brain-fill', width: 962 },
  'icon-close': { from: 'ph:x-bold' },
  settings: { from: 'ph:gear-six-fill', width: 998 },

  my_baby_fill: {
    from: 'ph:baby-fill',
    width: 878,
    layers: [
      { code: 59714, from: 'ph:baby' },
      { code: 59715, from: 'ph:heart-fill' },
    ],
  },
  mybaby_check_fill: {
    from: 'ph:baby-fill',
    width: 878,
    layers: [
      { code: 59709, from: 'ph:baby' },
      { code: 59710, from: 'ph:check-bold' },
    ],
  },
  articles_check_fill: { from: 'ph:article-fill', layers: [{ code: 59712, from: 'ph:check-bold' }] },
  milestone_check_fill: {
    from: 'ph:flag-fill',
    width: 793,
    layers: [
      { code: 59706, from: 'ph:flag' },
      { code: 59707, from: 'ph:check-bold' },
    ],
  },
  activity_check_fill: {
    from: 'ph:puzzle-piece-fill',
    width: 826,
    layers: [
      { code: 59702, from: 'ph:puzzle-piece' },
      { code: 59704, from: 'ph:check-bold' },
    ],
  },

  featured: { from: 'ph:star-fill' },
  'gross-motor': { from: 'mdi:run-fast' },
  'fine-motors': { from: 'ph:hand-palm-fill' },
  cognitive: { from: 'ph:puzzle-piece-fill' },
  speech: { from: 'ph:chat-teardrop-dots-fill' },
  sensory: { from: 'ph:eye-fill' },
  'self-care': { from: 'ph:bathtub-fill' },
  social: { from: 'ph:users-three-fill' },
  health: { from: 'ph:heartbeat-fill' },
  parenting: { from: 'ph:hand-heart-fill' },
  light: { from: 'ph:lightbulb-fill' },

  weight: { from: 'mdi:scale-bathroom' },
  height: { from: 'ph:ruler-fill' },
  head: { from: 'mdi:baby-face' },

  pencil: { from: 'ph:pencil-simple-fill' },
  trash: { from: 'ph:trash-fill' },
  reactivate: { from: 'ph:arrow-counter-clockwise-bold' },
  right: { from: 'ph:caret-right-bold' },
};
