import type { FastifyInstance } from 'fastify';
import { anyoneOf, userOf } from '../core/callers';
import { answered } from '../core/catalogue';
import { mediaAddress } from '../core/origin';
import type { Sandbox } from '../core/sandbox';
import { lang, read } from '../core/shape';
import { activityRecord, materialRecord, milestoneGroups, productRecord } from '../model/contentRecords';
import { deltaFor } from '../model/delta';

/** Activities and what belongs to them. Field names are the API's own, misspelt ones too. */
export function catalogueRoutes(api: FastifyInstance, sandbox: Sandbox): void {
  api.get('/exercises', (request) => {
    anyoneOf(request, sandbox);
    const delta = deltaFor(request, sandbox.catalogue, 'activities');
    return {
      data: delta.entries.map((entry) => activityRecord(entry, delta.lang, mediaAddress(request))),
      exercisesDeltaCount: delta.count,
      exercisesLastDate: delta.lastDate,
    };
  });

  api.get('/exercises/analytics', (request) => {
    userOf(request, sandbox);
    const activities = sandbox.catalogue.live('activities');
    return { data: activities.map(({ id, content }) => ({ id, view_count: content.views ?? 0 })) };
  });

  api.get('/materials', (request) => {
    anyoneOf(request, sandbox);
    const delta = deltaFor(request, sandbox.catalogue, 'materials');
    return {
      data: delta.entries.map((entry) => materialRecord(entry, delta.lang)),
      materailsDeltaCount: delta.count,
      materailsLastDate: delta.lastDate,
    };
  });

  api.get('/affiliates', (request) => {
    anyoneOf(request, sandbox);
    const delta = deltaFor(request, sandbox.catalogue, 'products');
    return {
      data: delta.entries.map((entry) => productRecord(entry, delta.lang, mediaAddress(request))),
      affiliatesDeltaCount: delta.count,
      affiliatesLastDate: delta.lastDate,
    };
  });

  api.get('/milestones', (request) => {
    anyoneOf(request, sandbox);
    const delta = deltaFor(request, sandbox.catalogue, 'milestones');
    return {
      data: milestoneGroups(delta.entries, delta.lang),
      count: delta.count,
      milestoneLastDate: delta.lastDate,
    };
  });

  api.get('/tags', (request) => {
    anyoneOf(request, sandbox);
    const query = read(request.query, { lang });
    const tags = sandbox.catalogue.live('articleTags');
    return {
      data: tags.map((tag) => answered(tag, query.lang, { id: tag.id, name: tag.content.name[query.lang] })),
    };
  });
}
