import type { AppThunk } from '../../core/store/types';
import { insertOrUpdateTopicTags, type TopicTagsReply } from '../../features/classCatalogue/topicTags';
import { updateArtcileIds } from '../../features/feed/articleActions';
import { updateTipsMdate } from '../../features/feed/category';
import { type FeedVideoReply, insertOrUpdateFeedVideos } from '../../features/feed/feedVideoActions';
import {
  fetchMilestonesFailed,
  insertOrUpdateMilestones,
  type MilestonesReply,
  milestonesIn,
} from '../../features/milestones/catalogueActions';
import { type AffiliatesReply, fetchAffialtesFailed, insertOrUpdateAffialtes } from '../../features/program/affiliates';
import {
  type ExercisesReply,
  fetchExerciseFailed,
  insertOrUpdateExercises,
} from '../../features/program/exercisesActions';
import {
  fetchMaterialsFaild,
  insertOrUpdateMaterials,
  type MaterialsReply,
} from '../../features/program/materialsActions';
import { Database } from '../database';
import type { ArticleReply, TipReply } from '../database/records';
import { serverMillis } from '../serverTime';
import type { ContentKind } from './contentKind';

const EVERYTHING = { syncCount: 0, mdate: '' };

/** The store takes an answer as a whole. */
const storedBy =
  (merge: AppThunk): AppThunk<boolean> =>
  (dispatch) => {
    dispatch(merge);
    return true;
  };

export const activities: ContentKind<ExercisesReply> = {
  path: 'exercises',
  everything: EVERYTHING,
  held: ({ exercises }) => ({ syncCount: exercises.exercisesSyncCount, mdate: exercises.mdate }),
  count: (body) => body.exercisesDeltaCount,
  store: (body, sentCount) => storedBy(insertOrUpdateExercises(sentCount, body)),
  failed: fetchExerciseFailed,
};

export const milestones: ContentKind<MilestonesReply> = {
  path: 'milestones',
  everything: EVERYTHING,
  held: (state) => ({ syncCount: state.milestones.milestoneSyncCount, mdate: state.milestones.mdate }),
  count: (body) => body.count ?? 0,
  size: (body) => milestonesIn(body.data),
  store: (body, sentCount) => storedBy(insertOrUpdateMilestones(sentCount, body)),
  failed: fetchMilestonesFailed,
};

export const materials: ContentKind<MaterialsReply> = {
  path: 'materials',
  everything: EVERYTHING,
  held: (state) => ({ syncCount: state.materials.materialsSyncCount, mdate: state.materials.mdate }),
  count: (body) => body.materailsDeltaCount,
  store: (body, sentCount) => storedBy(insertOrUpdateMaterials(sentCount, body)),
  failed: fetchMaterialsFaild,
};

export const affiliates: ContentKind<AffiliatesReply> = {
  path: 'affiliates',
  everything: EVERYTHING,
  held: (state) => ({ syncCount: state.affiliates.affiliatesSyncCount, mdate: state.affiliates.mdate }),
  count: (body) => body.affiliatesDeltaCount,
  store: (body, sentCount) => storedBy(insertOrUpdateAffialtes(sentCount, body)),
  failed: fetchAffialtesFailed,
};

export const articles: ContentKind<ArticleReply> = {
  path: 'articles',
  everything: EVERYTHING,
  async held({ category }) {
    // the table may have been lost, or filled in part, while the store kept its count
    const stored = await Database.getArticlesCount();
    return stored < category.articlesSyncCount
      ? EVERYTHING
      : { syncCount: category.articlesSyncCount, mdate: category.mdate };
  },
  count: (body) => body.count,
  store: (body, sentCount) => async (dispatch) => {
    if (body.data.length === 0) return true;
    const everything = sentCount === 0 || sentCount > body.count;
    const replaceAll = everything && body.data.length >= body.count;
    if ((await Database.insertArticles(body, replaceAll)) !== 'SUCCESS') return false;
    dispatch(updateArtcileIds(body));
    return true;
  },
};

export const tips: ContentKind<TipReply> = {
  path: 'tips',
  everything: {},
  async held(_, lang) {
    const [{ count }, config] = await Promise.all([Database.getTipsCount(), Database.getTipsConfig()]);
    const inStep = config?.syncCount === count && config.lang === lang;
    return inStep ? { syncCount: config.syncCount, mdate: config.mdate } : {};
  },
  count: () => 0, // withdrawn tips are told by the list of all that are left
  store: (body, sentCount, lang) => async (dispatch) => {
    if (body.data.length === 0) return true;
    if (body.isDeleted) await Database.deleteTip(await Database.getTipId(body.deletedResponse));
    const replaceAll = sentCount === 0 && body.data.length >= body.count;
    if ((await Database.insertTips(body, lang, replaceAll)) !== 'SUCCESS') return false;
    dispatch(updateTipsMdate(serverMillis(body.lastModifiedDate)));
    return true;
  },
};

export const topicTags: ContentKind<TopicTagsReply> = {
  path: 'classes/tags',
  everything: EVERYTHING,
  held: ({ learn }) => ({ syncCount: learn.topicTagsSyncCount || undefined, mdate: learn.mdate || undefined }),
  count: () => 0,
  store: (body) => storedBy(insertOrUpdateTopicTags(body)),
  optional: true,
};

export const feedVideos: ContentKind<FeedVideoReply> = {
  path: 'feedvideos',
  everything: {},
  held: () => ({}),
  count: () => 0,
  store: (body) => storedBy(insertOrUpdateFeedVideos(body)),
  optional: true,
};
