import { Image, StyleSheet } from 'react-native';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { Invitation, InvitingCard } from './InvitingCard';

const navigateToReminder = (): AppThunk => (dispatch) => {
  dispatch(report('wl_feed_reminders_click'));
  navigate('FamilyShare', { screen: 'FamilyShare', params: { screen: 'Reminders' } });
};

/** Invites to set a time for playing. */
export function RemindersCard() {
  const dispatch = useAppDispatch();
  return (
    <InvitingCard
      title={strings('reminder')}
      colors={['#6B4FA0', '#8A4BC4']}
      badge={
        <Image
          source={require('../../../../src/assets/images/v4/reminder-my-feed.png')}
          style={styles.clock}
          aria-hidden
        />
      }
      onPress={() => dispatch(navigateToReminder())}
    >
      <Invitation title={strings('stay_on_track').trim()} text={strings('set_Reminder_here')} fontScaling={false} />
    </InvitingCard>
  );
}

const styles = StyleSheet.create({ clock: { width: 45, height: 45 } });
