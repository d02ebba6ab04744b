import { navigate } from '../../core/navigation/service';
import type { AppThunk } from '../../core/store/types';
import { hasOutgrownProgram } from '../children/ages';
import { selectedKid } from '../children/selectors';

/** Leaves for the classes' own tab. */
export const openClassesTab =
  (screen: 'ExploreClasses' | 'MyClasses'): AppThunk =>
  (_, getState) =>
    navigate(hasOutgrownProgram(selectedKid(getState())) ? 'My Feed' : 'Learn', { screen });
