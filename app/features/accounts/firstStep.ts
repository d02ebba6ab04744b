import type { Reply } from '../../data/http';
import type { DomainInfo } from './userRecords';

/** Where an e-mail address leads. */
export type NextStep =
  | { to: 'sign-up'; loginType: 'sign_up' | 'okta_login' }
  | { to: 'login' }
  | { to: 'organization'; domain: DomainInfo }
  /** As before, once the person's names are known. */
  | { to: 'names'; domain: DomainInfo }
  | { to: 'message'; text: string }
  | { to: 'refusal' };

/** Reads the server's answer about the address. */
export function nextStep(reply: Reply<DomainInfo>): NextStep {
  if (!reply.ok) return 'userMessage' in reply ? { to: 'message', text: reply.userMessage ?? '' } : { to: 'refusal' };
  if (reply.status !== 200) return { to: 'refusal' };
  const domain = reply.data;
  switch (domain.code) {
    case 7001: // no account yet
      return { to: 'sign-up', loginType: 'sign_up' };
    case 1005: // an account
      return { to: 'login' };
    case 9009: // no account yet, at an organisation
      if (domain.auth_method === 'sso') return { to: 'sign-up', loginType: 'okta_login' };
      return domain.auth_method === 'domain' ? { to: 'sign-up', loginType: 'sign_up' } : { to: 'refusal' };
    case 9010: // an account at an organisation
      if (domain.auth_method === 'sso') return { to: 'organization', domain };
      return domain.auth_method === 'domain' ? { to: 'login' } : { to: 'refusal' };
    case 9014:
      return domain.auth_method === 'sso' ? { to: 'names', domain } : { to: 'refusal' };
    default:
      return { to: 'refusal' };
  }
}
