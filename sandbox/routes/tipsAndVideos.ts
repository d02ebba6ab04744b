import type { FastifyInstance } from 'fastify';
import { anyoneOf, userOf } from '../core/callers';
import { mediaAddress } from '../core/origin';
import { invalid } from '../core/refusal';
import type { Sandbox } from '../core/sandbox';
import { filled, flag, id, idList, lang, read } from '../core/shape';
import type { Account } from '../core/state';
import { feedVideoRecord, tipRecord } from '../model/contentRecords';
import { added, count, setListed } from '../model/counts';
import { deltaFor } from '../model/delta';

type Likeable = { kind: 'tips' | 'feedVideos'; path: string; field: string; likes: (account: Account) => number[] };

const tips: Likeable = { kind: 'tips', path: '/tips', field: 'tip_id', likes: ({ likedTips }) => likedTips };
const videos: Likeable = {
  kind: 'feedVideos',
  path: '/feedvideos',
  field: 'feed_video_id',
  likes: ({ likedVideos }) => likedVideos,
};

/** The short pieces of the home feed, which users like and share. */
export function tipAndVideoRoutes(api: FastifyInstance, sandbox: Sandbox): void {
  api.get('/tips', (request) => {
    anyoneOf(request, sandbox);
    const { catalogue, state } = sandbox;
    if ((request.query as { ids?: string }).ids !== undefined) {
      const { ids } = read(request.query, { ids: idList });
      return {
        data: sandbox.inAnyOrder(catalogue.findAll('tips', ids)).map((entry) => tipRecord(entry, state)),
        count: catalogue.live('tips').length,
        lastModifiedDate: catalogue.lastDate('tips'),
      };
    }
    const delta = deltaFor(request, catalogue, 'tips', { namesWithdrawn: true });
    const live = catalogue.live('tips', delta.lang);
    const newest = live.reduce((last, entry) => (entry.date > last.date ? entry : last));
    // The app hears of withdrawn tips only together with a record.
    const sent = delta.hasWithdrawn && delta.entries.length === 0 ? [newest] : delta.entries;
    return {
      data: sandbox.inAnyOrder([...sent]).map((entry) => tipRecord(entry, state)),
      count: delta.count,
      lastModifiedDate: delta.lastDate,
      ...(delta.hasWithdrawn && { isDeleted: true, deletedResponse: live.map(({ id }) => id).join(',') }),
    };
  });

  api.get('/tips/analytics', (request) => {
    userOf(request, sandbox);
    const records = sandbox.catalogue.live('tips').map((entry) => tipRecord(entry, sandbox.state));
    return { data: records.map(({ id, shared_count, liked_count }) => ({ id, shared_count, liked_count })) };
  });

  api.get('/feedvideos', (request) => {
    anyoneOf(request, sandbox);
    const query = read(request.query, { lang });
    const { catalogue, state } = sandbox;
    const data = catalogue
      .live('feedVideos')
      .map((entry) => feedVideoRecord(entry, query.lang, state, mediaAddress(request)));
    const lastDate = catalogue.lastDate('feedVideos');
    const withdrawn = catalogue.withdrawnSince('feedVideos', '') && { isDeleted: true, deletedResponse: data };
    return { data, count: data.length, lastModifiedDate: lastDate, mdate: lastDate, ...withdrawn };
  });

  api.get('/feedvideos/analytics', (request) => {
    userOf(request, sandbox);
    const { catalogue, state } = sandbox;
    return {
      data: catalogue.live('feedVideos').map(({ id, content }) => ({
        id,
        view_count: (content.views ?? 0) + added(state, 'feedVideos', id, 'views'),
        liked_count: (content.likes ?? 0) + added(state, 'feedVideos', id, 'likes'),
      })),
    };
  });

  api.get('/feedvideos/bookmark', (request) => ({
    data: userOf(request, sandbox).likedVideos.map((videoId) => ({ feed_video_id: videoId })),
  }));

  for (const likeable of [tips, videos]) likeRoutes(api, sandbox, likeable);
}

function likeRoutes(api: FastifyInstance, sandbox: Sandbox, { kind, path, field, likes }: Likeable): void {
  const idIn = (body: unknown): number => {
    const given = read(body, { [field]: id })[field] ?? 0;
    if (!sandbox.catalogue.find(kind, given)) throw invalid(`${field}: unknown`);
    return given;
  };

  api.post(path, (request) => {
    const account = userOf(request, sandbox);
    const { favorite } = read(request.body, { favorite: flag });
    const liked = idIn(request.body);
    if (setListed(likes(account), liked, favorite === 1))
      count(sandbox.state, kind, liked, 'likes', favorite === 1 ? 1 : -1);
    return {};
  });

  api.post(`${path}/share`, (request) => {
    userOf(request, sandbox);
    read(request.body, { type: filled });
    count(sandbox.state, kind, idIn(request.body), 'shares');
    return {};
  });
}
