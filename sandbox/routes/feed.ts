import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../core/sandbox';
import { day, id, lang, read, whole } from '../core/shape';
import { featuredOf, feedOf } from '../model/feed';
import { openKid } from '../model/kids';

/** So many items fewer than asked for stand on the second page, as the real server does at times. */
const MISSING = 2;

export function feedRoutes(api: FastifyInstance, sandbox: Sandbox): void {
  api.get('/kids/:kidId/myfeeds', (request) => {
    const { kid } = openKid(request, sandbox);
    const asked = read(request.query, { days: whole, offset: id, pagecount: id, lang, devicedate: day });
    const query = { kid, lang: asked.lang, age: asked.days, today: asked.devicedate };
    const startOf = (page: number) => page * asked.pagecount - (page > 1 ? MISSING : 0);
    return {
      data: feedOf(sandbox, query).slice(startOf(asked.offset), startOf(asked.offset + 1)),
      featured: featuredOf(sandbox, query),
    };
  });
}
