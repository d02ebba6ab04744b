/*
 * Lists the signs as short rows and maps them to picture descriptions that make.ts saves. SIGNS
 * become a bare drawing on a transparent square, BUTTONS a white drawing on a disc, and one arrow
 * is written as a path by hand. The three kinds name their files through v4, so a row holds a name
 * without folder or ending.
 */
import path from 'node:path';
import { BLUE, circle, INK, symbol } from './art';
import type { Picture } from './output';

/** Small signs of one colour: tabs, menu rows, controls. */

const GREEN = '#97C940';
const GREY = '#99A4B8';
/**
 * Signs in this colour have no ground of their own, so they can be seen only where the app puts a
 * colour behind them.
 */
const WHITE = '#FFFFFF';

/**
 * The file is relative to the v4 folder; a leading "../" puts it one folder higher.
 */
type Sign = [file: string, drawing: string, colour: string];

const SIGNS: Sign[] = [
  // Tab bar: the filled drawing marks the open tab.
  ['../feedFill', 'house-fill', BLUE],
  ['../feed', 'house', GREY],
  ['../activityFill', 'puzzle-piece-fill', BLUE],
  ['../activity', 'puzzle-piece', GREY],
  ['../milestoneFill', 'flag-pennant-fill', BLUE],
  ['../milestone', 'flag-pennant', GREY],
  ['../classFill', 'chalkboard-teacher-fill', BLUE],
  ['../class', 'chalkboard-teacher', GREY],
  ['../articlesFill', 'graduation-cap-fill', BLUE],
  ['../articles', 'graduation-cap', GREY],
  ['../new_articles', 'book-open-text-fill', BLUE],
  ['../new_articles_disable', 'book-open-text', GREY],
  ['../myBabyFill', 'baby-fill', BLUE],
  ['../myBaby', 'baby', GREY],

  // Header and menu
  ['../menu', 'list-bold', WHITE],
  ['../tutorial', 'play-circle', BLUE],
  ['../editAcct', 'user-gear', BLUE],
  ['../terms', 'question', BLUE],
  ['../contact', 'envelope-simple', BLUE],
  ['../about', 'info', BLUE],
  ['../review', 'star', BLUE],
  ['../privacy', 'shield-check', BLUE],

  // Dates, reminders, materials
  ['calendar', 'calendar-blank', BLUE],
  ['birthday', 'cake', '#775CA7'],
  ['materials', 'basket', BLUE],
  ['alarm', 'alarm', BLUE],
  ['reminderList', 'alarm-fill', BLUE],
  ['reminderOff', 'alarm', '#BEC7D7'],
  ['editIcon', 'pencil-simple', GREY],

  // Classes
  ['ondemand', 'monitor-play-fill', WHITE],
  ['live', 'broadcast-fill', WHITE],
  ['completedCheck', 'check-bold', GREEN],
  ['plus', 'plus-bold', BLUE],
  ['scheduled_for', 'calendar-check-fill', WHITE],
  ['add_to_calendar', 'calendar-plus', BLUE],
  ['suggest_class_card', 'calendar-plus-fill', WHITE],
  ['lesson_expired', 'clock-countdown', '#BEC7D7'],
  ['pdf', 'file-pdf-fill', '#E36275'],
  ['pngImage', 'file-image-fill', '#26BFB1'],

  // Controls
  ['icon_add', 'plus-circle', GREEN],
  ['ico-add', 'plus-circle-fill', GREEN],
  ['icon-add-picture', 'camera-plus-fill', '#BEC7D7'],
  ['down', 'caret-down-bold', GREY],
  ['marker', 'caret-down-fill', BLUE],
  ['send', 'paper-plane-right-fill', BLUE],
  ['../icon_arrow-left-line', 'arrow-left-bold', INK],
];

/** Signs on a round ground, so that they show on any picture. */
const BUTTONS: [file: string, drawing: string, ground: string, share: number][] = [
  ['play', 'play-fill', BLUE, 0.94],
  ['replayButton', 'arrow-clockwise-bold', BLUE, 0.94],
  ['lessonPlay', 'play-fill', GREEN, 0.94],
  ['trash', 'trash-fill', '#E36275', 0.94],
  // Shown at 200 points and more: the control is its middle, the rest is room to tap.
  ['videoPlay', 'play-fill', 'rgba(33,56,88,0.72)', 0.3],
];

/**
 * Joining also resolves the dots: "../feed" becomes src/assets/images/feed.png. The posix variant
 * keeps forward slashes on every system.
 */
const v4 = (file: string) => path.posix.join('src/assets/images/v4', `${file}.png`);

/**
 * A sign fills its 32 units and comes out 128 pixels wide. For a button the share sizes disc and
 * drawing together: 0.94 gives a radius of 47 and a drawing of about 51, at 200 pixels for the
 * whole. With 0.3 the radius is only 15, so the scale rises from 2 to 6; the disc is then 180
 * pixels across in a picture of 600, where scale 2 would leave it 60.
 */
export const symbolPictures: Picture[] = [
  ...SIGNS.map(([file, drawing, colour]) => ({
    file: v4(file),
    width: 32,
    height: 32,
    scale: 4,
    layers: [symbol(drawing, colour, { x: 16, y: 16, size: 32 })],
  })),
  ...BUTTONS.map(([file, drawing, colour, share]) => ({
    file: v4(file),
    width: 100,
    height: 100,
    scale: share < 0.5 ? 6 : 2,
    layers: [circle(50, 50, 50 * share, colour), symbol(drawing, WHITE, { x: 50, y: 50, size: 54 * share })],
  })),
  {
    file: v4('arrow_right_shadow'),
    width: 20,
    height: 20,
    scale: 4,
    layers: [
      '<path d="M1 1 L15 10 L1 19" fill="#FFFFFF" stroke="#99A0AC" stroke-opacity="0.45" stroke-width="1.2" stroke-linejoin="round"/>',
    ],
  },
];
