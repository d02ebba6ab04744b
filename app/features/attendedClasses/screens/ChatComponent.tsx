/*
 * Shows one conversation of a class date: the loaded messages, those still in the outbox, and the
 * field for a new one. ChatComponent picks the group and the kind from the route; Conversation
 * joins the hooks. useChat supplies messages and marker, useOutbox what is waiting to go out, and
 * both become the rows that useChatScrolling and the list work on. Text goes from useMessageField
 * through the outbox's send, and the outbox in turn gets the chat's loadNewest.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo, useRef } from 'react';
import { ImageBackground, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppSelector } from '../../../core/store/hooks';
import { signedIn } from '../../../core/store/session';
import { EdgesTaken } from '../../../widgets/layout';
import { Spinner } from '../../../widgets/Spinner';
import { StatusText } from '../../../widgets/StatusText';
import { TryAgain } from '../../../widgets/TryAgain';
import { ChatHeader } from '../chat/ChatHeader';
import type { ChatKind } from '../chat/chats';
import { MessageContainer } from '../chat/MessageContainer';
import { MessageInput } from '../chat/MessageInput';
import { MessageList } from '../chat/MessageList';
import { chatRows, outgoingRows } from '../chat/messages';
import { useChat } from '../chat/useChat';
import { useChatScrolling } from '../chat/useChatScrolling';
import { useLastSaid } from '../chat/useLastSaid';
import { useMessageField } from '../chat/useMessageField';
import { useOutbox } from '../chat/useOutbox';
import type { HeldClass } from '../records';

/** The talk of everybody in a class, or of a parent with the instructor. */
export function ChatComponent() {
  const { chatType, selectedClass, chatStatus } = useRouteParams<'ChatComponent'>();
  // The id of the date is the id of the chat group, so without one there is no conversation to
  // show.
  if (!selectedClass?.classes_schedule_id) return null;
  // A private class has only the talk with the instructor, whatever the route asks for.
  const kind: ChatKind = chatType === '1on1' || selectedClass.type === 'private' ? '1on1' : 'class';
  return (
    <Conversation
      selectedClass={selectedClass}
      groupId={selectedClass.classes_schedule_id}
      kind={kind}
      unread={chatStatus?.[kind]?.count ?? 0}
    />
  );
}

interface ConversationProps {
  selectedClass: HeldClass;
  groupId: number;
  kind: ChatKind;
  /**
   * Taken from the status for this kind of chat; 0 when the route brings none.
   */
  unread: number;
}

function Conversation({ selectedClass, groupId, kind, unread }: ConversationProps) {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const userId = useAppSelector((state) => signedIn(state).userId);
  // Breaks a circle: useChat must know whether the list is at its newest message, but the
  // scrolling needs the rows that come from useChat. Until the first render has filled the ref,
  // the answer is yes.
  const isAtNewest = useRef((): boolean => true);
  const chat = useChat(groupId, kind, unread, () => isAtNewest.current());
  const { outbox, send } = useOutbox(groupId, kind, chat.loadNewest);
  const { text, setText, submit } = useMessageField(groupId, kind, send);
  const { messages, marker } = chat;
  // Messages on their way out come before the loaded ones. Memoized, so that typing in the field,
  // which renders this component too, does not build new rows.
  const rows = useMemo(
    () => [...outgoingRows(outbox.map(({ message }) => message)), ...chatRows(messages ?? [], marker)],
    [outbox, messages, marker],
  );
  const scrolling = useChatScrolling(rows, chat.reachedNewest);
  // Renewed in each render; useChat got a function that reads the ref when called, and so reaches
  // the latest one.
  isAtNewest.current = scrolling.isAtNewest;
  const isConnected = useAppSelector((state) => state.network.isConnected);
  // False as long as messages is undefined, so a chat that is still loading is not called empty.
  const isEmpty = messages?.length === 0 && outbox.length === 0;
  // Three cases: loaded messages give "no_messages_yet", shown only if the outbox is empty too;
  // nothing loaded while offline gives "network_error", shown even with messages in the outbox;
  // nothing loaded while connected shows no text, as the spinner or the retry button stands there.
  const whyNone = messages || isConnected ? 'no_messages_yet' : 'network_error';
  const lack = isEmpty || whyNone === 'network_error' ? strings(whyNone) : undefined;
  const lastSaid = useLastSaid(messages, userId, selectedClass.teacher);

  const sendSubmit = () => {
    // Blank text leaves the list where it is, since no new row is to be expected.
    if (text.trim() !== '') scrolling.toNewest();
    submit();
  };

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <EdgesTaken bottom>
        <ChatHeader selectedClass={selectedClass} kind={kind} onBack={navigation.goBack} />
        <ImageBackground source={GROUND} resizeMode="repeat" style={styles.screen} imageStyle={styles.ground}>
          <MessageList
            rows={rows}
            scrolling={scrolling}
            isLoadingOlder={chat.isLoadingOlder}
            onOlder={chat.loadOlder}
            renderMessage={(message) => (
              <MessageContainer
                chatData={message}
                incoming={message.user_id !== userId}
                teacher={selectedClass.teacher}
                deleteChat={() => chat.remove(message.id)}
              />
            )}
          />
          {!messages && isConnected && (
            <View style={styles.middle}>{chat.tryAgain ? <TryAgain onPress={chat.tryAgain} /> : <Spinner />}</View>
          )}
          <View style={styles.middle}>
            <StatusText title={lack} style={styles.none} />
          </View>
          <StatusText title={lastSaid} unseen />
        </ImageBackground>
        <MessageInput textMessage={text} onChangeText={setText} sendSubmit={sendSubmit} onFocus={scrolling.toNewest} />
      </EdgesTaken>
    </View>
  );
}

/**
 * The bundler resolves the path at build time, so it has to be a literal.
 */
const GROUND = require('../../../../src/assets/images/v4/chat_background.png');

/**
 * The middle style lies over the list without moving it. Spinner and status text can share the
 * place, because the text is undefined whenever the spinner shows.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.topBackground },
  ground: { width: '100%', height: '100%' },
  middle: { position: 'absolute', top: '45%', alignSelf: 'center' },
  none: { color: COLORS.gray_text_color, fontSize: FONTSIZE.titleSize },
});
