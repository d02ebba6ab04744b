import {
  CLEAR_KIDS_STATE,
  KIDS_MILESTONES_FETCHED,
  KIDS_MILESTONES_UPDATED,
  KIDS_MILESTONES_UPDATED_FAILED,
} from '../../core/actionTypes';
import { each, flag, number, record, text } from '../../data/answers/readers';

/** A child's state for one milestone. */
export interface KidMilestoneRecord {
  /** Reached: true here, 1 from the server. */
  s: boolean | 0 | 1;
  /** The day it was reached, "YYYY-MM-DD"; empty after an untick. */
  d: string;
  /** 1 when the user chose the day, 0 when ticking set it. */
  uc: 0 | 1;
  month: number;
  category: string;
  category_es: string;
}

export interface KidMilestoneAnswer extends KidMilestoneRecord {
  id: number;
}

export const kidMilestoneAnswer = record<KidMilestoneAnswer>({
  ...each(number, 'id', 'month'),
  ...each(flag, 's', 'uc'),
  ...each(text, 'd', 'category', 'category_es'),
});

/** The milestones that each child has reached, by child and milestone. */
export type KidsMilestonesState = Record<number, Record<number, KidMilestoneRecord>>;

interface MilestonePlace {
  kidId: number;
  milestone_id: number;
}

export type KidsMilestonesAction =
  | { type: typeof KIDS_MILESTONES_FETCHED; payload: { milestones: KidsMilestonesState } }
  | {
      type: typeof KIDS_MILESTONES_UPDATED;
      payload: MilestonePlace & { achieveddate: string; checked: boolean } & Omit<KidMilestoneRecord, 's' | 'd'>;
    }
  | { type: typeof KIDS_MILESTONES_UPDATED_FAILED; payload: MilestonePlace & { record?: KidMilestoneRecord } }
  | { type: typeof CLEAR_KIDS_STATE };

const initialState: KidsMilestonesState = {};

function withRecord(
  state: KidsMilestonesState,
  kidId: number,
  milestoneId: number,
  record: KidMilestoneRecord | undefined,
): KidsMilestonesState {
  const { [milestoneId]: _, ...others } = state[kidId] ?? {};
  return { ...state, [kidId]: record ? { ...others, [milestoneId]: record } : others };
}

export function kidsMilestones(state = initialState, action: KidsMilestonesAction): KidsMilestonesState {
  switch (action.type) {
    case KIDS_MILESTONES_FETCHED:
      return action.payload.milestones;
    case KIDS_MILESTONES_UPDATED: {
      const { kidId, milestone_id, achieveddate, uc, checked, month, category, category_es } = action.payload;
      return withRecord(state, kidId, milestone_id, { s: checked, d: achieveddate, uc, month, category, category_es });
    }
    case KIDS_MILESTONES_UPDATED_FAILED:
      return withRecord(state, action.payload.kidId, action.payload.milestone_id, action.payload.record);
    case CLEAR_KIDS_STATE:
      return initialState;
    default:
      return state;
  }
}
