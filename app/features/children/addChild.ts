import {
  ADD_CHILD_FAILED,
  ADD_CHILD_SUCCESS,
  ADDING_CHILD,
  CHANGE_IMAGE,
  CHILD_FORM_LEFT,
  CHILD_SAVED,
  CLEAR_CHILD_VALUES,
  CLEAR_IMAGE_SOURCE,
  DELETE_CHILD_FAILED,
  DELETE_CHILD_SUCCESS,
  DELETING_CHILD,
  EDIT_CHILD_FAILED,
  EDIT_CHILD_SUCCESS,
  EDITING_CHILD,
  FIRST_REGISTER,
  SET_TEXT,
  SHOW_VIDEO,
  STORE_DATE,
} from '../../core/actionTypes';
import { withFields } from '../../core/helpers/references';
import type { Photo } from '../../platform/photo';
import type { LeftForm } from './leftForm';

/** The child form's photo and the outcome of the child requests. */
export interface AddChildState {
  /** Picked on this device and not yet sent. */
  imageSource: Photo | '';
  /** While another app is in front, since the system may end this one, and since a link has led away from the form. */
  leftForm?: LeftForm;

  loading: boolean;
  /** The server has the new child, while its form still waits for the list: nothing of that is left to save. */
  isChildSaved: boolean;
  addChildSuccess: boolean;
  addChildFailed: boolean;
  editingChild: boolean;
  editChildSuccess: boolean;
  editChildFailed: boolean;
  deletingChild: boolean;
  deleteChildSuccess: boolean;
  deleteChildFailed: boolean;

  // What the welcome carousel remembers.
  showVideoValue: boolean;
  currentDate: string;
  onboardingTextVal: number;
  isFirstTimeRegister: boolean;
}

const cleared = {
  isChildSaved: false,
  addChildSuccess: false,
  addChildFailed: false,
  loading: false,
  editingChild: false,
  editChildSuccess: false,
  editChildFailed: false,
  deletingChild: false,
  deleteChildSuccess: false,
  deleteChildFailed: false,
} as const;

const initialState: AddChildState = {
  ...cleared,
  imageSource: '',
  showVideoValue: true,
  currentDate: '',
  onboardingTextVal: 0,
  isFirstTimeRegister: true,
};

export type AddChildAction =
  | { type: typeof CHANGE_IMAGE; imageSource: Photo }
  | { type: typeof CHILD_FORM_LEFT; left?: LeftForm }
  | { type: typeof SHOW_VIDEO; val: boolean }
  | { type: typeof STORE_DATE; val: string }
  | { type: typeof SET_TEXT; val: number }
  | {
      type:
        | typeof CLEAR_CHILD_VALUES
        | typeof CLEAR_IMAGE_SOURCE
        | typeof ADDING_CHILD
        | typeof CHILD_SAVED
        | typeof ADD_CHILD_SUCCESS
        | typeof ADD_CHILD_FAILED
        | typeof EDITING_CHILD
        | typeof EDIT_CHILD_SUCCESS
        | typeof EDIT_CHILD_FAILED
        | typeof DELETING_CHILD
        | typeof DELETE_CHILD_SUCCESS
        | typeof DELETE_CHILD_FAILED
        | typeof FIRST_REGISTER;
    };

/** What an action changes; nothing for an action of another slice. */
function changes(action: AddChildAction): Partial<AddChildState> {
  switch (action.type) {
    case CLEAR_CHILD_VALUES:
      return cleared;
    case CHANGE_IMAGE:
      return { imageSource: action.imageSource };
    case CLEAR_IMAGE_SOURCE:
      return { imageSource: '' };
    case CHILD_FORM_LEFT:
      return { leftForm: action.left };
    case ADDING_CHILD:
      return { loading: true };
    case CHILD_SAVED:
      return { isChildSaved: true, leftForm: undefined };
    case ADD_CHILD_SUCCESS:
      return { addChildSuccess: true, addChildFailed: false, loading: false, leftForm: undefined };
    case ADD_CHILD_FAILED:
      return { addChildSuccess: false, addChildFailed: true, loading: false };
    case EDITING_CHILD:
      return { editingChild: true };
    case EDIT_CHILD_SUCCESS:
      return { editChildSuccess: true, editChildFailed: false, editingChild: false, leftForm: undefined };
    case EDIT_CHILD_FAILED:
      return { editChildSuccess: false, editChildFailed: true, editingChild: false };
    case DELETING_CHILD:
      return { deletingChild: true };
    case DELETE_CHILD_SUCCESS:
      return { deleteChildSuccess: true, deleteChildFailed: false, deletingChild: false };
    case DELETE_CHILD_FAILED:
      return { deleteChildSuccess: false, deleteChildFailed: true, deletingChild: false };
    case SHOW_VIDEO:
      return { showVideoValue: action.val };
    case STORE_DATE:
      return { currentDate: action.val };
    case FIRST_REGISTER:
      return { isFirstTimeRegister: false };
    case SET_TEXT:
      return { onboardingTextVal: action.val };
    default:
      return {};
  }
}

export function addChildReducer(state = initialState, action: AddChildAction): AddChildState {
  return withFields(state, changes(action));
}
