import { OUTSIDE_URL } from '../config/settings';

export type AnalyticsService = 'product' | 'app' | 'social' | 'attribution';

/** Hands one event to a service. Nobody waits for it, and an event that cannot be delivered is lost. */
export function sendEvent(service: AnalyticsService, event: string, properties: object) {
  fetch(`${OUTSIDE_URL}/analytics/${service}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ event, properties }),
  }).catch(() => undefined);
}
