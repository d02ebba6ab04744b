import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { ON_DEMAND } from '../../../config/constants';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk, RootState } from '../../../core/store/types';
import { clearDeepLinkData } from '../../children/kidsActions';
import { navigateToChat } from '../../classCatalogue/learnActions';
import type { ChatKind, ClassChatStatus } from '../chat/chats';
import type { HeldClass } from '../records';

const isTarget = ({ kids }: RootState, { id, classes_schedule_id }: HeldClass): boolean => {
  const { deepLinkDta: data } = kids;
  if (data === null || typeof data !== 'object' || !('myClassId' in data)) return false;
  const group = data.class.classes_schedule_id;
  return data.myClassId === id && (!group || group === classes_schedule_id);
};

/** Which conversation the user was promised: by a link, or by an instructor's profile. */
function wantedChat(state: RootState, selectedClass: HeldClass): ChatKind | undefined {
  const page = isTarget(state, selectedClass) ? state.kids.pageNameNaviagte : '';
  if (page === 'redirect_instructor') return '1on1';
  return page === 'redirect_chat' || state.learn.navigateToChatEnabled ? 'class' : undefined;
}

const forgetTarget =
  (selectedClass: HeldClass): AppThunk =>
  (dispatch, getState) => {
    if (isTarget(getState(), selectedClass)) dispatch(clearDeepLinkData());
  };

const RETRY = 10_000;

/**
 * Leads on to the conversations when a link or another screen asks for it, as soon as the number of unread messages is
 * known. However the page is left, a link's target that names its class is forgotten.
 *
 * @param onChat "1on1" opens that conversation, "class" the list of both
 * @returns what to call when the user has turned to something else meanwhile
 */
export function useChatTarget(
  selectedClass: HeldClass,
  refreshStatus: () => Promise<ClassChatStatus | undefined>,
  onChat: (kind: ChatKind, status: ClassChatStatus) => void,
) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const wanted = useAppSelector((state) => wantedChat(state, selectedClass));
  const latest = useRef({ refreshStatus, onChat, selectedClass });
  latest.current = { refreshStatus, onChat, selectedClass };

  const done = useCallback(() => {
    dispatch(navigateToChat(false));
    dispatch(forgetTarget(latest.current.selectedClass));
  }, [dispatch]);

  useEffect(() => {
    if (!wanted || !isFocused) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isWanted = true;
    const follow = async () => {
      if (latest.current.selectedClass.type === ON_DEMAND) return done(); // it has no conversations
      const status = await latest.current.refreshStatus();
      if (!isWanted) return;
      if (!status) {
        timer = setTimeout(follow, RETRY);
        return;
      }
      done();
      latest.current.onChat(wanted, status);
    };
    follow();
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [wanted, isFocused, done]);

  useEffect(
    () => () => {
      dispatch(forgetTarget(latest.current.selectedClass));
    },
    [dispatch],
  );
  return done;
}
