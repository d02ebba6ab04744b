import { DATE_FORMAT } from '../../config/constants';
import { formatDate } from '../../core/helpers/dates';
import { resetAndNavigate, resetNavigation } from '../../core/navigation/service';
import { getFcmToken } from '../../core/store/sessionFlags';
import type { AppThunk, RootState } from '../../core/store/types';
import { addUserSuccess } from '../../features/accounts/registration';
import { editUserSuccess } from '../../features/accounts/userActions';
import { getTags } from '../../features/feed/articleActions';
import { syncArticles, syncTips } from '../../features/feed/category';
import { syncExercise } from '../../features/program/exercisesActions';
import { Database } from '../database';
import type { ArticleReply } from '../database/records';
import { deviceRegister } from '../deviceRegister';
import { onceConnected } from '../outbox/connection';
import { connectionChanged } from '../outbox/network';
import { type Answer, ask, type ContentKind, RequestFailed } from './contentKind';
import { _12HoursSync } from './counters';
import { activities, affiliates, articles, feedVideos, materials, milestones, tips, topicTags } from './kinds';
import { isDue, syncCompleted, syncFailed } from './syncState';

/** The account flow that waits for the content in a new language. */
export type SyncContext = 'ADD_USER' | 'EDIT_USER';

/** "forceSync": asked for by the user. */
export type SyncParent = 'forceSync';

/** Goes on with the flow that started a sync, whatever became of it. */
const continueFlow =
  (context: SyncContext | undefined, stored: boolean): AppThunk =>
  (dispatch) => {
    if (context === 'EDIT_USER') {
      dispatch(editUserSuccess());
      setTimeout(() => resetAndNavigate('DrawerStack'), 300);
    }
    if (context === 'ADD_USER') {
      dispatch(addUserSuccess());
      if (stored) setTimeout(() => resetNavigation({ parent: 'fma' }), 200);
      else setTimeout(() => resetAndNavigate('DrawerStack', { parent: 'fma' }), 300);
    }
  };

const syncOnceConnected = (): AppThunk => (dispatch) => onceConnected('content sync', () => dispatch(sync()));

interface Requests {
  articles: Promise<Answer<ArticleReply>>;
  others: Promise<Answer>[];
}

/** Stores all answers together, or none when a request has failed. */
const fetchContent =
  (context: SyncContext | undefined, requests: Requests, parent?: SyncParent): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const startedAt = formatDate(Date.now(), DATE_FORMAT);
    dispatch(getTags());
    let answers: Answer[];
    try {
      answers = await Promise.all([requests.articles, ...requests.others]);
    } catch (error) {
      dispatch(continueFlow(context, false));
      dispatch(syncFailed());
      if (error instanceof RequestFailed && error.failure.why === 'no-network') {
        dispatch(connectionChanged(false)); // so that the next good probe reports a change
        dispatch(syncOnceConnected());
      }
      return;
    }
    dispatch(deviceRegister(getFcmToken()));
    const stored = await Promise.all(answers.map((answer) => answer.store()));
    dispatch(continueFlow(context, true));
    if (!stored.every(Boolean)) {
      dispatch(syncFailed());
      return;
    }
    dispatch(syncCompleted(startedAt));
    const { body } = await requests.articles;
    if (body) await Database.updateArticleImages(body, parent);
  };

/** Brings all content up to date. */
export const syncNow =
  (context?: SyncContext, parent?: SyncParent): AppThunk<Promise<void>> =>
  (dispatch) => {
    const others: ContentKind[] = [activities, milestones, materials, affiliates, tips, topicTags, feedVideos];
    const requests = { articles: dispatch(ask(articles)), others: others.map((kind) => dispatch(ask(kind))) };
    return dispatch(fetchContent(context, requests, parent));
  };

/** Loads all content anew, but for topic tags and feed videos. */
export const fullSync =
  (context?: SyncContext): AppThunk<Promise<void>> =>
  (dispatch) => {
    const others: ContentKind[] = [activities, milestones, materials, affiliates, tips];
    const requests = {
      articles: dispatch(ask(articles, true)),
      others: others.map((kind) => dispatch(ask(kind, true))),
    };
    return dispatch(fetchContent(context, requests));
  };

/** Loads all of one kind anew. @returns the answer, once it has been stored */
const reload =
  <B extends { data?: unknown[] }>(kind: ContentKind<B>): AppThunk<Promise<B | undefined>> =>
  async (dispatch) => {
    try {
      const answer = await dispatch(ask(kind, true));
      return (await answer.store()) ? answer.body : undefined;
    } catch {
      return undefined;
    }
  };

/** The reloads that an update of the app asks for. Each stays due until it has worked. */
export const syncArticlesNow = (): AppThunk<Promise<void>> => async (dispatch) => {
  const body = await dispatch(reload(articles));
  if (!body) return;
  dispatch(syncArticles(false));
  Database.updateArticleImages(body); // nobody waits for the pictures
};
export const syncExerciseNow = (): AppThunk<Promise<void>> => async (dispatch) => {
  if (await dispatch(reload(activities))) dispatch(syncExercise(false));
};
export const syncTipsNow = (): AppThunk<Promise<void>> => async (dispatch) => {
  if (await dispatch(reload(tips))) dispatch(syncTips(false));
};
export const milestoneFullSync = (): AppThunk<Promise<unknown>> => (dispatch) => dispatch(reload(milestones));

/** A stored catalogue that an earlier version has written in a form of which nothing can be shown. */
function milestonesAreBroken({ milestones }: RootState): boolean {
  const section = milestones.milestones[0]?.data?.[0];
  return !!section && !section.data?.some((item) => item.is_public === 0 || item.is_public === 1);
}

const MONTHS_OF_AN_OLD_CATALOGUE = 25;

/**
 * Keeps the content current: asks for changes when the last sync is old enough or has failed, and repeats what an
 * earlier run has left undone. Nothing waits for it.
 */
export const sync =
  (context?: SyncContext): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    if (state.category.shouldSync) dispatch(syncArticlesNow());
    if (state.exercises.shouldSync) dispatch(syncExerciseNow());
    if (state.category.shoulSyncTips) dispatch(syncTipsNow());
    if (!state.network.isConnected) {
      dispatch(continueFlow(context, false));
      dispatch(syncOnceConnected());
    } else if (state.milestones.milestones.length === MONTHS_OF_AN_OLD_CATALOGUE) {
      dispatch(fullSync(context));
    } else {
      if (isDue(state.sync.lastSyncDatetime)) dispatch(syncNow(context));
      if (milestonesAreBroken(state)) dispatch(milestoneFullSync());
    }
    dispatch(_12HoursSync());
  };
