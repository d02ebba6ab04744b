import { strings } from '../../config/strings';
import type { Failure, Reply } from '../../data/http';
import type { DomainInfo } from './userRecords';

/** The step that follows for an e-mail address. */
export type NextStep =
  | { to: 'sign-up'; loginType: 'sign_up' | 'okta_login' }
  | { to: 'login' }
  | { to: 'organization'; domain: DomainInfo }
  /** As before, once the person's names are known. */
  | { to: 'names'; domain: DomainInfo }
  | { to: 'message'; text: string }
  | { to: 'refusal' };

/** Only the server knows that an address is wrong. If it has not answered, the message is another one. */
function failed(failure: Failure): NextStep {
  if ('userMessage' in failure) return { to: 'message', text: failure.userMessage ?? '' };
  switch (failure.why) {
    case 'no-network':
      return { to: 'message', text: strings('network_error') };
    case 'timeout':
      return { to: 'message', text: strings('something_went_wrong') };
    case 'server':
      return { to: 'message', text: strings('something_went_wrong_on_server') };
    default:
      return { to: 'refusal' };
  }
}

/** Reads the server's answer about the address. */
export function nextStep(reply: Reply<DomainInfo>): NextStep {
  if (!reply.ok) return failed(reply);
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
