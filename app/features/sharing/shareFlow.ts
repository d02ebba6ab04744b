import { _wl_relationship_to_child } from '../../config/relationships';
import type { AccessChoices } from './access';
import { relationshipValue } from './people';
import type { SharedUserRecord } from './sharedUsers';

/** Who gets access, as entered in the first step. */
export interface InvitedPerson {
  email: string;
  name: string;
  /** The relationship to the child, in English. */
  relationStatus: string;
}

/** The way from the list of people through who somebody is to what they may do. */
export interface ShareFlow {
  step: 'overview' | 'settings' | 'access';
  /** Whose access is changed, or whom the user picked from those already known; none for somebody new. */
  selectedShareUser?: SharedUserRecord;
  /** Begun at an entry of the list. */
  isEdit: boolean;
  name: string;
  /** 0 until one is chosen. */
  relationship: number;
  /** The name was picked: no suggestions until the next keystroke. */
  itemClick: boolean;
  formData?: InvitedPerson;
  /** What the parent has chosen that the person may see and do, step by step. It stays while the address is corrected. */
  choices: ((now: AccessChoices) => AccessChoices)[];
  /** The address to which an invitation has been tried: it may have left although it has failed. */
  triedEmail?: string;
  settingsError: { name?: boolean; relationship?: boolean };
}

export const OVERVIEW: ShareFlow = {
  step: 'overview',
  isEdit: false,
  name: '',
  relationship: 0,
  itemClick: false,
  choices: [],
  settingsError: {},
};

export const NEW_PERSON: ShareFlow = { ...OVERVIEW, step: 'settings' };

/** Somebody was picked, or with nobody the wish to enter a new person. */
export const withPerson = (person?: SharedUserRecord): ShareFlow => ({
  ...NEW_PERSON,
  selectedShareUser: person,
  name: person?.name ?? '',
  relationship: relationshipValue(person?.relation),
  itemClick: true,
});

export const editing = (person: SharedUserRecord): ShareFlow => ({ ...withPerson(person), isEdit: true });

export const named = (flow: ShareFlow, name: string): ShareFlow => ({
  ...flow,
  name,
  itemClick: false,
  settingsError: name === '' ? { ...flow.settingsError, name: true } : {},
});

export const related = (flow: ShareFlow, relationship: number): ShareFlow => ({
  ...flow,
  relationship,
  settingsError: {},
});

/** What is still missing beside the address, or nothing. */
export const missingEntry = ({ relationship, name }: ShareFlow): keyof ShareFlow['settingsError'] | undefined =>
  relationship === 0 ? 'relationship' : name.trim() === '' ? 'name' : undefined;

export const withMissing = (flow: ShareFlow, missing: keyof ShareFlow['settingsError']): ShareFlow => ({
  ...flow,
  settingsError: { ...flow.settingsError, [missing]: true },
});

/** On to what the person may see and do. */
export function continued(flow: ShareFlow, email: string): ShareFlow {
  const relationStatus = _wl_relationship_to_child.find(({ value }) => value === flow.relationship)?.language.en ?? '';
  return { ...flow, step: 'access', formData: { email, name: flow.name, relationStatus }, settingsError: {} };
}

export const backToSettings = (flow: ShareFlow): ShareFlow => ({ ...flow, step: 'settings' });
