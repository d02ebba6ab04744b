import {
  type DEVICE_REGISTER_FAILED,
  DEVICE_REGISTER_SUCCESS,
  GET_APP_VERSION,
  GET_USER_LOCATION_FAILD,
  GET_USER_LOCATION_SUCESS,
  SAVE_UUID,
} from '../actionTypes';

/** What the app knows about this installation. It stays when somebody else signs in. */
export interface DeviceState {
  uuid: string;
  /** The iPhone that this `uuid` belongs to. When a new iPhone is set up from a backup, both are copied to it. */
  madeOn: string;
  device_id: number | '';
  userLocation: { ip_country_code: string } | '';
  /** The build that last got an answer from the location lookup. */
  appBuildNummber: string;
}

export type DeviceAction =
  | { type: typeof GET_USER_LOCATION_SUCESS; payload: { ip_country_code: string } }
  | { type: typeof GET_USER_LOCATION_FAILD }
  | { type: typeof DEVICE_REGISTER_SUCCESS; uuid: string; device_id: number }
  | { type: typeof DEVICE_REGISTER_FAILED }
  | { type: typeof SAVE_UUID; uuid: string; madeOn: string }
  | { type: typeof GET_APP_VERSION; appBuildNummber: string };

const initialState: DeviceState = { uuid: '', madeOn: '', device_id: '', userLocation: '', appBuildNummber: '' };

export function device(state = initialState, action: DeviceAction): DeviceState {
  switch (action.type) {
    case GET_USER_LOCATION_SUCESS:
      return { ...state, userLocation: action.payload };
    case GET_USER_LOCATION_FAILD:
      return { ...state, userLocation: '' };
    case DEVICE_REGISTER_SUCCESS:
      return state.uuid === action.uuid && state.device_id === action.device_id
        ? state
        : { ...state, uuid: action.uuid, device_id: action.device_id };
    case SAVE_UUID:
      return { ...state, uuid: action.uuid, madeOn: action.madeOn };
    case GET_APP_VERSION:
      return { ...state, appBuildNummber: action.appBuildNummber };
    default:
      return state;
  }
}
