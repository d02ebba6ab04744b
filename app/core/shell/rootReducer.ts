import { combineReducers } from 'redux';
import { token } from '../../data/publicToken';
import { device } from '../store/device';
import { form } from '../store/form';
import { mergeSavedState } from '../store/mergeSavedState';
import { network } from '../store/network';
import { promos } from '../store/promos';

/** Every slice of the state under its key. */
export const reducers = {
  network,
  form,
  token,
  device,
  promos,
};

export const rootReducer = mergeSavedState(combineReducers(reducers));
