import { changeForm } from './form';
import type { AppThunk } from './types';

/**
 * Puts a text that could not be sent back into its field: after others that came back earlier, and before what has been
 * written since.
 *
 * @param field the name of the draft
 */
export const returnText =
  (field: string, returned: string): AppThunk =>
  (dispatch, getState) => {
    const { text = '', back = '' } = getState().form[field]?.values ?? {};
    const isBehind = back !== '' && text.startsWith(back);
    const all = isBehind ? `${back} ${returned}` : returned;
    const written = isBehind ? text.slice(back.length).trim() : text;
    dispatch(changeForm(field, { text: [all, written].filter(Boolean).join(' '), back: all }));
  };
