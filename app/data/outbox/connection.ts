import type { AppThunk } from '../../core/store/types';
import { connectionChanged } from './network';

/** What waits for the connection beside the queued requests. */
const waiting = new Map<string, () => void>();

let known: () => void;

/** Settles when the first connectivity check of this run has answered; before, the state holds the last run's result. */
export const connectionKnown = new Promise<void>((resolve) => {
  known = resolve;
});

/** Runs something once, at the next report that the device is connected. A second call under the same name replaces it. */
export function onceConnected(name: string, run: () => void) {
  waiting.set(name, run);
}

let reports = 0;

/** How often the device has been reported as connected. What was sent before the last report may never be answered. */
export const timesConnected = () => reports;

/** For the store's network layer. */
export function connectionReported(isConnected: boolean) {
  known();
  if (!isConnected) return;
  reports += 1;
  const due = [...waiting.values()];
  waiting.clear();
  for (const run of due) run();
}

let check = async () => false;

/** @param own tells whether the device is connected at this moment */
export function provideConnectionCheck(own: () => Promise<boolean>) {
  check = own;
}

/** After a request that has found no connection. False when there is one all the same: that request alone breaks. */
export const isCutOff = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  if (await check()) return false;
  dispatch(connectionChanged(false)); // so that the next good check reports a change
  return true;
};
