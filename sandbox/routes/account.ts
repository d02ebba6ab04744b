import type { FastifyInstance } from 'fastify';
import { endOtherSessions, endSession, hasEndedSession, userOf } from '../core/callers';
import { Refusal, toldWith200 } from '../core/refusal';
import type { Sandbox } from '../core/sandbox';
import { hashPassword, isPassword } from '../core/secrets';
import { email, filled, lang, read, text, trimmed } from '../core/shape';
import { accountWith, closeAccount } from '../model/accounts';
import { ownKids } from '../model/kids';

const USER_TYPES: Record<number, { en: string; es: string }> = {
  1: { en: 'Owner', es: 'Propietario' },
  2: { en: 'Primary Caregiver', es: 'Cuidador principal' },
  3: { en: 'Other Caregiver', es: 'Otro cuidador' },
  4: { en: 'Friends', es: 'Amigos' },
};

/** The signed-in user's own account. */
export function accountRoutes(api: FastifyInstance, sandbox: Sandbox): void {
  api.get('/users/:userId', (request) => {
    // The app signs out at this status, so that it stands for an ended session alone.
    if (hasEndedSession(request, sandbox)) throw new Refusal(403, 4001, 'the session has ended');
    const account = userOf(request, sandbox);
    const { professional } = account;
    return {
      data: {
        id: account.id,
        email: account.email,
        first_name: account.firstName,
        last_name: account.lastName,
        dob: null,
        pro: professional && { active_kids: ownKids(sandbox, account).length, max_kids: professional.maxKids },
        terms_of_use_accepted: account.termsAccepted,
        cdate: account.created,
        user_feedback_response_status: account.feedbackGiven,
        favorite_tips: account.likedTips.map((id) => ({ tip_id: id })),
        devices: Object.fromEntries(account.signOut.map((uuid) => [uuid, 1])),
      },
    };
  });

  api.put('/users', (request) => {
    const account = userOf(request, sandbox);
    let sent: ReturnType<typeof readProfile>;
    try {
      sent = readProfile(request.body);
    } catch (error) {
      throw toldWith200(1002, (error as Error).message);
    }
    const other = accountWith(sandbox, sent.email);
    if (other && other !== account) throw toldWith200(1005, 'the address is taken');
    account.firstName = sent.first_name;
    account.lastName = sent.last_name;
    account.email = sent.email;
    account.lang = sent.lang;
    if (sent.password !== '') account.password = hashPassword(sent.password);
    return {};
  });

  api.post('/users/:userId/update', (request) => {
    const account = userOf(request, sandbox);
    const sent = read(request.body, { oldPassword: trimmed, newPassword: filled });
    if (!isPassword(sent.oldPassword, account.password)) throw toldWith200(7004, 'wrong old password');
    if (sent.oldPassword === sent.newPassword) throw toldWith200(7003, 'the passwords are equal');
    account.password = hashPassword(sent.newPassword);
    return {};
  });

  api.put('/users/:userId/acceptterms', (request) => {
    const account = userOf(request, sandbox);
    account.termsAccepted = read(request.body, { terms_of_use_accepted: text }).terms_of_use_accepted;
    return {};
  });

  api.put('/logout', (request) => {
    const account = userOf(request, sandbox);
    const { uuid } = read(request.body, { uuid: text });
    endSession(request, sandbox);
    account.signOut = account.signOut.filter((listed) => listed !== uuid);
    return {};
  });

  api.delete('/users/:userId/deleteuseraccount', (request) => {
    const account = userOf(request, sandbox);
    endOtherSessions(request, sandbox);
    closeAccount(sandbox, account);
    return {};
  });

  api.get('/users/:userId/typeofusers', (request) => {
    const account = userOf(request, sandbox);
    const query = read(request.query, { lang });
    return { data: Object.fromEntries(account.userTypes.map((type) => [USER_TYPES[type]?.[query.lang], type])) };
  });
}

const readProfile = (body: unknown) =>
  read(body, { first_name: trimmed, last_name: trimmed, email, password: trimmed, lang });
