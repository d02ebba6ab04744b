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
import { maybe, number, record, text, wholeList } from '../../data/answers/readers';
import { failureSummary } from '../../data/failure';
import { Http } from '../../data/http';
import { queuedRequest } from '../../data/outbox/queuedRequest';
import { keyOf } from '../../data/outbox/records';
import { serverMillis } from '../../data/serverTime';
import { type Extent, mergeAnswer, nextCount } from '../../data/sync/delta';
import { inKid, ofKid } from '../children/kidsSource';
import { type MaterialRecord, type MaterialSection, materialRecord } from './materials';

export interface MaterialsReply {
  data: MaterialRecord[];
  materailsDeltaCount: number;
  materailsLastDate?: string;
}

export const materialsReply = record<MaterialsReply>({
  data: wholeList(materialRecord),
  materailsDeltaCount: number,
  materailsLastDate: maybe(text),
});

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
      .filter((material) => material.month === month)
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

/** A child's choices as they are saved; anything that is no record counts as none. */
function readChoices(text: string | undefined): MaterialChoices {
  try {
    const choices = JSON.parse(text || '{}');
    return typeof choices === 'object' && choices !== null && !Array.isArray(choices) ? choices : {};
  } catch {
    return {};
  }
}

export const materialChoices = (state: RootState, kidId: number): MaterialChoices =>
  readChoices(state.kids._wl_kids_material[kidId]);

/** The saved choices with some of them made anew. */
function withChoices(text: string | undefined, made: MaterialChoices): string {
  const choices = readChoices(text);
  if (Object.entries(made).every(([id, choice]) => choices[id] === choice)) return text ?? '';
  return JSON.stringify({ ...choices, ...made, mdate: choices.mdate ?? formatDate(Date.now(), DATE_FORMAT) });
}

/** Shows a choice at once. */
export const updateKidMaterialSuccess =
  (kidId: number, materialId: number, value: 0 | 1): AppThunk =>
  (dispatch, getState) => {
    const { _wl_kids_material: known } = getState().kids;
    const choices = withChoices(known[kidId], { [materialId]: String(value) });
    dispatch({ type: UPDATE_KID_MATERIAL, _wl_kids_material: { ...known, [kidId]: choices } });
  };

interface ChosenMaterials {
  kidId: number;
  /** The choices that this parent has made; the others are those of the server. */
  set: MaterialChoices;
}

export const saveKidMaterials = queuedRequest({
  name: 'updateKidMaterial',
  key: () => keyOf.materials(),
  ...inKid(({ kidId }: ChosenMaterials) => kidId, {
    applyTo: (kid, { set }) => ({ ...kid, preferences: withChoices(kid.preferences, set) }),
    fieldsOf: ({ preferences }) => {
      const { mdate: _, ...choices } = readChoices(preferences);
      return choices;
    },
  }),
  sendWhole: (kids, { kidId }) =>
    ofKid(
      kids,
      kidId,
      ({ preferences }) =>
        (_, getState) =>
          Http.put(`kids/${kidId}/materials`, { preferences }, { token: signedIn(getState()).token }),
    ),
  settle: (reply) => (dispatch) => {
    if (reply.ok) dispatch({ type: UPDATE_KID_MATERIAL_SUCCESS });
    else dispatch({ type: UPDATE_KID_MATERIAL_FAILED, error: failureSummary(reply) });
  },
  lost: () => strings('not_saved_materials'),
});

/** Saves a choice that `updateKidMaterialSuccess` has shown. */
export const updateKidMaterial = (kidId: number, materialId: number, value: 0 | 1) =>
  saveKidMaterials({ kidId, set: { [materialId]: String(value) } });
