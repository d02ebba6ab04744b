import { DATE_FORMAT } from '../../config/constants';
import { strings } from '../../config/strings';
import {
  CLEAR_MATERIALS_SYNC_VALUES,
  FETCH_MATERIALS_FAILED,
  FETCH_MATERIALS_SUCCESS,
  FILTER_MATERIALS_DATA,
  UPDATE_KID_MATERIAL,
  UPDATE_KID_MATERIAL_FAILED,
  UPDATE_KID_MATERIAL_SUCCESS,
} from '../../core/actionTypes';
import { formatDate } from '../../core/helpers/dates';
import { signedIn } from '../../core/store/session';
import type { AppThunk, RootState } from '../../core/store/types';
import { failureSummary } from '../../data/failure';
import { Http } from '../../data/http';
import { queuedRequest } from '../../data/outbox/queuedRequest';
import { keyOf } from '../../data/outbox/records';
import { serverMillis } from '../../data/serverTime';
import { type Extent, mergeAnswer, nextCount } from '../../data/sync/delta';
import type { MaterialRecord, MaterialSection } from './materials';

export interface MaterialsReply {
  data: MaterialRecord[];
  materailsDeltaCount: number;
  materailsLastDate?: string;
}

/** Lays an answer over the stored list. */
export const insertOrUpdateMaterials =
  (reply: MaterialsReply, extent: Extent): AppThunk =>
  (dispatch, getState) => {
    const state = getState().materials;
    const count = reply.materailsDeltaCount;
    const records = mergeAnswer(state.materials, reply.data, extent);
    const syncCount = nextCount(extent, count);
    const mdate = serverMillis(reply.materailsLastDate);
    const unchanged = records === state.materials && state.mdate === mdate && state.materialsSyncCount === syncCount;
    if (unchanged && state.materialsCount === count) return;
    dispatch({
      type: FETCH_MATERIALS_SUCCESS,
      materials: records,
      materialsCount: count,
      materialsSyncCount: syncCount,
      mdate,
      lastFetchDatetime: formatDate(Date.now(), DATE_FORMAT),
    });
  };

export const fetchMaterialsFaild = (error: unknown) => ({ type: FETCH_MATERIALS_FAILED, error }) as const;
export const clearMaterialsSyncValues = () => ({ type: CLEAR_MATERIALS_SYNC_VALUES }) as const;

const SPANISH_TYPES: Record<string, string> = {
  Toys: 'Juguetes',
  Materials: 'Materiales',
  'Other materials': 'Otros materiales',
};

/** Groups the materials of a month by their type, in the order in which the types first appear. */
export const filterByMonth =
  (month: number): AppThunk =>
  (dispatch, getState) => {
    const { materials, language } = getState();
    const ofMonth = materials.materials
      .filter((material) => Number(material.month) === Number(month))
      .map((material) => ({ ...material, isSelected: false }));
    const types = [...new Set(ofMonth.map(({ type }) => type))];
    const payload = types.map(
      (type, at): MaterialSection => ({
        title: language.language === 'es' ? (SPANISH_TYPES[type] ?? type) : type,
        index: at === 0 ? 0 : 1,
        data: ofMonth.filter((material) => material.type === type),
      }),
    );
    dispatch({ type: FILTER_MATERIALS_DATA, payload });
  };

/** Which materials a child has, "1" or "0" by their ids, and when the record was made. */
export type MaterialChoices = Record<string, string>;

/** A child's choices; anything that is no record counts as none. */
export function materialChoices(state: RootState, kidId: number): MaterialChoices {
  try {
    const choices = JSON.parse(state.kids._wl_kids_material[kidId] || '{}');
    return typeof choices === 'object' && choices !== null && !Array.isArray(choices) ? choices : {};
  } catch {
    return {};
  }
}

function withChoice(choices: MaterialChoices, materialId: number, value: 0 | 1): MaterialChoices {
  const mdate = choices.mdate ?? formatDate(Date.now(), DATE_FORMAT);
  return { ...choices, [materialId]: String(value), mdate };
}

/** Shows a choice at once. */
export const updateKidMaterialSuccess =
  (kidId: number, materialId: number, value: 0 | 1): AppThunk =>
  (dispatch, getState) => {
    const choices = withChoice(materialChoices(getState(), kidId), materialId, value);
    const _wl_kids_material = { ...getState().kids._wl_kids_material, [kidId]: JSON.stringify(choices) };
    dispatch({ type: UPDATE_KID_MATERIAL, _wl_kids_material });
  };

/**
 * The request that saves all choices of a child. It brings those of the moment it was made along: by the time that it
 * runs, a sign-out may have emptied the store.
 */
export const saveKidMaterials = queuedRequest({
  name: 'updateKidMaterial',
  key: (kidId: number, _materialId: number, _value: 0 | 1, _choices?: MaterialChoices) => keyOf.materials(kidId),
  kid: (kidId) => kidId,
  send: (kidId, materialId, value, choices) => (_, getState) => {
    const all = withChoice({ ...materialChoices(getState(), kidId), ...choices }, materialId, value);
    const body = { preferences: JSON.stringify(all) };
    return Http.put(`kids/${kidId}/materials`, body, { token: signedIn(getState()).token });
  },
  settle: (reply) => (dispatch) => {
    if (reply.ok && reply.status === 200) dispatch({ type: UPDATE_KID_MATERIAL_SUCCESS });
    else dispatch({ type: UPDATE_KID_MATERIAL_FAILED, error: reply.ok ? reply.data : failureSummary(reply) });
  },
  lost: () => strings('not_saved_materials'),
});

/** Saves a choice that `updateKidMaterialSuccess` has shown. */
export const updateKidMaterial =
  (kidId: number, materialId: number, value: 0 | 1): AppThunk =>
  (dispatch, getState) => {
    dispatch(saveKidMaterials(kidId, materialId, value, materialChoices(getState(), kidId)));
  };
