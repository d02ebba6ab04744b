import { onCutOff } from '../data/http';
import { connectionChanged } from '../data/outbox/network';
import { onReachabilityChange, probe } from '../platform/connectivity';
import { store } from './store';

const INTERVAL = 30_000;
/** While nothing can be reached: a short gap must end as soon as it is over. */
const INTERVAL_OFFLINE = 5000;

let started = false;

/** Keeps `isConnected` true to the facts for as long as the app runs. Only changes are reported, and the first result. */
export function watchConnectivity() {
  if (started) return;
  started = true;
  let asked = 0;
  let answered = 0;
  let soon: ReturnType<typeof setTimeout> | undefined;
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
    clearTimeout(soon);
    if (!connected) soon = setTimeout(check, INTERVAL_OFFLINE);
  };

  check();
  setInterval(check, INTERVAL);
  onReachabilityChange(() => check());
  // A server that cannot be reached while others can would be asked without a pause if this reported a return.
  onCutOff(() => {
    if (asked === answered && isConnected()) check(false);
  });
}
