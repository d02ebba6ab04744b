import { onCutOff } from '../data/http';
import { connectionChanged } from '../data/outbox/network';
import { onReachabilityChange, probe } from '../platform/connectivity';
import { store } from './store';

const INTERVAL = 30_000;

let started = false;

/** Keeps `isConnected` true to the facts for as long as the app runs. Only changes are reported, and the first result. */
export function watchConnectivity() {
  if (started) return;
  started = true;
  let asked = 0;
  let answered = 0;
  const isConnected = () => store.getState().network.isConnected;

  const check = async (mayReturn = true) => {
    asked += 1;
    const own = asked;
    const connected = await probe();
    if (own < answered) return; // a probe that began later knows better
    const isFirst = answered === 0;
    answered = own;
    if (isFirst || (connected !== isConnected() && (mayReturn || !connected))) {
      store.dispatch(connectionChanged(connected));
    }
  };

  check();
  setInterval(check, INTERVAL);
  onReachabilityChange(() => check());
  // A server that cannot be reached while others can would be asked without a pause if this reported a return.
  onCutOff(() => {
    if (asked === answered && isConnected()) check(false);
  });
}
