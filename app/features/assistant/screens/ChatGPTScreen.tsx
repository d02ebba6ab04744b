import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS, DATE_FORMAT, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { formatDate } from '../../../core/helpers/dates';
import { writeToSupport } from '../../../core/helpers/supportMail';
import { plainText } from '../../../core/helpers/texts';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { useDraft } from '../../../core/store/useDraft';
import { useAnnounced } from '../../../platform/announce';
import { KeyValue } from '../../../platform/keyValue';
import { Container, DefaultText, Line } from '../../../widgets';
import { useScrollTo } from '../../../widgets/lists/useScrollTo';
import { Popup } from '../../../widgets/Popup';
import { IconButton } from '../../../widgets/Touchable';
import { selectedKid } from '../../children/selectors';
import { openChat, refreshChat } from '../chatSession';
import { type AiChatMessage, GUIDELINES_HIDDEN } from '../conversation';
import { messageHtml } from '../messageHtml';
import { postChatGPT } from '../postChatGPT';
import { AiSuggestionsPopup } from '../widgets/AiSuggestionsPopup';
import { ChatMessage, LoadingBubble } from '../widgets/ChatMessage';
import { MessageField } from '../widgets/MessageField';
import { PresetQuestions } from '../widgets/PresetQuestions';

const spoken = (message: AiChatMessage) => plainText(messageHtml(message).replace(/<br/g, ' <br'));

/** The chat with the assistant Zuvi about the selected child. */
export function ChatGPTScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const kid = useAppSelector(selectedKid);
  const { chatgptData: messages, chatgptLoading } = useAppSelector((state) => state.chatgpt);
  const [text, setText] = useDraft('zuvi', kid?.id);
  const [offersQuestions, setOffersQuestions] = useState(false);
  const guidelines = useGuidelines();
  const scrolling = useScrollToEnd(messages);
  const [hasAsked, setAsked] = useState(false);
  const newest = messages.filter(({ role }) => role !== 'wl_classes').at(-1);
  useAnnounced(hasAsked && newest?.role === 'assistant' ? spoken(newest) : undefined);

  useEffect(() => {
    dispatch(openChat()).then(setOffersQuestions);
  }, [dispatch]);

  const send = (message: string) => {
    if (message.trim() === '') return;
    setText('');
    setAsked(true);
    setOffersQuestions(false);
    dispatch(postChatGPT(kid?.id, { user_message: message, local_datetime: formatDate(new Date(), DATE_FORMAT) }));
  };

  return (
    <Container style={styles.screen}>
      <View style={styles.header}>
        <IconButton
          name="chevron-left"
          size={30}
          label={strings('back')}
          onPress={() => {
            dispatch(report('wl_ask_ai_close'));
            navigation.goBack();
          }}
        />
        <DefaultText title="Zuvi" role="heading" aria-level={1} numberOfLines={1} style={styles.title} />
        <IconButton
          name="refresh"
          label={strings('new_conversation')}
          onPress={() => {
            dispatch(refreshChat());
            setOffersQuestions(true);
          }}
        />
        <IconButton name="information-outline" label={strings('ai_guidelines')} onPress={guidelines.openAsInfo} />
      </View>
      <Line />
      <ScrollView
        {...scrolling}
        tabIndex={0}
        role="log"
        aria-label="Zuvi"
        keyboardShouldPersistTaps="handled"
        style={styles.chat}
        contentContainerStyle={styles.messages}
      >
        {messages.map((message, at) => (
          <ChatMessage key={at} message={message} />
        ))}
      </ScrollView>
      {chatgptLoading && (
        <View style={styles.loading}>
          <LoadingBubble />
        </View>
      )}
      {offersQuestions && (
        <PresetQuestions
          onAsk={(question) => {
            dispatch(report('wl_ask_ai_suggestion_click'));
            send(question);
          }}
        />
      )}
      <MessageField
        value={text}
        onChange={setText}
        onSend={() => {
          dispatch(report('wl_ask_ai_send_click'));
          send(text);
        }}
      />
      <Popup visible={guidelines.shown} label={strings('ai_guidelines')} onLeave={guidelines.leave}>
        <AiSuggestionsPopup
          info={guidelines.asInfo}
          onPress={(address) => dispatch(writeToSupport(address))}
          _onClose={guidelines.close}
        />
      </Popup>
    </Container>
  );
}

const SCROLL_AFTER = 1000;

/** Such a little way above its end the list still counts as read to the end. */
const NEAR = 40;

/**
 * Shows the end of the list with each message, and keeps it in view above the keyboard. An answer's pictures need a moment
 * before the end is where it will stay. The user's own words do not.
 */
function useScrollToEnd(messages: AiChatMessage[]) {
  const place = useRef({ height: 0, isAtEnd: true });
  const { goTo, scroller } = useScrollTo('y', {
    onScroll({ nativeEvent }) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      if (layoutMeasurement.height !== place.current.height) return; // the keyboard is moving, nobody scrolls
      place.current.isAtEnd = contentOffset.y + layoutMeasurement.height > contentSize.height - NEAR;
    },
    onLayout({ nativeEvent }) {
      place.current.height = nativeEvent.layout.height;
      if (place.current.isAtEnd) goTo('end');
    },
  });
  useEffect(() => {
    const last = messages.at(-1);
    if (!last) return;
    const timer = setTimeout(() => goTo('end', true), last.unanswered ? 0 : SCROLL_AFTER);
    return () => clearTimeout(timer);
  }, [messages, goTo]);
  return scroller;
}

/** The guidelines greet every opening of the chat until the user asks not to see them again. */
function useGuidelines() {
  const dispatch = useAppDispatch();
  const [shown, setShown] = useState(false);
  const [asInfo, setAsInfo] = useState(false);

  useEffect(() => {
    KeyValue.getItem(GUIDELINES_HIDDEN)
      .catch(() => null)
      .then((hidden) => {
        if (hidden === 'true') return;
        dispatch(report('wl_ask_ai_guidelines_open'));
        setShown(true);
      });
  }, [dispatch]);

  const openAsInfo = () => {
    setAsInfo(true);
    dispatch(report('wl_ask_ai_guidelines_open'));
    setShown(true);
  };
  const close = (hide: boolean) => {
    if (hide) KeyValue.setItem(GUIDELINES_HIDDEN, 'true').catch(() => undefined);
    dispatch(report('wl_ask_ai_guidelines_cta_click'));
    setShown(false);
  };
  return { shown, asInfo, openAsInfo, close, leave: () => setShown(false) };
}

const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.whiteText },
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 6 },
  title: {
    flex: 1,
    textAlign: 'center',
    paddingLeft: 44, // as much as the second button on the right, so that it stands in the middle
    color: COLORS.titleText,
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: FONTSIZE.headerTitle,
  },
  chat: { flex: 1 },
  messages: { gap: 14, padding: 14 },
  loading: { paddingHorizontal: 14 },
});
