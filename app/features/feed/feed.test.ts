import { openApp as openTestApp, sandboxForTests } from '../../../test/openApp';
import type { ArticleReply } from '../../data/database/records';
import type { FeedVideoRecord } from './feedVideos';

const sandbox = sandboxForTests();

function openApp() {
  const store = openTestApp(sandbox);
  const app = {
    ...store,
    ...(require('./articleActions') as typeof import('./articleActions')),
    ...(require('./feedVideoActions') as typeof import('./feedVideoActions')),
    ...(require('./polls') as typeof import('./polls')),
  };
  store.connect();
  app.dispatch({ type: 'LOGIN_SUCCESS', payload: { userId: 1, token: 'ended' } });
  return app;
}

it.each([
  ['whole', [], 'es', [1, 2], 2, { en: [], es: [1, 2], count: 2 }],
  ['changes', [2, 3], 'en', [1, 2], 14, { en: [2, 3, 1], es: [9], count: 14 }],
  ['half', [], 'en', [1], 2, { en: [1], es: [9], count: 0 }],
] as const)('notes the articles of an answer: %s', (extent, articleIds_en, language, ids, count, expected) => {
  const app = openApp();
  const before = { articleIds_en, articleIds_es: [9], articlesSyncCount: 12, mdate: '' };
  app.dispatch({ type: 'UPDATE_ARTICLE_IDS', ...before });
  app.dispatch({ type: 'UPDATE_LANGUAGE', language });
  const data = ids.map((id) => ({ id }));
  app.dispatch(app.updateArtcileIds({ data, count, lastModifiedDate: '2026-01-01 00:00:00' } as ArticleReply, extent));
  const { articleIds_en: en, articleIds_es: es, articlesSyncCount } = app.getState().category;
  expect({ en, es, count: articlesSyncCount }).toEqual(expected);
});

it('counts a like once, however often it is applied, and frees the button when the request has failed', async () => {
  const app = openApp();
  app.dispatch({ type: 'FEED_VIDEO_FAVOURITE', payload: true });
  const like = { feed_video_id: 4, favorite: '1' } as const;
  app.dispatch(app.updateFavFeedVideos(like));
  await app.dispatch(app.toggleFeedVideoFavourite(like)); // refused: the session has ended
  const { user, feedVideos } = app.getState();
  expect(user.favourite_feedVideos).toEqual([{ feed_video_id: 4 }]);
  expect(feedVideos.feedVideosAnalytics).toEqual([{ id: 4, liked_count: 1 }]);
  expect(user.feedVideoFavLoading).toBe(false);
  app.dispatch(app.updateFavFeedVideos({ feed_video_id: 4, favorite: '0' }));
  app.dispatch(app.updateFavFeedVideos({ feed_video_id: 4, favorite: '0' }));
  expect(app.getState().feedVideos.feedVideosAnalytics).toEqual([{ id: 4, liked_count: 0 }]);
});

it('takes the whole list of feed videos once one has been withdrawn', () => {
  const app = openApp();
  const video = (id: number, name = '') => ({ id, name }) as FeedVideoRecord;
  app.dispatch(app.insertOrUpdateFeedVideos({ data: [video(1), video(2)], count: 2, lastModifiedDate: 'a' }, 'whole'));
  app.dispatch(
    app.insertOrUpdateFeedVideos({ data: [video(2, 'New'), video(3)], count: 3, lastModifiedDate: 'b' }, 'changes'),
  );
  expect(app.getState().feedVideos).toMatchObject({
    feedVideos: [video(1), video(2, 'New'), video(3)],
    feedVidosMdate: 'b',
  });
  app.dispatch(
    app.insertOrUpdateFeedVideos({ data: [video(3)], isDeleted: true, deletedResponse: [video(3)] }, 'changes'),
  );
  expect(app.getState().feedVideos).toMatchObject({
    feedVideos: [video(3)],
    feedVidosMdate: '',
    feedVideosSyncCount: '',
  });
});

it('keeps a bookmark tapped offline for the connection, with a button that can be tapped again', async () => {
  const app = openApp();
  app.dispatch({ type: 'CONNECTION_CHANGED', isConnected: false });
  for (const _ of ['bookmark', 'unbookmark', 'bookmark']) await app.dispatch(app.bookmarkArticle(802));
  const { user, network } = app.getState();
  expect(user).toMatchObject({
    bookmarked_articles: [{ article_id: 802 }],
    bookmark_count: 1,
    articleFavLoading: false,
  });
  expect(network.actionQueue.map(({ change }) => change)).toEqual([{ article_id: 802, favorite: '1' }]);
});

it('counts the first of two quick votes', () => {
  const app = openApp();
  const options = [11, 12].map((id) => ({ id, number_of_users: 5, voted: 0 }));
  app.dispatch({ type: 'FETCH_USER_POLLS_SUCCESS', userPollData: { data: [{ id: 1, poll: { options } }] } });
  for (const choice of [11, 12]) app.dispatch(app.vote(1, choice));
  const votes = app.getState().user.userPollData?.data[0]?.poll.options.map((option) => option.number_of_users);
  expect(votes).toEqual([6, 5]);
});
