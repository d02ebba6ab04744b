import type { Sandbox } from '../core/sandbox';
import type { Account } from '../core/state';

const normal = (email: string) => email.trim().toLowerCase();

export const accountWith = ({ state }: Sandbox, email: string): Account | undefined =>
  normal(email) === '' ? undefined : state.accounts.find((account) => account.email === normal(email));

export const blankAccount = (id: number, email: string, created: string): Account => ({
  id,
  email: normal(email),
  password: null,
  firstName: '',
  lastName: '',
  lang: 'en',
  companyName: '',
  professional: null,
  termsAccepted: null,
  feedbackGiven: 0,
  created,
  verified: true,
  signOut: [],
  likedTips: [],
  likedVideos: [],
  bookmarkedArticles: [],
  bookmarkedClasses: [],
  userTypes: [2, 3],
  classesAttended: 0,
});

export function newAccount(sandbox: Sandbox, email: string): Account {
  const account = blankAccount(sandbox.nextId('accounts'), email, sandbox.now());
  sandbox.state.accounts.push(account);
  return account;
}

/** Leaves the record, so that the running session can still end; its address is free again. */
export function closeAccount(sandbox: Sandbox, account: Account): void {
  const { state } = sandbox;
  const owned = new Set(state.kids.filter(({ ownerId }) => ownerId === account.id).map(({ id }) => id));
  state.kids = state.kids.filter(({ id }) => !owned.has(id));
  state.shares = state.shares.filter(({ kidId, userId }) => !owned.has(kidId) && userId !== account.id);
  for (const kid of state.kids) kid.reminders = kid.reminders.filter(({ userId }) => userId !== account.id);
  state.enrolments = state.enrolments.filter(({ userId }) => userId !== account.id);
  Object.assign(account, blankAccount(account.id, '', account.created));
}
