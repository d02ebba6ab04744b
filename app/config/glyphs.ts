/** Code points of the icon font "icomoon". `npm run make:icons` draws the font from this table. */
export const ICON_GLYPHS = {
  // Feedback on an activity
  'ico-just-right-blue': 59716,
  'ico-too-difficult-blue': 59717,
  'ico-too-easy-blue': 59718,

  'icon-algorythm-gray': 59719,
  'icon-brain-gray': 59720,
  'icon-close': 59721,
  settings: 59703,

  // Glyphs of several layers: the code point is that of the whole shape, the font holds the layers behind it.
  my_baby_fill: 59713,
  mybaby_check_fill: 59708,
  articles_check_fill: 59711,
  milestone_check_fill: 59705,
  activity_check_fill: 59701,

  // Activity categories
  featured: 59730,
  'gross-motor': 59731,
  'fine-motors': 59732,
  cognitive: 59733,
  speech: 59734,
  sensory: 59735,
  'self-care': 59736,
  social: 59737,
  health: 59738,
  parenting: 59739,
  light: 59740,

  // Growth measures
  weight: 59750,
  height: 59751,
  head: 59752,

  // Actions
  pencil: 59760,
  trash: 59761,
  reactivate: 59762,
  right: 59763,
} as const;

export type GlyphName = keyof typeof ICON_GLYPHS;
