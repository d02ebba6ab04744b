import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { formatDate, getLocalTime } from '../../../core/helpers/dates';
import { DefaultText } from '../../../widgets';
import { HtmlView } from '../../../widgets/html/HtmlView';
import { Touchable } from '../../../widgets/Touchable';
import type { HeldClass } from '../records';
import { ChatPicture, chatTitle } from './chatLook';
import type { ChatKind, ClassChatMessage } from './chats';

interface ChatGroupCardProps {
  selectedClass: HeldClass;
  kind: ChatKind;
  /** Unread messages. */
  count: number;
  /** The last message, if there is one; undefined as long as that is not known. */
  newest: ClassChatMessage[] | undefined;
  navigateToChat: () => void;
}

const DAY = 'DD/MM/YY';

/** A conversation, with its newest message. */
export function ChatGroupCard({ selectedClass, kind, count, newest, navigateToChat }: ChatGroupCardProps) {
  const title = chatTitle(selectedClass, kind);
  const message = newest?.[0];
  const isEmptyGroup = kind === 'class' && newest?.length === 0;
  const day = message ? getLocalTime(message.utc_date_time, DAY) : isEmptyGroup ? formatDate(Date.now(), DAY) : '';
  return (
    <Touchable onPress={navigateToChat} style={styles.row}>
      <ChatPicture selectedClass={selectedClass} kind={kind} size={60} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <DefaultText title={title} numberOfLines={1} style={styles.title} />
          <DefaultText title={day} style={styles.day} />
        </View>
        <View style={styles.line}>
          <View style={styles.last}>
            {message && (
              <HtmlView
                html={message.deleted ? strings('message_deleted') : message.message}
                content="message"
                numberOfLines={1}
                style={styles.message}
              />
            )}
            {isEmptyGroup && <DefaultText title={strings('no_messages_yet')} style={styles.none} />}
          </View>
          {count > 0 && (
            <View style={styles.badge}>
              <DefaultText title={count} fontScaling={false} style={styles.count} />
            </View>
          )}
        </View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.lineColor,
  },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 24 },
  title: { flex: 1, color: COLORS.class_text_color, fontSize: FONTSIZE.titleSize, fontFamily: FONTS.SFUITextBold },
  day: { color: COLORS.gray_text_color, fontSize: FONTSIZE.categorySubText },
  last: { flex: 1 },
  message: { color: COLORS.reminder_text, fontSize: FONTSIZE.subTitleSize },
  none: { color: COLORS.gray_text_color, fontSize: FONTSIZE.subTitleSize, textAlign: 'center' },
  badge: {
    minWidth: 24,
    height: 24,
    paddingHorizontal: 6,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.hamburgerBlue,
  },
  count: { color: 'white', fontSize: FONTSIZE.categorySubText, fontFamily: FONTS.SFUITextBold },
});
