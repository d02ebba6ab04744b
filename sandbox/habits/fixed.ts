import type { Sandbox } from '../core/sandbox';
import type { Account } from '../core/state';

type Fields = Record<string, unknown>;

/** What a user sends for fields that cannot be changed counts as what is there. */
export function keepFixed({ state }: Sandbox, caller: Account, path: string, body: unknown): void {
  const sent = (body ?? {}) as Fields;
  const kid = state.kids.find(({ id }) => String(id) === String(sent.kid_id));
  if (path === '/kids' && kid) sent.gender = kid.gender;
  if (path === '/users') sent.last_name = caller.lastName;
}
