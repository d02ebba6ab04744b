import { type CategoryTile, tileOf } from '../../../config/catalogue/categoryLooks';
import { today } from '../../../core/helpers/dates';
import { useAppSelector } from '../../../core/store/hooks';
import { selectedKid } from '../../children/selectors';
import type { ExerciseRecord } from '../exercises';
import { isDoneOn } from '../progress';

interface ActivityLook {
  /** In the user's language. */
  title: string;
  /** The picture of its category; some categories have none. */
  tile: CategoryTile | undefined;
  /** The selected child has done it today. */
  isDoneToday: boolean;
}

/** What the lists show of an activity. */
export function useActivityLook(activity: ExerciseRecord): ActivityLook {
  const language = useAppSelector((state) => state.language.language);
  const isDoneToday = useAppSelector((state) => {
    const kid = selectedKid(state);
    return kid !== undefined && isDoneOn(state.kids._wl_history[kid.id]?.[activity.id], today());
  });
  return {
    title: language === 'es' ? activity.title_es : activity.title,
    tile: tileOf(activity.category),
    isDoneToday,
  };
}
