import type { AppThunk } from '../store/types';
import { commonProperties, eventsMixpanel, sendToAll } from './events';

/** Reports what the user has done, with the properties that every event has. */
export const report =
  (event: string, properties: object = {}): AppThunk =>
  (_, getState) =>
    sendToAll(event, { ...commonProperties(getState()), ...properties });

/** Reports which page is shown. Only product analytics wants to know. */
export const reportPage =
  (event: string): AppThunk =>
  (_, getState) =>
    eventsMixpanel(event, commonProperties(getState()));
