import {
  CLEAR_MATERIALS_SYNC_VALUES,
  FETCH_MATERIALS_FAILED,
  FETCH_MATERIALS_SUCCESS,
  FILTER_MATERIALS_DATA,
  UPDATE_KID_MATERIAL_FAILED,
  UPDATE_KID_MATERIAL_SUCCESS,
} from '../../core/actionTypes';
import { withFields } from '../../core/helpers/references';
import { each, number, record, text } from '../../data/answers/readers';

/** A toy or material that suits a month of age. */
export interface MaterialRecord {
  id: number;
  month: number;
  /** "Toys", "Materials" or "Other materials", in every language. */
  type: string;
  /** HTML. */
  name: string;
}

export const materialRecord = record<MaterialRecord>({ ...each(number, 'id', 'month'), ...each(text, 'type', 'name') });

/** The materials of one type for the month shown. */
export interface MaterialSection {
  title: string;
  index: 0 | 1;
  data: (MaterialRecord & { isSelected: boolean })[];
}

export interface MaterialsState {
  materials: MaterialRecord[];
  /** How many the server has. */
  materialsCount: number;
  /** How many the next sync names as held. */
  materialsSyncCount: number;
  /** The server's last change, in milliseconds since 1970. */
  mdate: number | '';
  lastFetchDatetime: string;
  error: unknown;
  finalData: MaterialSection[];
  /** A child's choices have been saved once. */
  updateKidMaterialSuccess: boolean;
  materialUpdateError: unknown;
}

export type MaterialsAction =
  | ({ type: typeof FETCH_MATERIALS_SUCCESS } & Pick<
      MaterialsState,
      'materials' | 'materialsCount' | 'materialsSyncCount' | 'mdate' | 'lastFetchDatetime'
    >)
  | { type: typeof FETCH_MATERIALS_FAILED | typeof UPDATE_KID_MATERIAL_FAILED; error: unknown }
  | { type: typeof FILTER_MATERIALS_DATA; payload: MaterialSection[] }
  | { type: typeof UPDATE_KID_MATERIAL_SUCCESS | typeof CLEAR_MATERIALS_SYNC_VALUES };

const initialState: MaterialsState = {
  materials: [],
  materialsCount: 0,
  materialsSyncCount: 0,
  mdate: '',
  lastFetchDatetime: '',
  error: '',
  finalData: [],
  updateKidMaterialSuccess: false,
  materialUpdateError: '',
};

export function materials(state = initialState, action: MaterialsAction): MaterialsState {
  switch (action.type) {
    case FETCH_MATERIALS_SUCCESS:
      return {
        ...state,
        materials: action.materials,
        materialsCount: action.materialsCount,
        materialsSyncCount: action.materialsSyncCount,
        mdate: action.mdate,
        lastFetchDatetime: action.lastFetchDatetime,
      };
    case FETCH_MATERIALS_FAILED:
      return { ...state, error: action.error };
    case FILTER_MATERIALS_DATA:
      return { ...state, finalData: action.payload };
    case UPDATE_KID_MATERIAL_SUCCESS:
      return withFields(state, { updateKidMaterialSuccess: true });
    case UPDATE_KID_MATERIAL_FAILED:
      return { ...state, materialUpdateError: action.error };
    case CLEAR_MATERIALS_SYNC_VALUES:
      return {
        ...initialState,
        updateKidMaterialSuccess: state.updateKidMaterialSuccess,
        materialUpdateError: state.materialUpdateError,
      };
    default:
      return state;
  }
}
