import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { Button, DefaultText, PopUpCard } from '../../../widgets';
import { Popup } from '../../../widgets/Popup';
import { type BookedClass, RescheduleClassCard } from './RescheduleClassCard';

interface EnrolmentPopupProps {
  /** Without it the popup is closed. */
  selectedScheduledClass: BookedClass | undefined;
  onClose: () => void;
  /** A link leads elsewhere; `onClose` without it. */
  onLeave?: () => void;
  /** What the button started still runs. */
  isBusy: boolean;
}

interface FrameProps extends EnrolmentPopupProps {
  title: string;
  button: string;
  onPress: () => void;
  note?: string;
  children?: ReactNode;
}

/** A class under a heading, and one thing to do about it. */
function Frame({ selectedScheduledClass, isBusy, title, button, onPress, note, children, ...ends }: FrameProps) {
  return (
    <Popup visible={selectedScheduledClass !== undefined} label={title} dim={0.8} {...ends}>
      <PopUpCard close onPressClose={ends.onClose} style={styles.card}>
        <View style={styles.content}>
          <DefaultText role="heading" aria-level={1} title={title} style={styles.title} />
          {selectedScheduledClass && <RescheduleClassCard selectedClass={selectedScheduledClass} />}
          {note && <DefaultText title={note} style={styles.text} />}
          <Button label={button} onPress={onPress} disabled={isBusy} isBraintreeProcessing={isBusy} />
          {children}
        </View>
      </PopUpCard>
    </Popup>
  );
}

/** Confirms that an enrolment has moved to another date. */
export const RescheduleClassSuccess = ({
  goToClassRoom,
  ...popup
}: EnrolmentPopupProps & { goToClassRoom: () => void }) => (
  <Frame
    {...popup}
    title={strings('rescheduled_for')}
    note={strings('will_send_email')}
    button={strings('go_to_classroom')}
    onPress={goToClassRoom}
  >
    <View style={styles.calendar}>
      <Image source={CALENDAR} style={styles.icon} aria-hidden />
      <DefaultText title={strings('update_calendar')} style={styles.text} />
    </View>
  </Frame>
);

/** Asks before an enrolment is given up. */
export const CancelClassPopup = ({
  cancelClassFunc,
  ...popup
}: EnrolmentPopupProps & { cancelClassFunc: () => void }) => (
  <Frame {...popup} title={strings('cancel_question')} button={strings('cancel_class')} onPress={cancelClassFunc} />
);

const CALENDAR = require('../../../../src/assets/images/v4/calendar.png');

const styles = StyleSheet.create({
  card: { width: 340, maxWidth: '100%' },
  content: { gap: 14 },
  title: {
    color: COLORS.titleText,
    fontSize: FONTSIZE.titleSizeHeading,
    fontFamily: FONTS.SFUITextBold,
    textAlign: 'center',
  },
  text: { color: COLORS.reminder_text, fontSize: FONTSIZE.bodyText, textAlign: 'center' },
  calendar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  icon: { width: 20, height: 20 },
});
