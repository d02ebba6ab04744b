import {
  CLEAR_MILESTONE_SYNC_VALUES,
  MILESTONES_FETCH_FAILED,
  MILESTONES_FETCH_SUCCESS,
  PUSH_PERMISION_LATER_BUTTON_STATUS,
  PUSH_PERMISION_POP_COUNT,
  PUSH_PERMISION_STATUS,
} from '../../core/actionTypes';
import { each, flag, list, maybe, number, record, text } from '../../data/answers/readers';

export interface MilestoneRecord {
  id: number;
  /** What stands between "[b]" and "[/b]" is shown in bold. */
  title: string;
  month: number;
  category: string;
  group_category: number;
  /** Only milestones with 1 are shown or counted. */
  is_public: 0 | 1;
}

export interface MilestoneSection {
  /** The category's name in the catalogue's language. */
  title: string;
  color?: string;
  data: MilestoneRecord[];
}

export interface MilestoneMonth {
  /** Month of age, 0 to 36. */
  key: number;
  data: MilestoneSection[];
}

const milestoneRecord = record<MilestoneRecord>({
  ...each(number, 'id', 'month', 'group_category'),
  ...each(text, 'title', 'category'),
  is_public: flag,
});

const milestoneSection = record<MilestoneSection>({ title: text, color: maybe(text), data: list(milestoneRecord) });

export const milestoneMonth = record<MilestoneMonth>({ key: number, data: list(milestoneSection) });

/** The milestone catalogue with what its next fetch needs, and the home feed's prompt for push messages. */
export interface MilestonesState {
  milestones: MilestoneMonth[];
  milestoneSyncCount: number;
  mdate: string;
  milestonesCount: number;
  lastFetchDatetime: string;
  /** The sections of month 0. */
  selectedMilestone: MilestoneSection[];
  milestonesfetchCompleted: boolean;
  error: unknown;
  month: 0;
  currentMonth: 0;
  milestoneHamburgerIndex: 0;
  pushPopUpCount: number;
  isFirstPushPopUp: boolean;
  isLater: boolean;
}

export type MilestonesAction =
  | ({ type: typeof MILESTONES_FETCH_SUCCESS } & Pick<
      MilestonesState,
      'milestones' | 'milestonesCount' | 'milestoneSyncCount' | 'mdate' | 'lastFetchDatetime' | 'selectedMilestone'
    >)
  | { type: typeof MILESTONES_FETCH_FAILED; error: unknown }
  | { type: typeof PUSH_PERMISION_POP_COUNT; count: number }
  | { type: typeof PUSH_PERMISION_STATUS; firstPush: boolean }
  | { type: typeof PUSH_PERMISION_LATER_BUTTON_STATUS; later: boolean }
  | { type: typeof CLEAR_MILESTONE_SYNC_VALUES };

const initialState: MilestonesState = {
  milestones: [],
  milestoneSyncCount: 0,
  mdate: '',
  milestonesCount: 0,
  lastFetchDatetime: '',
  selectedMilestone: [],
  milestonesfetchCompleted: false,
  error: '',
  month: 0,
  currentMonth: 0,
  milestoneHamburgerIndex: 0,
  pushPopUpCount: 0,
  isFirstPushPopUp: false,
  isLater: false,
};

export function milestones(state = initialState, action: MilestonesAction): MilestonesState {
  switch (action.type) {
    case MILESTONES_FETCH_SUCCESS:
      return {
        ...state,
        milestones: action.milestones,
        milestonesCount: action.milestonesCount,
        milestoneSyncCount: action.milestoneSyncCount,
        mdate: action.mdate,
        lastFetchDatetime: action.lastFetchDatetime,
        selectedMilestone: action.selectedMilestone,
        milestonesfetchCompleted: true,
      };
    case MILESTONES_FETCH_FAILED:
      return { ...state, error: action.error, milestonesfetchCompleted: true };
    case PUSH_PERMISION_POP_COUNT:
      return { ...state, pushPopUpCount: action.count };
    case PUSH_PERMISION_STATUS:
      return { ...state, isFirstPushPopUp: action.firstPush };
    case PUSH_PERMISION_LATER_BUTTON_STATUS:
      return { ...state, isLater: action.later };
    case CLEAR_MILESTONE_SYNC_VALUES:
      return {
        ...initialState,
        pushPopUpCount: state.pushPopUpCount,
        isFirstPushPopUp: state.isFirstPushPopUp,
        isLater: state.isLater,
      };
    default:
      return state;
  }
}
