import { strings } from '../../config/strings';
import { formateEmail, isValidAddress } from '../../core/helpers/emailAddress';
import { isOnList } from './people';
import type { SharedUserRecord } from './sharedUsers';

/** What is wrong with the address of somebody to be invited. */
export function addressProblem(typed: string): string | undefined {
  if (typed === '') return strings('email_is_required');
  return isValidAddress(formateEmail(typed)) ? undefined : strings('invalid_email');
}

interface Known {
  ownEmail?: string;
  /** Everybody on the child's list. */
  listed: readonly SharedUserRecord[];
  /** The person who is being edited and keeps the address, or who was picked from the list. */
  person?: SharedUserRecord;
}

/** Why a child cannot be shared with a valid address. */
export function addressRefusal(address: string, { ownEmail, listed, person }: Known): string | undefined {
  if (ownEmail && isOnList([{ email: ownEmail }], address)) return strings('cannot_enter_your_own_email_ID');
  const kept = person !== undefined && isOnList([person], address);
  return !kept && isOnList(listed, address) ? strings('kid_is_already_shared_with_current_user') : undefined;
}
