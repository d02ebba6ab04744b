import { memo, type ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { writeToSupport } from '../../../core/helpers/supportMail';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch } from '../../../core/store/hooks';
import { DefaultText } from '../../../widgets';
import { HtmlView } from '../../../widgets/html/HtmlView';
import type { JoinedClass } from '../../classCatalogue/records';
import { ExploreClassCards } from '../../classCatalogue/widgets/ExploreClassCards';
import type { AiChatMessage } from '../conversation';
import { messageHtml } from '../messageHtml';
import { shownClasses } from '../suggestedClasses';

const avatar = require('../../../../src/assets/images/v4/zuvi.png');
const dots = require('../../../../src/assets/images/v4/chat_loading.gif');

/** One entry of the chat; nothing for one that this app does not know. */
export const ChatMessage = memo(function ChatMessage({ message }: { message: AiChatMessage }) {
  const classes = shownClasses(message);
  if (classes.length > 0) return <SuggestedClasses classes={classes} />;
  if (typeof message.content !== 'string') return null;
  if (message.role === 'wl_classes') return <LoadingBubble />; // until the classes themselves are there
  if (message.role === 'user') {
    return (
      <View style={styles.user}>
        <MessageText message={message} colour={COLORS.whiteText} />
      </View>
    );
  }
  if (message.role !== 'assistant') return null;
  return (
    <FromZuvi>
      <View style={styles.bubble}>
        <MessageText message={message} colour={COLORS.black} />
      </View>
    </FromZuvi>
  );
});

/** Zuvi is writing. */
export const LoadingBubble = () => (
  <FromZuvi>
    <Image source={dots} style={styles.dots} resizeMode="contain" role="status" alt={strings('loading')} />
  </FromZuvi>
);

const FromZuvi = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>
    <Image source={avatar} style={styles.avatar} />
    {children}
  </View>
);

function MessageText({ message, colour }: { message: AiChatMessage; colour: string }) {
  const dispatch = useAppDispatch();
  const open = (target: string) => {
    const [, address] = /^mailto:(.+)/.exec(target) ?? [];
    if (address) dispatch(writeToSupport(address));
  };
  return (
    <HtmlView
      html={messageHtml(message)}
      content="message"
      onLinkPress={open}
      style={[styles.text, { color: colour }]}
      tagStyles={{ a: { color: message.role === 'user' ? colour : COLORS.hamburgerBlue } }}
    />
  );
}

function SuggestedClasses({ classes }: { classes: JoinedClass[] }) {
  const dispatch = useAppDispatch();
  const open = (record: JoinedClass) => {
    dispatch(report('wl_ask_ai_wl_classes_click'));
    navigate('ClassDetails', { class: record });
  };
  return (
    <FromZuvi>
      <View style={[styles.bubble, styles.classes]}>
        <DefaultText title={strings('here_suggested').replace(' :', '\u00a0:')} style={[styles.text, styles.heading]} />
        <ScrollView
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.cards}
        >
          {classes.map((record) => (
            <ExploreClassCards key={record.id} classObj={record} cardType="popular" onPress={open} />
          ))}
        </ScrollView>
      </View>
    </FromZuvi>
  );
}

const RADIUS = 18;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  avatar: { width: 50, height: 50 },
  bubble: {
    flexShrink: 1,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: RADIUS,
    borderTopLeftRadius: 4,
    backgroundColor: COLORS.gray95,
  },
  user: {
    alignSelf: 'flex-end',
    maxWidth: '80%',
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: RADIUS,
    borderBottomRightRadius: 4,
    backgroundColor: COLORS.primary,
  },
  text: { fontSize: FONTSIZE.subTitleSize, lineHeight: FONTSIZE.subTitleSize * 1.4 },
  dots: { width: 60, height: 50 },
  classes: { flex: 1, paddingHorizontal: 0, overflow: 'hidden' },
  heading: { paddingHorizontal: 14, color: COLORS.black },
  cards: { gap: 12, paddingHorizontal: 14, paddingVertical: 10 },
});
