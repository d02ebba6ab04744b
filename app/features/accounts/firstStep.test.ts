import type { Reply } from '../../data/http';
import { type NextStep, nextStep } from './firstStep';
import type { DomainInfo } from './userRecords';

const answer = (code: number, auth_method: DomainInfo['auth_method'], status = 200): Reply<DomainInfo> => ({
  ok: true,
  status,
  data: { code, auth_method },
});

it.each<[string, Reply<DomainInfo>, Partial<NextStep>]>([
  ['an ordinary new address', answer(7001, null), { to: 'sign-up', loginType: 'sign_up' }],
  ['a new address, whatever the method', answer(7001, 'sso'), { to: 'sign-up', loginType: 'sign_up' }],
  ['an ordinary account', answer(1005, null), { to: 'login' }],
  ['a new member with a mailed code', answer(9009, 'domain'), { to: 'sign-up', loginType: 'sign_up' }],
  ['a new member of a provider', answer(9009, 'sso'), { to: 'sign-up', loginType: 'okta_login' }],
  ['a new member, another method', answer(9009, 'none'), { to: 'refusal' }],
  ['a member with a mailed code', answer(9010, 'domain'), { to: 'login' }],
  ['a member of a provider', answer(9010, 'sso'), { to: 'organization' }],
  ['a member without names', answer(9014, 'sso'), { to: 'names' }],
  ['an unknown code', answer(1, 'sso'), { to: 'refusal' }],
  ['another success status', answer(1005, null, 204), { to: 'refusal' }],
  [
    'a refused organisation',
    { ok: false, why: 'refused', status: 200, code: 7006, userMessage: 'Not here.' },
    { to: 'message', text: 'Not here.' },
  ],
  ['a refusal without a word', { ok: false, why: 'refused', status: 400 }, { to: 'refusal' }],
  ['an error page', { ok: false, why: 'server', status: 500 }, { text: 'Something went wrong on server' }],
  ['no answer', { ok: false, why: 'timeout' }, { text: 'Something went wrong' }],
  ['no connection', { ok: false, why: 'no-network' }, { text: 'No internet connection' }],
])('%s', (_, reply, expected) => {
  expect(nextStep(reply)).toMatchObject(expected);
});
