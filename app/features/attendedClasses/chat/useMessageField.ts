import { useNavigation } from '@react-navigation/native';
import { strings } from '../../../config/strings';
import { useAppDispatch } from '../../../core/store/hooks';
import { useDraft } from '../../../core/store/useDraft';
import { showToast } from '../../../platform/toast';
import { type ChatKind, returnToField } from './chats';

/**
 * The message that is being written. One that could not be sent comes back here and waits for the parent, who may have
 * changed their mind.
 *
 * @param send resolves to false when the message could not be sent
 */
export function useMessageField(groupId: number, kind: ChatKind, send: (message: string) => Promise<boolean>) {
  const dispatch = useAppDispatch();
  const { isFocused } = useNavigation();
  const [text, setText] = useDraft('chat', groupId, kind);

  const submit = async () => {
    setText('');
    if (text.trim() === '' || (await send(text))) return;
    dispatch(returnToField({ groupId, kind, message: text }));
    if (!isFocused()) showToast(strings('message_waits'));
  };

  return { text, setText, submit };
}
