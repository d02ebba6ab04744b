/*
 * Shows a sheet that takes one to five stars and an optional text for a class, and sends them with
 * sendReview. The sheet is open as long as a class is selected; its form is keyed by the class id,
 * so another class gets a fresh form. Which class is being sent is state of the outer component,
 * as the form may be gone before the answer comes. When it comes, submit asks isOpen whether to
 * answer in the sheet or by a toast or alert.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { plainText } from '../../../core/helpers/texts';
import { draftOf } from '../../../core/store/form';
import { useAppDispatch } from '../../../core/store/hooks';
import { useForm } from '../../../core/store/useForm';
import { useStillOpen } from '../../../core/useStillOpen';
import { showAlert } from '../../../platform/alert';
import { showToast } from '../../../platform/toast';
import { whenUntouched } from '../../../platform/touches';
import { Button, DefaultText, InputValidator } from '../../../widgets';
import { AlertText } from '../../../widgets/AlertText';
import { BottomSheet } from '../../../widgets/BottomSheet';
import { FormScroll } from '../../../widgets/FormScroll';
import { Icon } from '../../../widgets/icons/Icon';
import { IconButton, Touchable } from '../../../widgets/Touchable';
import { WaitingNote } from '../../../widgets/WaitingNote';
import type { ShownClass } from '../../classCatalogue/cardRules';
import { TeacherRow } from '../../classCatalogue/widgets/TeacherRow';
import { sendReview } from './sendReview';

export type ReviewedClass = Pick<ShownClass, 'id' | 'title' | 'teacher'>;

interface ClassReviewPopupProps {
  /** Without it the sheet is closed. */
  selectedClass: ReviewedClass | undefined;
  /**
   * The close button and an arrived review call it too. The owner has to clear selectedClass in
   * it, or the sheet stays open.
   */
  onClose: () => void;
  /** Also a tap beside the sheet and the system's back close it. */
  isDismissible?: boolean;
}

/** Asks how a class was. */
export function ClassReviewPopup({ selectedClass, onClose, isDismissible = false }: ClassReviewPopupProps) {
  /** The class whose review is on its way, with or without the sheet. */
  const [sending, setSending] = useState<number>();
  // Comparing ids leaves the form of class 7 usable while the review of class 5 is on its way.
  // Without the check for undefined, a closed sheet with nothing on its way would count as
  // sending, since both sides would be undefined.
  const isSending = sending !== undefined && sending === selectedClass?.id;
  const isHere = useStillOpen();
  // A ref, because submit goes on after an await with the props of an earlier render; through the
  // ref its isOpen sees which class is shown by then.
  const shown = useRef<number>(undefined);
  // Set anew in each render, and undefined once the sheet is closed.
  shown.current = selectedClass?.id;
  return (
    <BottomSheet
      visible={selectedClass !== undefined}
      label={strings('review')}
      dim={0.8}
      onClose={isDismissible ? onClose : undefined}
      onLeave={onClose}
    >
      {selectedClass && (
        <ReviewForm
          key={selectedClass.id}
          reviewed={selectedClass}
          isOpen={() => isHere() && shown.current === selectedClass.id}
          {...{ onClose, isSending, setSending }}
        />
      )}
    </BottomSheet>
  );
}

interface ReviewFormProps {
  reviewed: ReviewedClass;
  /** Whether the sheet shows this class, perhaps once more. */
  isOpen: () => boolean;
  onClose: () => void;
  /**
   * While it is true, the stars ignore taps, the text cannot be edited and the button is disabled,
   * so the form stays as it was sent.
   */
  isSending: boolean;
  /**
   * Takes the class id when sending starts, and nothing when it has ended.
   */
  setSending: (classId?: number) => void;
}

