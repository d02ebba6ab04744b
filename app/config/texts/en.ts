import { accounts } from './en/accounts';
import { activities } from './en/activities';
import { assistant } from './en/assistant';
import { children } from './en/children';
import { classes } from './en/classes';
import { controls } from './en/controls';
import { failures } from './en/failures';
import { feed } from './en/feed';
import { general } from './en/general';
import { milestones } from './en/milestones';
import { numbered } from './en/numbered';
import { onboarding } from './en/onboarding';
import { sharing } from './en/sharing';
import { unsaved } from './en/unsaved';

export const en = {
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
};
