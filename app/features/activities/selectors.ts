import type { RootState } from '../../core/store/types';
import { hasOutgrownProgram, isPrematureBaby } from '../children/ages';
import { selectedKid } from '../children/selectors';

/** Whether the catalogue's last tab is the selected child's history; else it lists the activities by age. */
export function hasHistoryTab(state: RootState): boolean {
  const kid = selectedKid(state);
  return (
    !state.kids.isFullCatalog && kid !== undefined && !isPrematureBaby(kid).isPremature && !hasOutgrownProgram(kid)
  );
}
