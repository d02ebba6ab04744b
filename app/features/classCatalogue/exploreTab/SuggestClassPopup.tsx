import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { draftOf } from '../../../core/store/form';
import { useAppDispatch } from '../../../core/store/hooks';
import type { AppThunk, Outcome } from '../../../core/store/types';
import { useDraft } from '../../../core/store/useDraft';
import { showAlert } from '../../../platform/alert';
import { Button, DefaultText, InputValidator, PopUpCard } from '../../../widgets';
import { AlertText } from '../../../widgets/AlertText';
import { FormScroll } from '../../../widgets/FormScroll';
import { Popup } from '../../../widgets/Popup';
import { postSuggestClass } from '../requests';

const sendSuggestion =
  (user_message: string): AppThunk<Promise<Outcome>> =>
  (dispatch) => {
    dispatch(report('wl_classes_suggest_sent'));
    return dispatch(postSuggestClass({ user_message }));
  };

interface SuggestClassPopupProps {
  visible: boolean;
  onClose: () => void;
  /** The suggestion has arrived. */
  onSent: () => void;
}

const PLACE = 'suggest_class_popup';
const DRAFT = draftOf(PLACE);

/** Asks which class a parent misses. */
export const SuggestClassPopup = ({ visible, onClose, onSent }: SuggestClassPopupProps) => (
  <Popup visible={visible} label={strings('suggest_class')} onClose={onClose} dim={0.8}>
    <SuggestionForm onClose={onClose} onSent={onSent} />
  </Popup>
);

function SuggestionForm({ onClose, onSent }: Omit<SuggestClassPopupProps, 'visible'>) {
  const dispatch = useAppDispatch();
  const [text, setText] = useDraft(PLACE);
  const [isSending, setSending] = useState(false);
  const [isMissing, setMissing] = useState(false);
  useEffect(() => {
    if (text) setMissing(false);
  }, [text]);

  const submit = async () => {
    if (!text) return setMissing(true);
    setSending(true);
    const outcome = await dispatch(sendSuggestion(text));
    setSending(false);
    if (outcome !== 'SUCCESS') return showAlert(strings('something_went_wrong'));
    // something else may have been written since
    const isAsSent = dispatch((_: unknown, getState): boolean => getState().form[DRAFT]?.values.text === text);
    if (!isAsSent) return;
    onClose();
    setText('');
    onSent();
  };

  return (
    <PopUpCard close onPressClose={onClose} style={styles.card}>
      <FormScroll bounces={false} contentStyle={styles.content}>
        <Image source={BULB} style={styles.picture} resizeMode="contain" aria-hidden />
        <DefaultText role="heading" aria-level={1} title={strings('what_topic')} style={styles.title} />
        <DefaultText title={strings('provide_decsiption')} style={styles.text} />
        <InputValidator
          input={{ value: text, onChange: setText }}
          meta={{}}
          multiline
          numberOfLines={10}
          label={strings('what_topic')}
          placeholder={strings('some_common_questions')}
          customStyles={styles.field}
        />
        {isMissing && <AlertText title={strings('Please_enter_details')} style={styles.missing} />}
        <Button
          label={strings('suggest_class')}
          onPress={submit}
          disabled={isSending}
          isBraintreeProcessing={isSending}
          style={styles.button}
        />
      </FormScroll>
    </PopUpCard>
  );
}

const BULB = require('../../../../src/assets/images/v4/suggestionInput.png');

const styles = StyleSheet.create({
  card: { width: 340, maxWidth: '100%', maxHeight: '100%' },
  content: { paddingBottom: 10 },
  picture: { alignSelf: 'center', width: 70, height: 70, marginBottom: 10 },
  title: {
    color: COLORS.titleText,
    fontSize: FONTSIZE.titleSizeHeading,
    fontFamily: FONTS.SFUITextBold,
    textAlign: 'center',
  },
  text: {
    marginTop: 5,
    marginBottom: 26,
    color: COLORS.reminder_text,
    fontSize: FONTSIZE.bodyText,
    textAlign: 'center',
  },
  field: { height: 110, fontFamily: FONTS.fontDefaultItalic, textAlignVertical: 'top' },
  missing: { marginTop: 6, color: COLORS.red_text, fontSize: FONTSIZE.bodyText, textAlign: 'center' },
  button: { marginTop: 25, borderRadius: 24 },
});
