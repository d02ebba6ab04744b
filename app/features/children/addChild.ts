import {
  ADD_CHILD_FAILED,
  ADD_CHILD_SUCCESS,
  ADDING_CHILD,
  BABY_BORN_PREMATURELY_CHANGED,
  CHANGE_IMAGE,
  CHILD_FORM_LEFT,
  CLEAR_CHILD_VALUES,
  CLEAR_IMAGE_SOURCE,
  DELETE_CHILD_FAILED,
  DELETE_CHILD_SUCCESS,
  DELETING_CHILD,
  EDIT_CHILD_FAILED,
  EDIT_CHILD_SUCCESS,
  EDITING_CHILD,
  FIRST_REGISTER,
  ON_CHANGE_RELATIONSHIP,
  SET_KID_VALUES,
  SET_TEXT,
  SHOW_VIDEO,
  STORE_DATE,
  UPDATE_GENDER_INDEX,
} from '../../core/actionTypes';
import { withFields } from '../../core/helpers/references';
import type { AnyAppAction } from '../../core/store/types';
import type { Photo } from '../../platform/photo';
import type { LeftForm } from './leftForm';

/** Places of the choices girl and boy; a child not yet born may have neither. */
export type GenderIndex = -1 | 0 | 1;

/** The child form's choices and the outcome of the child requests. */
export interface AddChildState {
  /** Id of the chosen row of the relationship table; 0 stands for none. */
  relationship: number;
  babyBornPrematurely: boolean;
  genderIndex: GenderIndex;
  /** Picked on this device and not yet sent. */
  imageSource: Photo | '';
  /** While another app is in front, since the system may end this one, and since a link has led away from the form. */
  leftForm?: LeftForm;

  loading: boolean;
  addChildSuccess: boolean;
  addChildFailed: boolean;
  editingChild: boolean;
  editChildSuccess: boolean;
  editChildFailed: boolean;
  deletingChild: boolean;
  deleteChildSuccess: boolean;
  deleteChildFailed: boolean;

  /** The selected child's values for the form; absent before the form first asks for them. */
  firstname?: string;
  dateOfBirth?: string;
  originalDueDate?: string;
  expectedDueDate?: string;

  // What the welcome carousel remembers.
  showVideoValue: boolean;
  currentDate: string;
  onboardingTextVal: number;
  isFirstTimeRegister: boolean;
}

const cleared = {
  relationship: 0,
  babyBornPrematurely: false,
  genderIndex: 0,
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

/** What an action changes; nothing for an action of another slice. */
function changes(action: AnyAppAction): Partial<AddChildState> {
  switch (action.type) {
    case CLEAR_CHILD_VALUES:
      return cleared;
    case ON_CHANGE_RELATIONSHIP:
      return { relationship: action.relationship };
    case BABY_BORN_PREMATURELY_CHANGED:
      return { babyBornPrematurely: action.babyBornPrematurely };
    case UPDATE_GENDER_INDEX:
      return { genderIndex: action.genderIndex };
    case CHANGE_IMAGE:
      return { imageSource: action.imageSource };
    case CLEAR_IMAGE_SOURCE:
      return { imageSource: '' };
    case CHILD_FORM_LEFT:
      return { leftForm: action.left };
    case SET_KID_VALUES:
      return {
        firstname: action.firstname,
        dateOfBirth: action.dateOfBirth,
        relationship: action.relationship,
        babyBornPrematurely: action.babyBornPrematurely,
        originalDueDate: action.originalDueDate,
        expectedDueDate: action.expectedDueDate,
        genderIndex: action.genderIndex,
      };
    case ADDING_CHILD:
      return { loading: true };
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

export function addChildReducer(state = initialState, action: AnyAppAction): AddChildState {
  return withFields(state, changes(action));
}
