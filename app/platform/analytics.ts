import { ANALYTICS_URL } from '../config/settings';
import { afterFirstScreen } from './firstScreen';
import { inTime } from './inTime';

export type AnalyticsService = 'product' | 'app' | 'social' | 'attribution';

const PATIENCE = 5000;

/** The result of a press is drawn first. */
const quietMoment = () => new Promise<void>((begin) => requestIdleCallback(() => begin(), { timeout: 1000 }));

let last: Promise<unknown> | undefined;

/**
 * Sends an event to a service. Nobody waits for it, and one that cannot be sent is lost. They are sent one after the
 * other: a screen full of cards reports dozens, and its content comes over the same few connections.
 */
export function sendEvent(service: AnalyticsService, event: string, properties: object) {
  const body = JSON.stringify({ event, properties });
  const headers = { 'Content-Type': 'application/json' };
  const send = () =>
    inTime((signal) => fetch(`${ANALYTICS_URL}/${service}`, { method: 'POST', headers, body, signal }), PATIENCE);
  last ??= new Promise<void>((begin) => afterFirstScreen(begin));
  last = last
    .then(quietMoment)
    .then(send)
    .catch(() => undefined);
}
