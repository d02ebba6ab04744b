import { watchRequests } from '../data/http';
import { provideConnectionCheck } from '../data/outbox/connection';
import { connectionChanged } from '../data/outbox/network';
import { onReachabilityChange, probe } from '../platform/connectivity';
import { store } from './store';

const INTERVAL = 30_000;
/** While offline it checks more often, so that a short gap ends as soon as it is over. */
const INTERVAL_OFFLINE = 5000;

let started = false;

/** Keeps `isConnected` up to date while the app runs. Reports the first result, and then only changes. */
export function watchConnectivity() {
  if (started) return;
  started = true;
  let asked = 0;
  let answered = 0;
  let soon: ReturnType<typeof setTimeout> | undefined;
  const isConnected = () => store.getState().network.isConnected;

  const learn = (connected: boolean) => {
    if (answered === 0 || connected !== isConnected()) store.dispatch(connectionChanged(connected));
  };

  const check = async (): Promise<boolean> => {
    asked += 1;
    const own = asked;
    const connected = await probe();
    if (own < answered) return isConnected(); // a later check has answered already
    learn(connected);
    answered = own;
    clearTimeout(soon);
    if (!connected) soon = setTimeout(check, INTERVAL_OFFLINE);
    return connected;
  };

  /** A check that is asked for while another runs shares its result. */
  let latest = check();
  const checkAnew = () => {
    latest = check();
    return latest;
  };
  const checkOnce = () => (asked === answered ? checkAnew() : latest);

  setInterval(checkAnew, INTERVAL);
  onReachabilityChange(checkAnew);
  provideConnectionCheck(checkOnce);
  watchRequests({
    isConnected,
    heard() {
      if (isConnected() && answered > 0) return;
      asked += 1;
      learn(true);
      answered = asked;
    },
    cutOff: checkOnce,
  });
}
