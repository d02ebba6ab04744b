import { commonProperties, sendToAll } from '../../core/analytics/events';
import type { AppThunk } from '../../core/store/types';

/** Reports what happens on the pages of the class catalogue. */
export const report =
  (event: string, properties: object = {}): AppThunk =>
  (_, getState) =>
    sendToAll(event, { ...commonProperties(getState()), ...properties });
