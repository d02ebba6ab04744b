import { strings } from '../../config/strings';
import { report } from '../../core/analytics/report';
import { today } from '../../core/helpers/dates';
import { navigate } from '../../core/navigation/service';
import type { AppThunk } from '../../core/store/types';
import { showAlert } from '../../platform/alert';
import { openLink } from '../../platform/openLink';
import { updateTdate } from '../children/kidsActions';
import { navigateToClass } from '../classCatalogue/viewClass';
import type { ExerciseRecord } from '../program/exercises';
import { openArticle } from './openArticle';

export type LinkTarget =
  | { kind: 'web'; address: string }
  | { kind: 'article'; id: string }
  | { kind: 'activity' | 'class'; id: number }
  | { kind: 'assistant' };

/** Where the link of a tip or of a feed video leads: "https://…", "/articles/15", "/activities/321", "/ai_chat" … */
export function linkTarget(link: string | null | undefined): LinkTarget | undefined {
  if (!link) return undefined;
  if (link.startsWith('http')) return { kind: 'web', address: link };
  const [, place, id] = link.split('/');
  if (!place) return undefined;
  if (place === 'articles' && id) return { kind: 'article', id };
  if (place === 'activities' && id) return { kind: 'activity', id: Number.parseInt(id, 10) };
  if (place === 'classes' && id) return { kind: 'class', id: Number.parseInt(id, 10) };
  return link.includes('/ai_chat') ? { kind: 'assistant' } : undefined;
}

/** Follows the link of a tip or of a feed video. The caller says where an activity is opened. */
export const followLink =
  (item: { id: number; link?: string | null }, openActivity: (activity: ExerciseRecord) => void): AppThunk =>
  (dispatch, getState) => {
    dispatch(report(`wl_tip_click_${item.id}`));
    const target = linkTarget(item.link);
    switch (target?.kind) {
      case 'web':
        openLink(target.address).then((opened) => opened || showAlert(strings('error'), strings('cannot_open_url')));
        break;
      case 'article':
        openArticle(target.id);
        break;
      case 'activity': {
        const activity = getState().exercises.exercises.find(({ id }) => id === target.id);
        if (!activity) break;
        dispatch(updateTdate(today())); // the program's last page may be that of another day
        openActivity(activity);
        break;
      }
      case 'class':
        dispatch(navigateToClass(target.id));
        break;
      case 'assistant':
        navigate('ChatGPTScreen');
        break;
    }
  };
