import { sandboxForTests, signIn, until } from '../../test/openApp';
import { BASE_URL } from '../config/settings';
import type { AppThunk } from '../core/store/types';
import { getUserType } from '../features/accounts/account';
import { editUser } from '../features/accounts/editUser';
import { forgetFamily } from '../features/accounts/logout';
import { updatePassword } from '../features/accounts/password';
import { fetchEnrolledPage } from '../features/attendedClasses/enrolledPages';
import { addChild, deleteKid, editChild } from '../features/children/addChildActions';
import { storeWaitingKid } from '../features/children/addChildKeys';
import { browseClasses, fetchTopicPages } from '../features/classCatalogue/browse';
import { getUserFeedbackQuestions } from '../features/onboarding/feedbackActions';
import { store } from './store';
import { syncLists } from './syncLists';

const mockLedTo = jest.fn();
jest.mock('../core/navigation/service', () => ({
  ...jest.requireActual('../core/navigation/service'),
  resetAndNavigate: (name: string) => mockLedTo(name),
}));
const mockAlert = jest.fn();
jest.mock('../platform/alert', () => ({ showAlert: (...texts: string[]) => mockAlert(texts) }));

// `Http.abortReads` gives up what is under way when a session ends. So whoever asks need not look who is signed in when the
// answer comes, unless it awaits something else, too, or notes a failure.

const sandbox = sandboxForTests();

let arrives = async (answer: Response, _method?: string) => answer;

beforeAll(() => {
  const send = globalThis.fetch;
  const { origin } = new URL(BASE_URL);
  globalThis.fetch = async (address, options) =>
    arrives(await send(String(address).replace(origin, sandbox.url), options), options?.method);
});

type Question = [name: string, ask: () => AppThunk<Promise<unknown>>];

const { family, user } = syncLists();

/** What is asked for the signed-in user and kept in the store. */
const QUESTIONS: Question[] = [
  ...[...family, ...user].map(
    (step): Question => [step.name || 'getKids', () => async (dispatch) => dispatch(step('en'))],
  ),
  ['getUserType', () => getUserType('en')],
  ['getUserFeedbackQuestions', getUserFeedbackQuestions],
  ['browseClasses', () => browseClasses('en')],
  ['fetchTopicPages', () => fetchTopicPages('3,9')],
  ['fetchEnrolledPage', () => fetchEnrolledPage({ list: 'ondemand', offset: 0, pagecount: 10 })],
];

/** The session of one user ends while answers are on their way, and another signs in. */
async function changeUser(ask: () => AppThunk<Promise<unknown>>, isHeld: (method?: string) => boolean) {
  const { dispatch, getState } = store;
  let held = 0;
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  arrives = async (answer, method) => {
    if (!isHeld(method)) return answer;
    held += 1;
    await released;
    return answer;
  };
  const asked = dispatch(ask());
  await until(() => held > 0);

  dispatch(forgetFamily());
  arrives = async (answer) => answer;
  await signIn(sandbox, store, 'ages');
  const before = getState();
  release();
  await asked;
  await new Promise((resolve) => setTimeout(resolve, 50)); // what it leads to
  return before;
}

it.each(QUESTIONS)('%s: the next user finds nothing of an answer that comes late', async (_, ask) => {
  await signIn(sandbox, store, 'parent');
  const before = await changeUser(ask, () => true);
  expect(store.getState()).toEqual(before);
});

const born = { prenatal: false, dob: '2020-05-04', duedate: '', genderIndex: 0, relationship: 2 } as const;

it.each<Question>([
  ['the account', () => editUser({ names: { first_name: 'Ada' }, lang: 'es' })],
  ['a password', () => updatePassword({ oldPassword: 'test1234', newPassword: 'another1' })],
  ['a child', () => editChild({ firstname: 'Ada' })],
  [
    'a new child',
    () => async (dispatch) => {
      await storeWaitingKid({ ...born, name: 'Ada', photo: undefined });
      await dispatch(addChild());
    },
  ],
  ['a removal', () => (dispatch, getState) => dispatch(deleteKid(getState().kids.kids[0]?.id ?? 0))],
])('%s: a late answer to what the last user has saved does nothing to the next', async (_, save) => {
  await signIn(sandbox, store, 'parent');
  await Promise.all(family.map((step) => store.dispatch(step('en'))));
  const { login, kids, language } = await changeUser(save, (method) => method !== undefined);
  expect(store.getState()).toMatchObject({ login, kids, language });
  expect([mockLedTo.mock.calls, mockAlert.mock.calls]).toEqual([[], []]);
});
