import { writeFileSync } from 'node:fs';
import path from 'node:path';
import { drawing, ROOT } from '../drawingSets';

/**
 * Copies the drawings that the widget `Icon` offers out of the Material Design Icons: `npm run make:icons`.
 * The whole collection weighs three megabytes; the app carries the ones named here (https://pictogrammers.com/library/mdi).
 */
const NAMES = [
  // Moving about
  ...['close', 'close-circle', 'menu', 'menu-down', 'dots-horizontal', 'dots-vertical', 'open-in-new'],
  ...['chevron-left', 'chevron-right', 'chevron-up', 'chevron-down'],
  ...['arrow-left', 'arrow-right', 'arrow-up', 'arrow-down'],
  // Doing something
  ...[
    'magnify',
    'plus',
    'plus-circle',
    'plus-circle-outline',
    'minus',
    'minus-circle-outline',
    'check',
    'check-circle',
  ],
  ...['check-circle-outline', 'checkbox-blank-outline', 'checkbox-marked', 'radiobox-blank', 'radiobox-marked'],
  ...['pencil', 'pencil-outline', 'trash-can-outline', 'content-copy', 'download', 'refresh', 'undo', 'reply', 'send'],
  ...[
    'share',
    'share-variant',
    'link-variant',
    'paperclip',
    'filter-variant',
    'tune',
    'history',
    'logout',
    'cog-outline',
  ],
  ...['bookmark', 'bookmark-outline', 'heart', 'heart-outline', 'star', 'star-half-full', 'star-outline'],
  ...['thumb-up', 'thumb-up-outline', 'thumb-down-outline', 'eye-outline', 'eye-off-outline', 'archive-outline'],
  // People
  ...['account', 'account-outline', 'account-circle', 'account-multiple-outline', 'account-plus-outline'],
  ...[
    'baby-face',
    'baby-face-outline',
    'human-child',
    'robot-happy-outline',
    'emoticon-happy-outline',
    'emoticon-sad-outline',
  ],
  // Films and sound
  ...['play', 'play-circle', 'play-circle-outline', 'pause', 'replay', 'rewind-10', 'fast-forward-10', 'fullscreen'],
  ...['fullscreen-exit', 'volume-high', 'volume-off', 'microphone', 'video-outline', 'camera-outline', 'image-outline'],
  // Things
  ...['lock', 'lock-outline', 'email-outline', 'phone', 'web', 'translate', 'calendar-blank-outline', 'calendar-check'],
  ...['calendar-plus', 'clock-outline', 'bell', 'bell-outline', 'home', 'home-outline', 'school', 'school-outline'],
  ...[
    'cart-outline',
    'credit-card-outline',
    'gift-outline',
    'ticket-percent-outline',
    'tag-outline',
    'map-marker-outline',
  ],
  ...['file-document-outline', 'book-open-outline', 'format-list-bulleted', 'puzzle-outline', 'lightbulb-outline'],
  ...['trophy-outline', 'party-popper', 'chat-outline', 'comment-outline', 'chat-question-outline', 'brain'],
  // States
  ...['information-outline', 'alert-circle-outline', 'help-circle-outline', 'wifi-off'],
];

const lines = [...NAMES].sort().map((name) => {
  const outline = drawing('mdi', name).body.match(/ d="([^"]+)"/)?.[1];
  return `  '${name}': '${outline}',`;
});

writeFileSync(
  path.join(ROOT, 'app/widgets/icons/drawings.ts'),
  `/** Outlines on a square of 24 units, from the Material Design Icons (Apache 2.0). Made by tools/icons/interface.ts. */
export const DRAWINGS = {
${lines.join('\n')}
} as const;
`,
);
console.log(`drawings.ts: ${lines.length} drawings`);
