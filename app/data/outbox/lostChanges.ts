import { strings } from '../../config/strings';
import { sessionOf } from '../../core/store/session';
import type { AppDispatch, GetState } from '../../core/store/types';
import { whenUntouched } from '../../platform/touches';
import { showLost } from '../failureAlerts';
import { initialSync, periodicSync } from '../sync/userRefresh';
import { changeLost, lossRead, type QueueEntry } from './network';
import type { QueuedAction } from './queuedRequest';

/** What is lost within this time is told together. */
const GATHERED = 1000;

/**
 * Tells the user once what could not be saved, and has the screens show what the server holds instead. Who closes the
 * app before reading it is told at the next start.
 */
export function lostChanges(dispatch: AppDispatch, getState: GetState) {
  let isDue = false;
  /** The children whose lists show what is lost; undefined for what belongs to none. */
  let outdated: (number | undefined)[] = [];
  const shown = new Set<string>();

  async function tell() {
    await whenUntouched();
    isDue = false;
    const user = sessionOf(getState())?.userId;
    const unread = getState().network.lost.filter((change) => change.user === user && !shown.has(change.id));
    if (unread.length > 0) {
      const ids = unread.map(({ id }) => id);
      for (const id of ids) shown.add(id);
      const isRead = { text: 'OK', onPress: () => dispatch(lossRead(ids)) };
      showLost(new Set(unread.map(({ line }) => line)), [isRead]);
    }
    if (outdated.length > 0) dispatch(outdated.includes(undefined) ? periodicSync() : initialSync());
    outdated = [];
  }

  const tellSoon = () => {
    if (!isDue) setTimeout(tell, GATHERED);
    isDue = true;
  };

  /** What is on screen is not what the server holds: the lists are asked for anew. */
  function showOthers({ user, kid }: QueueEntry) {
    if (sessionOf(getState())?.userId === user) outdated.push(kid);
    tellSoon();
  }

  return {
    tellSoon,
    showOthers,

    add(entry: QueueEntry, request?: QueuedAction) {
      const { id, user, kid } = entry;
      const what = request ? request.recipe.lost?.(request.meta.change) : strings('not_saved_entry');
      const name = kid === undefined ? undefined : getState().kids._wl_kids[kid]?.name;
      if (what) dispatch(changeLost({ id, user, line: name ? `${name}: ${what}` : what }));
      showOthers(entry);
    },
  };
}
