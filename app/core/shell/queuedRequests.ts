import type { QueuedName } from '../store/network';
import type { QueuedCreator } from '../store/queuedRequest';

/** The creators of the requests that may wait in the queue, by the names under which they are saved. */
export const queuedRequests: Partial<Record<QueuedName, QueuedCreator>> = {};
