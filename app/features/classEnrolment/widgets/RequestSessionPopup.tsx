import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppDispatch } from '../../../core/store/hooks';
import { showAlert } from '../../../platform/alert';
import { Button, DefaultText } from '../../../widgets';
import { BottomSheet } from '../../../widgets/BottomSheet';
import { PageScroll } from '../../../widgets/layout';
import { IconButton } from '../../../widgets/Touchable';
import { claimReward, claimText, NO_OPTIONS, orderFault, proposedTimes, type TimeOption } from '../sessionClaim';
import { OptionCards } from './OptionCards';

interface RequestFormProps {
  teacher: { id: number };
  onClose: () => void;
  rewardAnalytics: (kind: 'send' | 'close') => void;
  /** The request has arrived. */
  showSendRequestConfirmationAlert: () => void;
}

/** Asks an instructor for the session that attended classes have earned. */
export function RequestSessionPopup({ visible, ...form }: RequestFormProps & { visible: boolean }) {
  const { onClose, rewardAnalytics } = form;
  const giveUp = () => {
    rewardAnalytics('close');
    onClose();
  };
  const title = strings('request_sessin_popup_title');
  return (
    <BottomSheet visible={visible} label={title} firm onClose={giveUp} onLeave={onClose} full>
      <RequestForm {...form} giveUp={giveUp} />
    </BottomSheet>
  );
}

function RequestForm({
  teacher,
  onClose,
  giveUp,
  rewardAnalytics,
  showSendRequestConfirmationAlert,
}: RequestFormProps & { giveUp: () => void }) {
  const dispatch = useAppDispatch();
  const [options, setOptions] = useState(NO_OPTIONS);
  const [isSending, setSending] = useState(false);
  const times = proposedTimes(options);

  const send = async () => {
    if (!times) return;
    const fault = orderFault(times);
    if (fault) return showAlert(fault);
    setSending(true);
    rewardAnalytics('send');
    const [schedule_1 = '', schedule_2 = '', schedule_3 = ''] = times.map(claimText);
    const user_timezone = Intl.DateTimeFormat().resolvedOptions().timeZone;
    const wishes = { schedule_1, schedule_2, schedule_3, user_timezone };
    const outcome = await dispatch(claimReward({ teacher_id: teacher.id, ...wishes }));
    setSending(false);
    if (outcome === 'FAILED') return showAlert(strings('something_went_wrong'));
    onClose();
    showSendRequestConfirmationAlert();
  };

  return (
    <PageScroll contentContainerStyle={styles.form}>
      <IconButton name="close" size={24} label={strings('close')} onPress={giveUp} style={styles.close} />
      <DefaultText role="heading" aria-level={1} title={strings('request_sessin_popup_title')} style={styles.title} />
      <OptionCards options={options} onChange={(changed: TimeOption[]) => setOptions(changed)} />
      <Button
        label={strings('send_request')}
        onPress={send}
        disabled={isSending}
        isBraintreeProcessing={isSending}
        style={[styles.send, !times && styles.incomplete]}
        textStyle={!times && styles.incompleteText}
      />
    </PageScroll>
  );
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, padding: 20, gap: 22 },
  close: { alignSelf: 'flex-end', margin: -8 },
  title: {
    color: COLORS.titleText,
    fontSize: FONTSIZE.headerTitle,
    fontFamily: FONTS.SFUITextBold,
    textAlign: 'center',
  },
  send: { marginTop: 'auto' },
  incomplete: { backgroundColor: COLORS.paleGrey, boxShadow: 'none' },
  incompleteText: { color: COLORS.blueyGray },
});
