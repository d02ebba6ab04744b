import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { shallowEqual } from 'react-redux';
import { commonProperties, sendToAll } from '../../../core/analytics/events';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { deviceProperties } from '../../../platform/model';
import type { KidRecord } from '../../children/records';
import { createFeed } from './createFeed';
import { type FeedInputs, feedInputs, resetFor } from './resetFor';

const RETRY_EVERY = 30_000;
const SLOW = 2000;

const reportRenderTime =
  (renderTime: number): AppThunk =>
  (_, getState) => {
    if (renderTime <= SLOW) return;
    const { language: _language, ...properties } = commonProperties(getState());
    sendToAll('wl_feed_render_time', { ...properties, renderTime, ...deviceProperties });
  };

/** The child's feed, kept up to date for as long as it is on screen. */
export function useFeed(kid: KidRecord, scrollTop: () => void) {
  const dispatch = useAppDispatch();
  const latest = useRef({ kid, scrollTop });
  latest.current = { kid, scrollTop };
  const [feed] = useState(() => createFeed(dispatch));
  const view = useSyncExternalStore(feed.subscribe, feed.view);

  const inputs = useAppSelector(feedInputs, shallowEqual);
  const known = useRef<FeedInputs>(undefined);
  useEffect(() => {
    const before = known.current;
    known.current = inputs;
    if (!before) {
      const openedAt = Date.now();
      feed.begin(latest.current.kid).then((wasAtHand) => {
        if (wasAtHand) dispatch(reportRenderTime(Date.now() - openedAt));
      });
      return;
    }
    const reset = resetFor(before, inputs);
    if (reset === 'anew' || reset === 'next day') latest.current.scrollTop();
    if (reset === 'end') feed.end();
    else if (reset === 'anew') feed.begin(latest.current.kid);
    else if (reset === 'complete') feed.complete();
    else if (reset) feed.reload(latest.current.kid);
  }, [dispatch, feed, inputs]);

  const isConnected = useAppSelector((state) => state.network.isConnected);
  useEffect(() => {
    if (isConnected) feed.retry(true);
    const timer = setInterval(() => feed.retry(), RETRY_EVERY);
    return () => clearInterval(timer);
  }, [feed, isConnected]);

  useEffect(() => feed.end, [feed]);

  return { ...view, loadMore: feed.loadMore, makeRoom: feed.makeRoom, reload: () => feed.reload(latest.current.kid) };
}