function ReviewForm({ reviewed, isOpen, onClose, isSending, setSending }: ReviewFormProps) {
  const dispatch = useAppDispatch();
  const form = useForm<'class_review' | 'rating'>(draftOf('classrev_popup', reviewed.id));
  // The form keeps the stars as text, "4" for four, so they are turned back into a number here; 0
  // means that none is chosen.
  const rating = Number(form.value('rating'));
  // Never set back: the message also needs a rating of 0, so it goes as soon as a star is chosen.
  const [isMissing, setMissing] = useState(false);

  const submit = async () => {
    // Stops before anything is marked as being sent, so the form stays usable.
    if (rating === 0) return setMissing(true);
    setSending(reviewed.id);
    const hasArrived = await form.whileSent(dispatch(sendReview(reviewed.id, rating, form.entered.class_review)));
    // With the sheet gone the user may be busy elsewhere, so the outcome waits for whenUntouched.
    // The sheet can be opened again meanwhile, which is why isOpen is asked once more below.
    if (!isOpen()) await whenUntouched();
    setSending(undefined);
    // Done also when the sheet is closed, but not after a failure: what was entered is still
    // needed then.
    if (hasArrived) form.done();
    // After a failure the sheet stays open under the alert, and the user can send again from it.
    if (isOpen()) return hasArrived ? onClose() : showAlert(strings('something_went_wrong'));
    // Outside the sheet nothing shows which class is meant, so the alert for a failure names its
    // title.
    if (hasArrived) showToast(strings('review_sent'));
    else showAlert('', strings('review_waits', { title: plainText(reviewed.title) }));
  };

  return (
    <FormScroll bounces={false} contentStyle={styles.form}>
      <IconButton name="close" size={24} label={strings('close')} onPress={onClose} style={styles.close} />
      <DefaultText role="heading" aria-level={1} title={strings('review')} style={styles.title} />
      <DefaultText title={plainText(reviewed.title)} style={styles.name} />
      {reviewed.teacher?.first_name && <TeacherRow teacher={reviewed.teacher} size={25} style={styles.teacher} />}
      {!isSending && <WaitingNote since={form.waitingSince} />}
      <DefaultText title={strings('rating_popup_subtitle')} style={styles.text} />
      <View style={styles.stars} role="radiogroup" aria-label={strings('rating_popup_subtitle')}>
        {[1, 2, 3, 4, 5].map((stars) => (
          <Touchable
            key={stars}
            role="radio"
            label={`${stars} / 5`}
            aria-checked={stars === rating}
            style={styles.star}
            onPress={() => !isSending && form.change({ rating: String(stars) })}
          >
            <Icon name="star" size={38} color={stars <= rating ? COLORS.sensoryTint : COLORS.un_tick_color} />
          </Touchable>
        ))}
      </View>
      {isMissing && rating === 0 && <AlertText title={strings('rating_error')} style={styles.error} />}
      <InputValidator
        {...form.bind('class_review')}
        placeholder={strings('rating_popup_placeholder')}
        editable={!isSending} // what is added now would not go along
        multiline
        isClassReviewPopup
        style={styles.field}
      />
      <Button
        label={strings('rating_popup_button')}
        onPress={submit}
        disabled={isSending}
        isBraintreeProcessing={isSending}
      />
    </FormScroll>
  );
}

/**
 * A star can be touched over a width of at least 48, though its icon is only 38 wide.
 */
const styles = StyleSheet.create({
  form: { padding: 20, gap: 10 },
  close: { alignSelf: 'flex-end', margin: -8 },
  title: {
    textAlign: 'center',
    color: COLORS.primary,
    fontFamily: FONTS.SFUITextBold,
    fontSize: FONTSIZE.headerTitle,
  },
  name: {
    textAlign: 'center',
    color: COLORS.titleText,
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: FONTSIZE.subTitleSize,
  },
  teacher: { alignSelf: 'center' },
  text: { textAlign: 'center', color: COLORS.gray_text_color, fontSize: FONTSIZE.titleSize },
  stars: { flexDirection: 'row', justifyContent: 'center' },
  star: { alignItems: 'center', minWidth: 48 },
  error: { textAlign: 'center', color: COLORS.colorRed, fontSize: FONTSIZE.titleSize },
  field: { height: 130, padding: 12, borderWidth: 1, borderRadius: 8, borderColor: COLORS.InputBorder },
});
