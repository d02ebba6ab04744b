import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { getLimitedText } from '../../../core/helpers/cutTexts';
import { getLocalTime } from '../../../core/helpers/dates';
import { plainText } from '../../../core/helpers/texts';
import { DefaultText } from '../../../widgets';
import { HtmlView } from '../../../widgets/html/HtmlView';
import { Icon } from '../../../widgets/icons/Icon';
import { type SwipeAction, SwipeRow } from '../../../widgets/SwipeRow';
import { fullName, type ShownTeacher } from '../../classCatalogue/cardRules';
import type { ClassChatMessage } from './chats';

interface MessageContainerProps {
  chatData: ClassChatMessage;
  /** Somebody else's. */
  incoming: boolean;
  teacher?: ShownTeacher;
  deleteChat: () => void;
}

export const senderName = (message: ClassChatMessage, teacher: ShownTeacher = {}): string =>
  message.classes_teacher_id ? `${fullName(teacher)} - ${strings('expert')}` : fullName(message);

/** One message; the user's own can be deleted by a swipe. */
export function MessageContainer({ chatData, incoming, teacher, deleteChat }: MessageContainerProps) {
  const isDeleted = Boolean(chatData.deleted);
  const actions: SwipeAction[] =
    incoming || isDeleted
      ? []
      : [{ label: strings('delete'), icon: 'trash-can-outline', color: COLORS.red_text, onPress: deleteChat }];
  return (
    <SwipeRow of={getLimitedText(plainText(chatData.message), 60)} actions={actions}>
      <View
        style={[styles.bubble, incoming ? styles.incoming : styles.own, !!chatData.classes_teacher_id && styles.expert]}
      >
        {incoming && <DefaultText title={senderName(chatData, teacher)} style={styles.name} />}
        {isDeleted ? <Deleted /> : <HtmlView html={chatData.message} content="message" style={styles.text} />}
        <DefaultText title={getLocalTime(chatData.utc_date_time, 'h:mm A')} style={styles.time} />
      </View>
    </SwipeRow>
  );
}

const Deleted = () => (
  <View style={styles.deleted}>
    <Icon name="minus-circle-outline" size={16} color={COLORS.gray_text_color} />
    <DefaultText title={strings('message_deleted')} style={styles.deletedText} />
  </View>
);

/** A message that is still on its way. */
export const OutgoingMessage = ({ message }: { message: string }) => (
  <View style={[styles.bubble, styles.own]}>
    <HtmlView html={message} content="message" style={styles.text} />
    <Icon name="clock-outline" size={14} color={COLORS.gray_text_color} style={styles.waiting} />
  </View>
);

const styles = StyleSheet.create({
  bubble: { maxWidth: '82%', marginHorizontal: 12, marginVertical: 4, padding: 10, borderRadius: 12 },
  incoming: { alignSelf: 'flex-start', backgroundColor: 'white', borderTopLeftRadius: 2 },
  own: { alignSelf: 'flex-end', backgroundColor: '#E0EFC6', borderTopRightRadius: 2 },
  expert: { borderWidth: 1, borderColor: COLORS.primary },
  name: { marginBottom: 2, color: COLORS.hamburgerBlue, fontSize: FONTSIZE.bodyText, fontFamily: FONTS.SFUITextBold },
  text: { color: COLORS.titleText, fontSize: 16, lineHeight: 22 },
  time: { alignSelf: 'flex-end', marginTop: 2, color: COLORS.gray_text_color, fontSize: FONTSIZE.categorySubText },
  deleted: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  deletedText: { color: COLORS.gray_text_color, fontSize: FONTSIZE.titleSize, fontFamily: FONTS.fontDefaultItalic },
  waiting: { alignSelf: 'flex-end', marginTop: 2 },
});
