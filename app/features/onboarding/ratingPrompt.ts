import { strings } from '../../config/strings';
import { report } from '../../core/analytics/report';
import { dayjs } from '../../core/helpers/dates';
import { navigate } from '../../core/navigation/service';
import { getRateWiggleloomChecked, setRateWiggleloomChecked } from '../../core/store/sessionFlags';
import type { AppThunk } from '../../core/store/types';
import { showAlert } from '../../platform/alert';
import { KeyValue } from '../../platform/keyValue';
import { openStorePage } from '../../platform/storePage';
import { whenUntouched } from '../../platform/touches';

// A logout removes these.
const RUNS = 'show_Rating_Alert_1st_Time';
const NEXT_DAY = 'show_Rating_Alert_21_Days';
const DONE = 'user_Done_Rating';

const RUNS_BEFORE_ASKING = 6;
const DAYS_BEFORE_ASKING_AGAIN = 21;

const dayIn = (days: number) => dayjs().add(days, 'day').format('DD/MM/YYYY');

const write = (key: string, value: string) => KeyValue.setItem(key, value).catch(() => undefined);

/** Asks a parent who has used the app for a while whether they enjoy it. Only the first call in a run counts. */
export const askUsersForRatingReviews = (): AppThunk<Promise<void>> => async (dispatch) => {
  if (getRateWiggleloomChecked()) return;
  setRateWiggleloomChecked(true);
  if (await KeyValue.getItem(DONE)) return;
  const run = Number((await KeyValue.getItem(RUNS)) ?? 0) + 1;
  if (run <= RUNS_BEFORE_ASKING) await write(RUNS, String(run));
  if (run === RUNS_BEFORE_ASKING || (run > RUNS_BEFORE_ASKING && (await KeyValue.getItem(NEXT_DAY)) === dayIn(0))) {
    await whenUntouched();
    dispatch(askWhetherEnjoyed());
  }
};

const askWhetherEnjoyed = (): AppThunk => (dispatch) =>
  showAlert(strings('145'), '', [
    { text: strings('144'), onPress: () => dispatch(askUsersForRatingNoClicked()) },
    {
      text: strings('143'),
      onPress: () =>
        showAlert(strings('rate_us'), '', [
          { text: strings('maybe_later') },
          { text: strings('ok_text'), onPress: () => dispatch(askUsersForRatingYesClicked()) },
        ]),
    },
  ]);

const askUsersForRatingNoClicked = (): AppThunk => (dispatch, getState) => {
  dispatch(report('wl_feedback_no'));
  write(NEXT_DAY, dayIn(DAYS_BEFORE_ASKING_AGAIN));
  const { user, language } = getState();
  if (user.userFeedbackData?.question?.[language.language]) navigate('UserFeedback');
};

const askUsersForRatingYesClicked = (): AppThunk => (dispatch) => {
  dispatch(report('wl_feedback_yes'));
  write(DONE, '1');
  openStorePage();
};
