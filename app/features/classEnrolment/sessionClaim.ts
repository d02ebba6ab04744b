import { strings } from '../../config/strings';
import { type Dayjs, dayjs } from '../../core/helpers/dates';
import { signedIn } from '../../core/store/session';
import type { AppThunk, Outcome } from '../../core/store/types';
import { Http } from '../../data/http';

/** One of the times that a parent proposes, while it is being chosen. */
export interface TimeOption {
  date?: Date;
  time?: Date;
}

export const NO_OPTIONS: readonly TimeOption[] = [{}, {}, {}];

/** The proposed moments; undefined until all are complete. */
export function proposedTimes(options: readonly TimeOption[]): Dayjs[] | undefined {
  const times = options.flatMap(({ date, time }) =>
    date && time ? dayjs(date).startOf('day').hour(time.getHours()).minute(time.getMinutes()) : [],
  );
  return times.length === options.length ? times : undefined;
}

/** The error in the order of three proposals. */
export function orderFault([first, second, third]: Dayjs[]): string | undefined {
  if (!second?.isAfter(first)) return strings('option2_too_early');
  if (!third?.isAfter(first) || !third.isAfter(second)) return strings('option3_too_early');
  return undefined;
}

/** In the format of the server, whatever the language of the app. */
export const claimText = (time: Dayjs) => time.locale('en').format('YYYY-MM-DD hh:mm A');

interface RewardBody {
  teacher_id: number;
  /** Three wishes like "2026-06-03 09:00 AM". */
  schedule_1: string;
  schedule_2: string;
  schedule_3: string;
  user_timezone: string;
}

/** Claims the session with an instructor that attended classes have earned. */
export const claimReward =
  (body: RewardBody): AppThunk<Promise<Outcome>> =>
  async (_, getState) => {
    const reply = await Http.post('classes/reward', body, { token: signedIn(getState()).token, arrived: null });
    return reply.ok && reply.status === 200 ? 'SUCCESS' : 'FAILED';
  };
