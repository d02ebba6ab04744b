import { ANALYTICS_URL } from '../config/settings';

export type AnalyticsService = 'product' | 'app' | 'social' | 'attribution';

const PATIENCE = 5000;

let last: Promise<unknown> = Promise.resolve();

/**
 * Hands one event to a service. Nobody waits for it, and an event that cannot be delivered is lost. They go one after the
 * other: a screen full of cards has dozens to report, and what it shows comes over the same few connections.
 */
export function sendEvent(service: AnalyticsService, event: string, properties: object) {
  const body = JSON.stringify({ event, properties });
  const send = async () => {
    const controller = new AbortController();
    const timer = setTimeout(() => controller.abort(), PATIENCE);
    const headers = { 'Content-Type': 'application/json' };
    const request = { method: 'POST', headers, body, signal: controller.signal };
    await fetch(`${ANALYTICS_URL}/${service}`, request).finally(() => clearTimeout(timer));
  };
  last = last.then(send).catch(() => undefined);
}
