import { useCallback, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { report } from '../../../core/analytics/report';
import { useAppDispatch } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { setExpandedMyfeed } from '../../children/kidsActions';

/** So far down the parent is reading the feed. */
const EXPANDED_FROM = 150;

const noteExpanded =
  (isExpanded: boolean): AppThunk =>
  (dispatch) => {
    dispatch(setExpandedMyfeed(isExpanded));
    if (isExpanded) dispatch(report('wl_feed_active'));
  };

/** How far the feed is scrolled, as far as anything depends on it. */
export function useScrollPlace() {
  const dispatch = useAppDispatch();
  const programEnd = useRef(0);
  const isExpanded = useRef(false);
  const [isPastProgram, setPastProgram] = useState(false);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    setPastProgram(programEnd.current > 0 && y > programEnd.current);
    const expanded = y > EXPANDED_FROM || (isExpanded.current && y > 0);
    if (expanded === isExpanded.current) return;
    isExpanded.current = expanded;
    dispatch(noteExpanded(expanded));
  };
  const programEndsAt = useCallback((height: number) => {
    programEnd.current = height;
  }, []);
  return { isPastProgram, onScroll, programEndsAt };
}
