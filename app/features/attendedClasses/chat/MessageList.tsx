import { type ReactElement, useMemo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { counted, strings } from '../../../config/strings';
import { dayjs, formatDate } from '../../../core/helpers/dates';
import { DefaultText } from '../../../widgets';
import { LongList } from '../../../widgets/lists/LongList';
import { Spinner } from '../../../widgets/Spinner';
import { IconButton } from '../../../widgets/Touchable';
import { useLanguage } from '../../classCatalogue/useClassLook';
import type { ClassChatMessage } from './chats';
import { OutgoingMessage } from './MessageContainer';
import type { ChatRow } from './messages';
import type { useChatScrolling } from './useChatScrolling';

interface MessageListProps {
  rows: ChatRow[];
  scrolling: ReturnType<typeof useChatScrolling>;
  renderMessage: (message: ClassChatMessage) => ReactElement;
  isLoadingOlder: boolean;
  onOlder: () => void;
}

/** A conversation from the bottom up, with the way back to its newest message. */
export function MessageList({ rows, scrolling, renderMessage, isLoadingOlder, onOlder }: MessageListProps) {
  const fromOldest = useMemo(() => [...rows].reverse(), [rows]);
  return (
    <View style={styles.place}>
      <LongList
        ref={scrolling.list}
        fromEnd
        data={fromOldest}
        keyExtractor={({ key }) => key}
        ListHeaderComponent={<View style={styles.older}>{isLoadingOlder && <Spinner />}</View>}
        renderItem={({ item }) => {
          if ('outgoing' in item) return <OutgoingMessage message={item.outgoing} />;
          return 'message' in item ? renderMessage(item.message) : <Title row={item} />;
        }}
        onEnd={onOlder}
        onScroll={scrolling.onScroll}
      />
      {scrolling.isAway && (
        <Animated.View style={[styles.newest, { opacity: scrolling.away }]}>
          <IconButton
            name="chevron-down"
            size={28}
            color={COLORS.hamburgerBlue}
            label={strings('newest_message')}
            onPress={scrolling.toNewest}
            style={styles.button}
          />
        </Animated.View>
      )}
    </View>
  );
}

function Title({ row }: { row: Extract<ChatRow, { unread: number } | { day: string }> }) {
  const language = useLanguage();
  if ('unread' in row) return <DefaultText title={counted(row.unread, 'unread_messages')} style={styles.unread} />;
  return <DefaultText title={formatDate(dayjs(row.day), 'MMM D', language)} style={styles.day} />;
}

const styles = StyleSheet.create({
  place: { flex: 1 },
  older: { height: 44, justifyContent: 'center' },
  newest: { position: 'absolute', right: 14, bottom: 10 },
  button: { width: 44, borderRadius: 22, backgroundColor: 'white', boxShadow: '0 2px 6px rgba(41,51,64,0.25)' },
  unread: {
    marginVertical: 8,
    paddingVertical: 5,
    textAlign: 'center',
    backgroundColor: COLORS.articleBg,
    color: COLORS.class_text_color,
    fontSize: FONTSIZE.bodyText,
    fontFamily: FONTS.SFUITextSemiBold,
  },
  day: {
    alignSelf: 'center',
    marginVertical: 8,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: 'white',
    color: COLORS.reminder_text,
    fontSize: FONTSIZE.bodyText,
  },
});
