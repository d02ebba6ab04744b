import {
  ACTIVITY_DETAILS_PAGE,
  type ADD_INVITATION_FAILED,
  type ADD_INVITATION_SUCCESS,
  CLEAR_KIDS_STATE,
  CLOSE_ACCEPT_CHILD,
  CLOSE_DIALOG,
  INVITATION_FETCH_SUCCESS,
  INVITE_POPUP_BLOCKED,
  SHOW_ACCEPT_CHILD,
  type UPADATE_INVITATION_FAILED,
  type UPADATE_INVITATION_SUCCESS,
} from '../../core/actionTypes';
import { reuse, withFields } from '../../core/helpers/references';
import { byName, each, list, maybe, number, type Reader, record, text } from '../../data/answers/readers';

/** An invitation to share a child, as its receiver gets it. */
export interface InvitationRecord {
  id: number;
  kid_id: number;
  /** The sender. */
  user_id: number;
  /** Pending, accepted, declined. */
  status: 0 | 1 | -1;
  first_name: string;
  last_name: string;
  /** Shown instead of the sender's names when not empty. */
  company_name: string;
  kid_name: string;
  /** The invited person. */
  email: string;
  /** `AccessParams` as JSON text. */
  parameters: string;
}

const invitationRecord = record<InvitationRecord>({
  ...each(number, 'id', 'kid_id', 'user_id'),
  status: number as Reader<InvitationRecord['status']>,
  ...each(text, 'first_name', 'last_name', 'company_name', 'kid_name', 'email', 'parameters'),
});

export interface InvitationsAnswer {
  /** By child. */
  data?: Record<number, InvitationRecord[]>;
}

export const invitationsAnswer = record<InvitationsAnswer>({ data: byName(list(invitationRecord)) });

/** The answer to a new invitation. */
export interface Invited {
  invitation_id?: number;
}

export const invited = record<Invited>({ invitation_id: maybe(number) });

export interface InvitationsState {
  invitations: InvitationsAnswer | '';
  /** The question whether to join a child's program is on screen, about this invitation. */
  showDialog: boolean;
  acceptChild: InvitationRecord | { id?: undefined };
  /** The user keeps an invitation for later: nothing is asked. */
  invitePopupBlocked: boolean;
  /** Details of an activity or tip are open: nothing is asked. */
  isActivityDetailsPage: boolean;
}

export type InvitationsAction =
  | { type: typeof INVITATION_FETCH_SUCCESS; invitations: InvitationsAnswer }
  | { type: typeof SHOW_ACCEPT_CHILD; acceptChild: InvitationRecord }
  | { type: typeof INVITE_POPUP_BLOCKED | typeof ACTIVITY_DETAILS_PAGE; payload: boolean }
  | {
      type:
        | typeof CLOSE_ACCEPT_CHILD
        | typeof CLOSE_DIALOG
        | typeof CLEAR_KIDS_STATE
        | typeof UPADATE_INVITATION_SUCCESS
        | typeof UPADATE_INVITATION_FAILED
        | typeof ADD_INVITATION_SUCCESS
        | typeof ADD_INVITATION_FAILED;
    };

const none = {};

const initialState: InvitationsState = {
  invitations: '',
  showDialog: false,
  acceptChild: none,
  invitePopupBlocked: false,
  isActivityDetailsPage: false,
};

export function invitations(state = initialState, action: InvitationsAction): InvitationsState {
  switch (action.type) {
    case INVITATION_FETCH_SUCCESS:
      return withFields(state, { invitations: reuse(state.invitations, action.invitations) });
    case SHOW_ACCEPT_CHILD:
      return withFields(state, { showDialog: true, acceptChild: action.acceptChild });
    case CLOSE_ACCEPT_CHILD:
    case CLOSE_DIALOG:
      return withFields(state, { showDialog: false, acceptChild: none });
    case INVITE_POPUP_BLOCKED:
      return withFields(state, { invitePopupBlocked: action.payload });
    case ACTIVITY_DETAILS_PAGE:
      return withFields(state, { isActivityDetailsPage: action.payload });
    case CLEAR_KIDS_STATE:
      return withFields(state, { invitations: '', showDialog: false, acceptChild: none });
    default:
      return state;
  }
}
