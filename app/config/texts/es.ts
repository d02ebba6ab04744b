import type { en } from './en';
import { accounts } from './es/accounts';
import { activities } from './es/activities';
import { assistant } from './es/assistant';
import { children } from './es/children';
import { classes } from './es/classes';
import { controls } from './es/controls';
import { failures } from './es/failures';
import { feed } from './es/feed';
import { general } from './es/general';
import { milestones } from './es/milestones';
import { numbered } from './es/numbered';
import { onboarding } from './es/onboarding';
import { sharing } from './es/sharing';
import { unsaved } from './es/unsaved';

export const es = {
  ...accounts,
  ...activities,
  ...assistant,
  ...children,
  ...classes,
  ...controls,
  ...failures,
  ...feed,
  ...general,
  ...milestones,
  ...numbered,
  ...onboarding,
  ...sharing,
  ...unsaved,
  birthday_spanish: 'Cumpleaños', // the English birthday picture already says it
} satisfies Record<keyof typeof en | 'birthday_spanish', string>;
