import type { FastifyInstance, FastifyRequest } from 'fastify';
import { anyoneOf, userOf } from '../core/callers';
import { mediaAddress } from '../core/origin';
import { invalid } from '../core/refusal';
import type { Sandbox } from '../core/sandbox';
import { filled, flag, id, idList, lang, read } from '../core/shape';
import { articleRecord } from '../model/contentRecords';
import { count, setListed } from '../model/counts';
import { deltaFor } from '../model/delta';

export function articleRoutes(api: FastifyInstance, sandbox: Sandbox): void {
  /** The named articles, published or not, in the frame of the whole list. */
  const named = (request: FastifyRequest) => {
    const { catalogue, state } = sandbox;
    const articles = sandbox.inAnyOrder(catalogue.findAll('articles', read(request.query, { ids: idList }).ids));
    return {
      data: articles.map((entry) => articleRecord(entry, state, mediaAddress(request))),
      count: catalogue.live('articles').length,
      lastModifiedDate: catalogue.lastDate('articles'),
    };
  };

  const articleIn = (body: unknown): number => {
    const { article_id: articleId } = read(body, { article_id: id });
    if (!sandbox.catalogue.find('articles', articleId)) throw invalid('article_id: unknown');
    return articleId;
  };

  api.get('/articles', (request) => {
    anyoneOf(request, sandbox);
    if ((request.query as { ids?: string }).ids !== undefined) return named(request);
    const delta = deltaFor(request, sandbox.catalogue, 'articles');
    return {
      data: sandbox
        .inAnyOrder([...delta.entries])
        .map((entry) => articleRecord(entry, sandbox.state, mediaAddress(request))),
      count: delta.count,
      lastModifiedDate: delta.lastDate,
    };
  });

  api.get('/sync_articles', (request) => {
    anyoneOf(request, sandbox);
    return named(request);
  });

  api.put('/articles', (request) => {
    userOf(request, sandbox);
    count(sandbox.state, 'articles', articleIn(request.body), 'views');
    return {};
  });

  api.get('/articles/analytics', (request) => {
    userOf(request, sandbox);
    const articles = sandbox.catalogue
      .live('articles')
      .map((entry) => articleRecord(entry, sandbox.state, mediaAddress(request)));
    return { data: articles.map(({ id, view_count, shared_count }) => ({ id, view_count, shared_count })) };
  });

  api.get('/articles/bookmark', (request) => {
    const { bookmarkedArticles } = userOf(request, sandbox);
    const query = read(request.query, { lang });
    const articles = sandbox.catalogue.findAll('articles', bookmarkedArticles);
    const data = articles.filter(({ content }) => content.lang === query.lang).map(({ id }) => ({ article_id: id }));
    return { data, count: data.length };
  });

  api.post('/articles/bookmark', (request) => {
    const { bookmarkedArticles } = userOf(request, sandbox);
    const { favorite } = read(request.body, { favorite: flag });
    setListed(bookmarkedArticles, articleIn(request.body), favorite === 1);
    return {};
  });

  api.post('/articles/share', (request) => {
    userOf(request, sandbox);
    read(request.body, { type: filled });
    count(sandbox.state, 'articles', articleIn(request.body), 'shares');
    return {};
  });
}
