import {
  ADD_KID_INVITATION_FAILED,
  ADD_KID_INVITATION_SUCCESS,
  ADDING_KID_INVITATION,
  CLEAR_KIDS_STATE,
  KIDS_SHARED_USERS_FETCHED,
} from '../../core/actionTypes';
import { withFields } from '../../core/helpers/references';
import { each, flag, number, numberOrNone, type Reader, record, text } from '../../data/answers/readers';

/** What a user may do with a child. */
export interface AccessParams {
  /** Owner, primary caregiver, other caregiver, friend. */
  access_level: 1 | 2 | 3 | 4;
  access_reports_milestones: 0 | 1;
  access_reports_activities: 0 | 1;
  /** None, view, view and edit. */
  access_content_milestones: 0 | 1 | 2;
  access_content_vitals: 0 | 1 | 2;
  access_sharing_kid: 0 | 1;
  /** Who shared the child. */
  sharing_user_id: number;
}

const accessLevel = number as Reader<1 | 2 | 3 | 4>;
const contentLevel = number as Reader<0 | 1 | 2>;

/** How what a user may do is read, also where it stands among other fields. */
export const accessFields = {
  access_level: accessLevel,
  ...each(flag, 'access_reports_milestones', 'access_reports_activities', 'access_sharing_kid'),
  ...each(contentLevel, 'access_content_milestones', 'access_content_vitals'),
};

/** A person with whom a child is shared, or to whom an invitation is on its way. */
export interface SharedUserRecord {
  name: string;
  email: string;
  /** The relationship to the child, in English. */
  relation: string;
  user_id: number | '';
  /** Empty once the invitation was accepted. */
  invitation_id?: number | string;
  /** `AccessParams` as JSON text. */
  access_params: string;
}

export const sharedUserRecord = record<Required<SharedUserRecord>>({
  ...each(text, 'name', 'email', 'relation', 'access_params'),
  ...each(numberOrNone, 'user_id', 'invitation_id'),
});

export interface SharedUsersState {
  /** By child. */
  _wl_shared_users: Record<number, SharedUserRecord[]>;
  addingInvitation: boolean;
}

export type SharedUsersAction =
  | { type: typeof KIDS_SHARED_USERS_FETCHED; _wl_shared_users: SharedUsersState['_wl_shared_users'] }
  | {
      type:
        | typeof ADDING_KID_INVITATION
        | typeof ADD_KID_INVITATION_SUCCESS
        | typeof ADD_KID_INVITATION_FAILED
        | typeof CLEAR_KIDS_STATE;
    };

const initialState: SharedUsersState = { _wl_shared_users: {}, addingInvitation: false };

export function sharedUsers(state = initialState, action: SharedUsersAction): SharedUsersState {
  switch (action.type) {
    case KIDS_SHARED_USERS_FETCHED:
      return withFields(state, { _wl_shared_users: action._wl_shared_users });
    case ADDING_KID_INVITATION:
      return withFields(state, { addingInvitation: true });
    case ADD_KID_INVITATION_SUCCESS:
    case ADD_KID_INVITATION_FAILED:
      return withFields(state, { addingInvitation: false });
    case CLEAR_KIDS_STATE:
      return withFields(state, { _wl_shared_users: initialState._wl_shared_users });
    default:
      return state;
  }
}
