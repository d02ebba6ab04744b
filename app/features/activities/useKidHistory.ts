import { useFrontSelector } from '../../core/store/useFrontSelector';
import { selectedKid } from '../children/selectors';

/** The catalogue, and the selected child's marks in it. */
export function useKidHistory() {
  const catalogue = useFrontSelector((state) => state.exercises.exercises);
  const history = useFrontSelector((state) => state.kids._wl_history[selectedKid(state)?.id ?? 0]);
  return { catalogue, history };
}
