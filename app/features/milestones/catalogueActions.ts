import { COLORS, DATE_FORMAT } from '../../config/constants';
import { CLEAR_MILESTONE_SYNC_VALUES, MILESTONES_FETCH_FAILED, MILESTONES_FETCH_SUCCESS } from '../../core/actionTypes';
import { formatDate } from '../../core/helpers/dates';
import { reuse } from '../../core/helpers/references';
import type { AppThunk } from '../../core/store/types';
import { number, record, text, wholeList } from '../../data/answers/readers';
import { type Extent, nextCount } from '../../data/sync/delta';
import { type MilestoneMonth, type MilestoneRecord, type MilestoneSection, milestoneMonth } from './milestones';

export interface MilestonesReply {
  data: MilestoneMonth[];
  /** Of milestones, not of months. */
  count: number;
  milestoneLastDate: string;
}

export const milestonesReply = record<MilestonesReply>({
  data: wholeList(milestoneMonth),
  count: number,
  milestoneLastDate: text,
});

const COLOUR_OF_SECTION: Record<string, string> = {
  'Gross Motor': '#97c940',
  'Mot. Gruesa': '#97c940',
  'Fine Motor': '#28bfb3',
  'Mot. Fina': '#28bfb3',
  Cognitive: '#7c55cc',
  Cognición: '#7c55cc',
  Speech: '#e46378',
  Lenguaje: '#e46378',
  Sensory: '#e8a855',
  Sensorial: '#e8a855',
  'Social - Emotional': COLORS.blueColor,
  'Socio-Afectivo': COLORS.blueColor,
  'Self Care': '#cccd34',
  Autonomía: '#cccd34',
  'Other Development Highlights': COLORS.blueColor,
  'Otros aspectos destacados del desarrollo': COLORS.blueColor,
};

const itemsOf = (months: MilestoneMonth[]): MilestoneRecord[] =>
  months.flatMap((month) => month.data.flatMap((section) => section.data));

export const milestonesIn = (months: MilestoneMonth[]) => itemsOf(months).length;

/** Replaces the milestones that the section holds already, and adds the others when they belong to it. */
function withItems(section: MilestoneSection, changed: MilestoneSection): MilestoneSection {
  const changes = new Map(changed.data.map((item) => [item.id, item]));
  const data = section.data.map((item) => changes.get(item.id) ?? item);
  if (section.title === changed.title) {
    const known = new Set(data.map(({ id }) => id));
    data.push(...changed.data.filter(({ id }) => !known.has(id)));
  }
  return { ...section, data };
}

export function withSections(month: MilestoneMonth, changed: MilestoneMonth): MilestoneMonth {
  let sections = month.data;
  for (const change of changed.data) {
    sections = sections.some(({ title }) => title === change.title)
      ? sections.map((section) => withItems(section, change))
      : [...sections, change];
  }
  return { ...month, data: sections };
}

/**
 * Puts changed months over the stored ones, level by level. A milestone that has moved is removed from its old place.
 */
export function mergeMilestones(stored: MilestoneMonth[], changed: MilestoneMonth[]): MilestoneMonth[] {
  const changes = new Map(itemsOf(changed).map((item) => [item.id, item]));
  const hasMoved = (item: MilestoneRecord) => {
    const change = changes.get(item.id);
    return !!change && (change.month !== item.month || change.group_category !== item.group_category);
  };
  let months = stored.map((month) => ({
    ...month,
    data: month.data.map((section) => ({ ...section, data: section.data.filter((item) => !hasMoved(item)) })),
  }));
  for (const change of changed) {
    const found = months.some((month) => month.key === change.key && month.data.length > 0);
    months = found
      ? months.map((month) => (month.key === change.key ? withSections(month, change) : month))
      : [...months.filter((month) => month.key !== change.key), change];
  }
  return months;
}

const coloured = (months: MilestoneMonth[]): MilestoneMonth[] =>
  months.map((month) =>
    month.key === 0
      ? {
          ...month,
          data: month.data.map((section) => ({ ...section, color: COLOUR_OF_SECTION[section.title] ?? '#333' })),
        }
      : month,
  );

/** Lays an answer over the stored catalogue. */
export const insertOrUpdateMilestones =
  ({ data, count, milestoneLastDate: mdate }: MilestonesReply, extent: Extent): AppThunk =>
  (dispatch, getState) => {
    const state = getState().milestones;
    const merged = extent === 'whole' ? data : mergeMilestones(state.milestones, data);
    const milestones = reuse(state.milestones, coloured(merged));
    const syncCount = nextCount(extent, data.length === 0 ? state.milestoneSyncCount : count);
    const unchanged = milestones === state.milestones && state.mdate === mdate && state.milestonesCount === count;
    if (unchanged && state.milestoneSyncCount === syncCount && state.milestonesfetchCompleted) return;
    dispatch({
      type: MILESTONES_FETCH_SUCCESS,
      milestones,
      milestonesCount: count,
      milestoneSyncCount: syncCount,
      mdate,
      lastFetchDatetime: formatDate(Date.now(), DATE_FORMAT),
      selectedMilestone: milestones.find(({ key }) => key === 0)?.data ?? [],
    });
  };

export const fetchMilestonesFailed = (error: unknown) => ({ type: MILESTONES_FETCH_FAILED, error }) as const;
export const clearMilestoneSyncValues = () => ({ type: CLEAR_MILESTONE_SYNC_VALUES }) as const;
