import { useAppSelector } from '../../../core/store/hooks';
import { useAgeEntry } from '../../children/useAgeEntry';
import { entryOfKid } from '../months';

/** Which months the checklist shows. */
export function useMonthEntry() {
  const kids = useAppSelector((state) => state.kids._wl_kids);
  return useAgeEntry(entryOfKid, (id) => kids[id]);
}
