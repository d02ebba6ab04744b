import { sandboxForTests, signIn, until } from '../../test/openApp';
import { BASE_URL } from '../config/settings';
import type { AppThunk } from '../core/store/types';
import { getUserType } from '../features/accounts/account';
import { forgetFamily } from '../features/accounts/logout';
import { fetchEnrolledPage } from '../features/attendedClasses/enrolledPages';
import { browseClasses, fetchTopicPages } from '../features/classCatalogue/browse';
import { getUserFeedbackQuestions } from '../features/onboarding/feedbackActions';
import { store } from './store';
import { syncLists } from './syncLists';

// `Http.abortReads` gives up what is under way when a session ends. So whoever asks need not look who is signed in when the
// answer comes, unless it awaits something else, too, or notes a failure.

const sandbox = sandboxForTests();

let arrives = async (answer: Response) => answer;

beforeAll(() => {
  const send = globalThis.fetch;
  const { origin } = new URL(BASE_URL);
  globalThis.fetch = async (address, options) =>
    arrives(await send(String(address).replace(origin, sandbox.url), options));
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

it.each(QUESTIONS)('%s: the next user finds nothing of an answer that comes late', async (_, ask) => {
  const { dispatch, getState } = store;
  await signIn(sandbox, store, 'parent');
  let held = 0;
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  arrives = async (answer) => {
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
  expect(getState()).toEqual(before);
});
