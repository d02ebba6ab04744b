import { firstState } from '../../core/navigation/service';
import type { AppDispatch } from '../../core/store/types';
import { Database } from '../../data/database';
import { connectionChanged, requestQueued } from '../../data/outbox/network';
import { showAlert } from '../../platform/alert';
import { sendEvent } from '../../platform/analytics';
import { endedSessions } from '../../platform/tokenVault';
import { getKids } from '../children/kidsActions';
import { areKidsKnown } from '../children/selectors';
import { getUser } from './account';
import { deleteAccFeedbackQuestions } from './deletion';
import { editUser } from './editUser';
import { goodbyeSaid } from './goodbye';
import { endNotedSession, logout } from './logout';
import { forgotPassword, resetPassword, updatePassword } from './password';
import { login } from './signIn';
import { addUser, type SignUpRecord, signInWithCode } from './signUp';

jest.mock('../../platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('../../platform/analytics', () => ({ sendEvent: jest.fn() }));
jest.useFakeTimers();

const { makeStore } = jest.requireActual<typeof import('../../shell/store')>('../../shell/store');

const PASSWORD = 'secret-1';
const TOKEN = 'token-of-the-session';

type Answer = { status: number; code?: number; userMessage?: string; data?: object } | 'no connection' | 'never';

/** By method and path; everything else is answered by an empty success. */
let answers: Record<string, Answer>;
let asked: string[];

function respond({ status, data, ...refusal }: Exclude<Answer, string>) {
  const isRefused = status >= 400 || refusal.code || refusal.userMessage;
  const body = isRefused ? { errors: [refusal] } : (data ?? {});
  return { status, text: async () => JSON.stringify(body) };
}

function answer(address: string, { method = 'GET', signal }: RequestInit = {}) {
  const name = `${method} ${/v4\.8\/([^?]*)/.exec(address)?.[1]}`;
  asked.push(name);
  const given = answers[name] ?? { status: 200 };
  if (given === 'no connection') return Promise.reject(new TypeError('Network request failed'));
  if (given !== 'never') return Promise.resolve(respond(given));
  return new Promise((_, reject) => signal?.addEventListener('abort', () => reject(new Error('Aborted'))));
}

let store: ReturnType<typeof makeStore>;

beforeEach(() => {
  jest.clearAllMocks();
  endedSessions.clear();
  asked = [];
  answers = { 'GET token': { status: 200, data: { token: 'public' } } };
  globalThis.fetch = jest.fn(answer) as unknown as typeof fetch;
  store = makeStore();
});

const alerts = () => jest.mocked(showAlert).mock.calls.map(([title, message]) => `${title}${message ?? ''}`);

const member: SignUpRecord = {
  first_name: 'Ana',
  last_name: '',
  email: 'ana@example.test',
  password: PASSWORD,
  lang: 'en',
  auth0_verified: 0,
};
const { email } = member;

const steps = {
  signIn: (dispatch: AppDispatch) => dispatch(login({ email, password: PASSWORD, parent: 'LOGIN' })),
  forgotten: (dispatch: AppDispatch) => dispatch(login({ email, password: '', parent: 'LOGIN' })),
  signUp: (dispatch: AppDispatch) => dispatch(addUser(member, 'ADD_USER')),
  code: (dispatch: AppDispatch) => dispatch(signInWithCode(member, '123456')),
  save: (dispatch: AppDispatch) => dispatch(editUser({ names: { first_name: 'Ana' }, lang: 'en' })),
  change: (dispatch: AppDispatch) => dispatch(updatePassword({ oldPassword: PASSWORD, newPassword: PASSWORD })),
  mail: (dispatch: AppDispatch) => dispatch(forgotPassword(email)),
  reset: (dispatch: AppDispatch) => dispatch(resetPassword('link', email, PASSWORD)),
  remove: (dispatch: AppDispatch) =>
    dispatch(deleteAccFeedbackQuestions({ response_1: '1', response_2: '0', response_3: '0', response_other: '' })),
};

const domain = (auth_method?: string | null) => ({ status: 200, data: { data: { code: 7001, auth_method } } });
const ordinary = { 'POST users/b2b/verifydomain': domain(null) };

it.each<[step: keyof typeof steps, answers: Record<string, Answer>, alert: string | undefined]>([
  ['signIn', { 'POST login': { status: 401, code: 7002 } }, undefined],
  ['signIn', { 'POST login': { status: 401, code: 7001 } }, 'Account not foundDo you want to create an account?'],
  ['signIn', { 'POST login': { status: 401, code: 7007 } }, 'Email belong to B2B but not verified'],
  ['signIn', { 'POST login': { status: 401 } }, 'Something went wrong'],
  ['signIn', { 'POST login': { status: 200 } }, 'Something went wrong on server'],
  ['signIn', { 'POST login': { status: 500 } }, 'Something went wrong'],
  ['signIn', { 'POST login': { status: 400, code: 1002 } }, 'Something went wrong'],
  ['signIn', { 'POST login': { status: 403 } }, 'Something went wrong'],
  ['signIn', { 'POST login': 'never' }, 'Something went wrong'],
  ['forgotten', { 'POST login': { status: 401, code: 7002 } }, 'Do you want to reset your password?'],
  ['signUp', { 'POST users/b2b/verifydomain': 'never' }, 'Failed'],
  ['signUp', { 'POST users/b2b/verifydomain': { status: 200 } }, 'Failed'],
  ['signUp', { 'POST users/b2b/verifydomain': domain('sso') }, 'Please register with Okta sign up'],
  ['signUp', { 'POST users/b2b/verifydomain': { status: 200, code: 7006, userMessage: 'Not here.' } }, 'Not here.'],
  [
    'signUp',
    { ...ordinary, 'POST users': { status: 200, code: 1005 }, 'POST login': { status: 401, code: 7002 } },
    'User already registered',
  ],
  ['signUp', { ...ordinary, 'POST users': { status: 400, code: 1002 } }, 'Invalid ID supplied.'],
  ['signUp', { ...ordinary, 'POST users': 'no connection' }, 'Something went wrong'],
  ['signUp', { 'POST users/b2b/verifydomain': domain('domain'), 'POST users': 'never' }, 'Something went wrong'],
  ['signUp', { ...ordinary, 'POST users': { status: 201 }, 'POST login': { status: 500 } }, 'Something went wrong'],
  ['code', { 'POST users/b2b/verify': { status: 401, code: 9003 } }, 'Invalid Verification code'],
  ['code', { 'POST users/b2b/verify': { status: 400, userMessage: 'Too late.' } }, 'Too late.'],
  ['code', { 'POST users/b2b/verify': 'no connection' }, 'No internet connection'],
  ['save', { 'PUT users': { status: 200, code: 1005 } }, 'Email already exists'],
  ['save', { 'PUT users': { status: 500 } }, 'Internal server error'],
  ['save', { 'PUT users': 'never' }, 'No internet connection'],
  ['change', { 'POST users/1/update': { status: 200, code: 7004 } }, 'Invalid old password'],
  ['change', { 'POST users/1/update': { status: 401 } }, 'Unauthorized'],
  ['change', { 'POST users/1/update': 'no connection' }, 'No internet connection'],
  ['mail', { 'POST users/password/recovery': { status: 400 } }, 'Invalid ID supplied.'],
  ['mail', { 'POST users/password/recovery': 'never' }, 'No internet connection'],
  ['reset', { 'POST users/reset': { status: 401, code: 4001 } }, 'Unauthorized'],
  ['reset', { 'POST users/reset': 'never' }, 'No internet connection'],
  ['remove', { 'DELETE users/1/deleteuseraccount': { status: 200, code: 1002 } }, 'Validation failed'],
  ['remove', { 'DELETE users/1/deleteuseraccount': 'no connection' }, 'No internet connection'],
])('%s, answered by %j: %s', async (step, given, alert) => {
  Object.assign(answers, given);
  const changesAccount = ['save', 'change', 'remove'].includes(step);
  if (changesAccount) store.dispatch({ type: 'LOGIN_SUCCESS', payload: { userId: 1, token: TOKEN } });
  const ended = steps[step](store.dispatch);
  await jest.advanceTimersByTimeAsync(60_000);

  expect(alerts()).toEqual(alert === undefined ? [] : [alert]);
  expect(await ended).not.toBe('SUCCESS');
  const state = store.getState();
  const { addingUser, editingUser, updatingPassword } = state.user;
  const busy = {
    addingUser,
    editingUser,
    updatingPassword,
    in: state.login.loading,
    reset: state.resetPassword.loading,
  };
  expect(Object.values(busy)).not.toContain(true);
  expect(Boolean(state.login.payload)).toBe(changesAccount);
  expect(JSON.stringify([state, jest.mocked(sendEvent).mock.calls])).not.toContain(PASSWORD);
});

const account = { status: 200, data: { data: { code: 1005, auth_method: null } } };

describe.each<[step: keyof typeof steps, request: string, refusal: Answer, domain: Answer]>([
  ['signUp', 'POST users', { status: 200, code: 1005 }, account],
  ['code', 'POST users/b2b/verify', { status: 401, code: 9003 }, account],
  ['change', 'POST users/1/update', { status: 200, code: 7004 }, account],
  ['reset', 'POST users/reset', { status: 401, code: 4001 }, account],
  ['remove', 'DELETE users/1/deleteuseraccount', { status: 401, code: 4001 }, domain()],
])('%s has arrived although its answer was lost', (step, request, refusal, address) => {
  beforeEach(() => {
    answers['POST users/b2b/verifydomain'] = address;
    answers['POST login'] = { status: 200, data: { userId: 1, token: TOKEN } };
    if (step !== 'change' && step !== 'remove') return;
    store.dispatch({ type: 'LOGIN_SUCCESS', payload: { userId: 1, token: TOKEN } });
    store.dispatch({ type: 'GET_USER_SUCCESS', user: { id: 1, email } });
  });

  const alertsOf = async (given: Answer) => {
    jest.mocked(showAlert).mockClear();
    answers[request] = given;
    steps[step](store.dispatch);
    await jest.advanceTimersByTimeAsync(10_000);
    return alerts().length;
  };

  it('and is told so', async () => {
    expect(await alertsOf('no connection')).toBe(0);
  });

  it('and is not refused at the next try, when nothing could tell before', async () => {
    const known = { ...answers };
    answers['POST login'] = 'no connection';
    // a sign-up asks there before it begins
    answers['POST users/b2b/verifydomain'] = step === 'signUp' ? domain(null) : 'no connection';
    expect(await alertsOf('no connection')).toBe(1);
    Object.assign(answers, known);
    expect(await alertsOf(refusal)).toBe(0);
  });
});

it('tells that a mailed link no longer counts when an earlier try has not arrived', async () => {
  answers['POST users/reset'] = 'no connection';
  steps.reset(store.dispatch);
  await jest.advanceTimersByTimeAsync(10_000);
  jest.mocked(showAlert).mockClear();
  answers['POST users/reset'] = { status: 401, code: 4001 };
  answers['POST login'] = { status: 401, code: 7002 };
  steps.reset(store.dispatch);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(alerts()).toHaveLength(1);
});

it('says that there is no connection when that is known', async () => {
  store.dispatch(connectionChanged(false));
  answers['POST login'] = 'no connection';
  steps.signIn(store.dispatch);
  await jest.advanceTimersByTimeAsync(1000);
  expect(alerts()).toEqual(['No internet connection']);
});

it.each([
  ['in the envelope', { data: { code: 1007 } }],
  ['beside it', { data: {}, code: '1007' }],
  ['alone', { code: 1007 }],
])('learns that a code was mailed: %s', async (_, data) => {
  Object.assign(answers, { 'POST users/b2b/verifydomain': domain('domain'), 'POST users': { status: 201, data } });
  const ended = steps.signUp(store.dispatch);
  await jest.advanceTimersByTimeAsync(1000);
  expect(await ended).toMatchObject({ data: { code: 1007 } });
});

it('renews the public token once, with the same attempt', async () => {
  answers['POST login'] = { status: 403 };
  steps.signIn(store.dispatch);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(asked.filter((name) => name === 'POST login')).toHaveLength(2);
});

it("keeps the loader until the family is there, also where somebody else's data had to go first", async () => {
  store.dispatch({ type: 'GET_USER_SUCCESS', user: { id: 5 } });
  answers['POST login'] = { status: 200, data: { userId: 1, token: TOKEN } };
  answers['GET users/1/kids'] = 'never';
  steps.signIn(store.dispatch);
  await jest.advanceTimersByTimeAsync(4000);
  expect(store.getState().login).toMatchObject({ loading: true, payload: { userId: 1 } });
  await jest.advanceTimersByTimeAsync(4000); // not until the request has run out of time
  expect(store.getState().login.loading).toBe(false);

  // the home feed opens, and must not call this a family without children
  expect(areKidsKnown(store.getState())).toBe(false);
  await jest.advanceTimersByTimeAsync(20_000);
  answers['GET users/1/kids'] = { status: 200, data: { data: [] } };
  await store.dispatch(getKids(true));
  expect(areKidsKnown(store.getState())).toBe(true);
});

it('saves the account soon, though it cannot be read just now', async () => {
  store.dispatch({ type: 'LOGIN_SUCCESS', payload: { userId: 1, token: TOKEN } });
  answers['GET users/1'] = 'never';
  steps.save(store.dispatch);
  await jest.advanceTimersByTimeAsync(4000);
  expect(asked).toContain('PUT users');
});

it('forgets with the session that its password was changed', async () => {
  store.dispatch({ type: 'LOGIN_SUCCESS', payload: { userId: 1, token: TOKEN } });
  steps.change(store.dispatch);
  await jest.advanceTimersByTimeAsync(1000);
  expect(store.getState().login.payload).toBe('');
  expect(store.getState().user.updatePasswordSuccess).toBe(false); // it would close the next user's form at once
});

it('signs out at once while the database has much to do', async () => {
  store.dispatch({ type: 'LOGIN_SUCCESS', payload: { userId: 1, token: TOKEN } });
  store.dispatch({ type: 'GET_USER_SUCCESS', user: { id: 1 } });
  const busy = jest.spyOn(Database, 'clearClassTable').mockReturnValue(new Promise(() => {}));
  jest.spyOn(Database, 'clearClassPositionsTable').mockReturnValue(new Promise(() => {}));
  store.dispatch(logout());
  await jest.advanceTimersByTimeAsync(100);
  expect(busy).toHaveBeenCalled();
  expect(store.getState()).toMatchObject({ login: { payload: '' }, user: { user: {} }, logout: { loggingOut: false } });
});

it('signs out although the server never answers, and only once; a new sign-in waits for it', async () => {
  store.dispatch({ type: 'LOGIN_SUCCESS', payload: { userId: 1, token: TOKEN } });
  answers['PUT logout'] = 'never';
  store.dispatch(logout());
  store.dispatch(logout());
  await jest.advanceTimersByTimeAsync(100);
  expect(store.getState()).toMatchObject({ login: { payload: '' }, logout: { loggingOut: false } });
  steps.signIn(store.dispatch);
  await jest.advanceTimersByTimeAsync(4000);
  expect(asked).toEqual(['PUT logout']);
  await jest.advanceTimersByTimeAsync(4000);
  expect(asked).toContain('POST login');
});

it.each<[when: string, then: (dispatch: AppDispatch) => unknown]>([
  [
    'the connection is back',
    (dispatch) => [false, true].map((isConnected) => dispatch(connectionChanged(isConnected))),
  ],
  ['the app starts anew', () => makeStore().dispatch(goodbyeSaid())],
  ['somebody signs in', steps.signIn],
])('a logout that the server has not heard of is told when %s', async (_, then) => {
  store.dispatch({ type: 'LOGIN_SUCCESS', payload: { userId: 1, token: TOKEN } });
  answers['PUT logout'] = 'no connection';
  store.dispatch(logout());
  await jest.advanceTimersByTimeAsync(1000);
  answers['PUT logout'] = { status: 200 };
  asked = [];
  then(store.dispatch);
  await jest.advanceTimersByTimeAsync(1000);
  expect(asked[0]).toBe('PUT logout');
  const [, request] = jest.mocked(fetch).mock.calls.findLast(([address]) => /logout/.test(String(address))) ?? [];
  expect(request?.headers).toMatchObject({ Authorization: `Bearer ${TOKEN}` });
  expect(await endedSessions.load()).toBeUndefined();
});

it.each<[what: string, end: (dispatch: AppDispatch) => unknown]>([
  ['a logout waits for what was just entered', (dispatch) => dispatch(logout())],
  ['the app says goodbye to a deleted account', steps.remove],
])('is signed out when it was closed while %s', async (_, end) => {
  store.dispatch({ type: 'LOGIN_SUCCESS', payload: { userId: 1, token: TOKEN } });
  store.dispatch(requestQueued({ id: '1', function: 'addChat', change: {}, user: 1, key: '' }));
  end(store.dispatch);
  await jest.advanceTimersByTimeAsync(1000);
  const slices = JSON.parse(JSON.stringify(store.getState()));
  expect(slices.login.payload).toMatchObject({ userId: 1 });

  const next = makeStore();
  next.dispatch({ type: 'STATE_LOADED', slices });
  next.dispatch(endNotedSession());
  expect(next.getState().login.payload).toBe('');
});

it.each(['reset', 'signIn'] as const)('%s: nothing is left of a user whose account could not be had', async (step) => {
  store.dispatch({ type: 'LOGIN_SUCCESS', payload: { userId: 5, token: TOKEN } });
  store.dispatch({ type: 'ADD_CHAT_GPT', payload: { role: 'user', content: 'About us' } });
  answers['POST login'] = { status: 200, data: { userId: 1, token: 'next' } };
  steps[step](store.dispatch);
  await jest.advanceTimersByTimeAsync(1000);
  expect(store.getState().chatgpt.chatgptData).toEqual([]);
  if (step === 'reset') expect(firstState()?.routes).toEqual([{ name: 'Login' }]); // and no page of the family below
});

it('signs out a device that was signed out on another one', async () => {
  store.dispatch({ type: 'SAVE_UUID', uuid: 'this one', madeOn: '' });
  store.dispatch({ type: 'LOGIN_SUCCESS', payload: { userId: 1, token: TOKEN } });
  const askFor = async (devices: object) => {
    answers['GET users/1'] = { status: 200, data: { data: { id: 1, email, devices } } };
    await store.dispatch(getUser());
    await jest.advanceTimersByTimeAsync(100);
    return store.getState().login.payload;
  };
  expect(await askFor({ other: 1 })).toMatchObject({ userId: 1 });
  expect(await askFor({ 'this one': 1 })).toBe('');
});
