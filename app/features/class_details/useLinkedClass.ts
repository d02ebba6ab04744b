import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import type { AppThunk } from '../../core/store/types';
import { clearDeepLinkData } from '../children/kidsActions';
import type { JoinedClass } from '../classes/records';

const TARGET = 'redirect_classes_details';

/** The class of a link's target that the app still keeps. */
const linkedClass = (pageName: string, data: unknown): JoinedClass | undefined => {
  const linked = data as JoinedClass | '' | undefined;
  return pageName === TARGET && linked && linked.id ? linked : undefined;
};

const forgetTarget =
  (classId: number): AppThunk =>
  (dispatch, getState) => {
    const { pageNameNaviagte, deepLinkDta } = getState().kids;
    if (linkedClass(pageNameNaviagte, deepLinkDta)?.id === classId) dispatch(clearDeepLinkData());
  };

/**
 * Calls back when a link leads to another class while the page is on top. However the page is left, a target that names
 * its class is forgotten.
 */
export function useLinkedClass(classId: number, onLink: (linked: JoinedClass) => void) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const target = useAppSelector(({ kids }) => linkedClass(kids.pageNameNaviagte, kids.deepLinkDta));
  const lastId = useRef(target?.id);
  useEffect(() => {
    if (target && target.id !== lastId.current && isFocused) onLink(target);
    lastId.current = target?.id;
  });

  const shownId = useRef(classId);
  shownId.current = classId;
  useEffect(
    () => () => {
      dispatch(forgetTarget(shownId.current));
    },
    [dispatch],
  );
}
