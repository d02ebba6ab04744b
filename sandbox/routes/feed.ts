import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../core/sandbox';
import { day, id, lang, read, whole } from '../core/shape';
import { featuredOf, feedOf } from '../model/feed';
import { openKid } from '../model/kids';

export function feedRoutes(api: FastifyInstance, sandbox: Sandbox): void {
  api.get('/kids/:kidId/myfeeds', (request) => {
    const { kid } = openKid(request, sandbox);
    const asked = read(request.query, { days: whole, offset: id, pagecount: id, lang, devicedate: day });
    const query = { kid, lang: asked.lang, age: asked.days, today: asked.devicedate };
    const first = asked.offset * asked.pagecount;
    return {
      data: feedOf(sandbox, query).slice(first, first + asked.pagecount),
      featured: featuredOf(sandbox, query),
    };
  });
}
