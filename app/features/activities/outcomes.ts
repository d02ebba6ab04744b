import { COLORS } from '../../config/constants';
import type { GlyphName } from '../../config/glyphs';
import { strings, type TextKey } from '../../config/strings';
import type { HistoryKind, Mark } from '../children/marks';
import type { HistoryEntry } from '../children/records';
import { isDoneOn, isRated } from '../program/progress';

export interface ActivityOutcome {
  kind: HistoryKind;
  label: TextKey;
  icon: GlyphName;
  colour: string;
  isSet: (entry: HistoryEntry | undefined, day: string) => boolean;
}

/** The possible answers about an activity, in the order of the buttons. */
export const OUTCOMES: readonly ActivityOutcome[] = [
  {
    kind: 'archived',
    label: '329',
    icon: 'ico-too-easy-blue',
    colour: COLORS.primary,
    isSet: (entry) => (entry?.a ?? 0) > 0,
  },
  {
    kind: 'completed',
    label: 'just_Right',
    icon: 'ico-just-right-blue',
    colour: COLORS.grossMotorTint,
    // one verdict stands: found too easy or too difficult later, it was still done on that day
    isSet: (entry, day) => isDoneOn(entry, day) && !isRated(entry),
  },
  {
    kind: 'advanced',
    label: '327',
    icon: 'ico-too-difficult-blue',
    colour: COLORS.tooDifficult,
    isSet: (entry) => (entry?.h ?? 0) > 0,
  },
];

const SET: Record<HistoryKind, TextKey[]> = {
  completed: ['just_Right'],
  archived: ['329', '330'],
  advanced: ['327', '328'],
  favorites: ['203'],
};

/** The message after a mark. A second line says what follows from it. */
export function outcomeText(kind: HistoryKind, mark: Mark): string {
  if (mark === -1) return strings(kind === 'favorites' ? '204' : '206');
  return SET[kind].map((key) => strings(key)).join(' \n');
}
