import { StyleSheet, View } from 'react-native';
import { navigate } from '../../../core/navigation/service';
import { ChatGroupCard } from '../chat/ChatGroupCard';
import type { ChatKind } from '../chat/chats';
import type { HeldClass } from '../records';
import type { ChatNews } from './useChatNews';

interface ChatTabProps extends ChatNews {
  selectedClass: HeldClass;
}

/** The conversations of a class; a private one has only that with the instructor. */
export function ChatTab({ selectedClass, status, messages }: ChatTabProps) {
  const kinds: ChatKind[] = selectedClass.type === 'private' ? ['1on1'] : ['class', '1on1'];
  return (
    <View style={styles.tab}>
      {kinds.map((kind) => (
        <ChatGroupCard
          key={kind}
          selectedClass={selectedClass}
          kind={kind}
          count={status?.[kind]?.count ?? 0}
          newest={messages?.[kind]}
          navigateToChat={() => navigate('ChatComponent', { chatType: kind, selectedClass, chatStatus: status })}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ tab: { paddingHorizontal: 16 } });
