import type { Middleware } from 'redux';
import { LOGIN_SUCCESS } from '../../core/actionTypes';
import { STATE_LOADED } from '../../core/store/mergeSavedState';
import { sessionOf } from '../../core/store/session';
import type { AppDispatch, RootState } from '../../core/store/types';
import { connectionReported } from './connection';
import { delivery } from './delivery';
import { savedQueue } from './entries';
import { lostChanges } from './lostChanges';
import { CONNECTION_CHANGED, queueRead } from './network';
import { isQueuedAction } from './queuedRequest';
import { type Creators, provideRequests } from './requests';

/**
 * Keeps each change of the user's in the queue until the server has answered.
 *
 * The way of a change: `queuedRequest` makes it of its recipe, `delivery` queues it and says when it leaves, `sendRequest`
 * sends it and notes each try, so that one without an answer is known (`tries`). `followUp` looks after tries that may
 * arrive late, `lostChanges` tells what the server has refused, and `sources` lays over each refresh what the server may
 * not know yet.
 *
 * @param creators of the requests, by the names under which they are saved
 */
export function networkLayer(creators: Creators): Middleware {
  provideRequests(creators);
  return (store) => {
    const dispatch = store.dispatch as AppDispatch;
    const getState = store.getState as () => RootState;
    const losses = lostChanges(dispatch, getState);
    const outbox = delivery(dispatch, getState, losses);

    return (next) => (action) => {
      if (isQueuedAction(action)) {
        const user = sessionOf(getState())?.userId;
        // signed out, the server refuses it, and its own failure handling applies
        return user === undefined ? next(action) : outbox.accept(action, user);
      }
      const result = next(action);
      const type = (action as { type?: string }).type;
      if (type === STATE_LOADED) {
        const { entries, sent, lost } = savedQueue(getState());
        dispatch(queueRead(entries, sent));
        for (const entry of lost) losses.add(entry);
      }
      if (type === STATE_LOADED || type === LOGIN_SUCCESS) losses.tellSoon();
      if (type === CONNECTION_CHANGED) connectionReported(getState().network.isConnected);
      if (type === CONNECTION_CHANGED || type === LOGIN_SUCCESS) outbox.resume();
      outbox.answerStopped();
      return result;
    };
  };
}
