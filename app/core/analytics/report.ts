import type { AppThunk } from '../store/types';
import { commonProperties, eventsMixpanel, sendToAll } from './events';

/** Reports to all services what the user does, with the properties that every event begins with. */
export const report =
  (event: string, properties: object = {}): AppThunk =>
  (_, getState) =>
    sendToAll(event, { ...commonProperties(getState()), ...properties });

/** Reports which page is shown, which product analytics alone wants to know. */
export const reportPage =
  (event: string): AppThunk =>
  (_, getState) =>
    eventsMixpanel(event, commonProperties(getState()));
