import { strings } from '../../config/strings';
import { sessionOf } from '../../core/store/session';
import type { AppDispatch, GetState } from '../../core/store/types';
import { showAlert } from '../../platform/alert';
import { initialSync, periodicSync } from '../sync/userRefresh';
import type { QueueEntry } from './network';
import type { QueuedAction } from './queuedRequest';

/** What is lost within this time is told together. */
const GATHERED = 1000;

/** Tells the user once what could not be saved, and has the screens show what the server holds instead. */
export function lostChanges(dispatch: AppDispatch, getState: GetState) {
  let lost: { line?: string; kid?: number }[] = [];

  function tell() {
    const lines = new Set(lost.flatMap(({ line }) => line ?? []));
    if (lines.size > 0) showAlert(strings('something_went_wrong'), [strings('not_saved'), ...lines].join('\n'));
    dispatch(lost.every(({ kid }) => kid !== undefined) ? initialSync() : periodicSync());
    lost = [];
  }

  return ({ user, kid }: QueueEntry, request?: QueuedAction) => {
    if (sessionOf(getState())?.userId !== user) return;
    const what = request ? request.recipe.lost?.(...request.meta.args) : strings('not_saved_entry');
    const name = kid === undefined ? undefined : getState().kids._wl_kids[kid]?.name;
    if (lost.length === 0) setTimeout(tell, GATHERED);
    lost.push({ line: what && name ? `${name}: ${what}` : what, kid });
  };
}
