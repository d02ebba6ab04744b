import { TODAY_DATE_FORMAT } from '../../config/constants';
import { dayjs, onServerClock } from '../../core/helpers/dates';
import type { AppThunk } from '../../core/store/types';
import { showAlert } from '../../platform/alert';
import { publicActivities } from './catalogueIndex';
import { drawProgram, randomFrom } from './drawProgram';
import type { ExerciseRecord } from './exercises';

export interface ProgramRequest {
  kidId: number;
  /** The first month of the child's age window. */
  startMonth: number;
  /** Whole months. */
  age: number;
  /** The day to generate, on the device's calendar. */
  tdate: string;
}

/**
 * The day whose activities are not drawn again: the one that the server's calendar shows as the program day begins here.
 * East of the server this is the day before.
 */
export const exclusionDay = (tdate: string): string => onServerClock(dayjs(tdate).startOf('day'), TODAY_DATE_FORMAT);

/**
 * Draws a day's program for a child; undefined while the catalogue or the account is not there yet. Two phones of a
 * family draw the same, also when one of them is offline.
 */
export const getTodaysProgram =
  ({ kidId, startMonth, age, tdate }: ProgramRequest): AppThunk<ExerciseRecord[] | undefined> =>
  (_, getState) => {
    const { exercises, kids, user } = getState();
    const catalogue = publicActivities(exercises.exercises);
    const { categories } = exercises;
    if (catalogue.length === 0 || categories.length === 0 || Object.keys(user.user).length === 0) return undefined;

    const excluded = kids._wl_today.past?.[kidId]?.[exclusionDay(tdate)] ?? [];
    const history = kids._wl_history;
    const program: ExerciseRecord[] = [];
    try {
      const input = { kidId, age, startMonth, categories, catalogue, history, excluded };
      for (const activity of drawProgram(input, randomFrom(`${kidId} ${tdate}`))) program.push(activity);
    } catch (failure) {
      showAlert('', String(failure)); // the activities chosen before the error still make a day
    }
    return program;
  };
