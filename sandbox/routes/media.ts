import { existsSync, statSync } from 'node:fs';
import { join, normalize } from 'node:path';
import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import { Refusal } from '../core/refusal';
import type { Sandbox } from '../core/sandbox';
import { drawPicture } from '../media/drawing';

const ROOT = join(__dirname, '../content/media');
const ANY_FILM = 'videos/short.mp4';

/** An article whose picture is lost, so that the app is seen to cope. */
const LOST = 'images/articles/849.png';

/** Pictures that are drawn when there is no file: the folder tells what they show. */
const PICTURES: [path: RegExp, kind: string][] = [
  [/^images\/articles\/(\d+)\.png$/, 'Article'],
  [/^images\/tips\/(\d+)\.png$/, 'Tip'],
  [/^images\/products\/(\d+)\.png$/, 'Product'],
  [/^images\/topics\/(\d+)\.png$/, 'Topic'],
  [/^images\/classes\/(\d+)\.png$/, 'Class'],
  [/^images\/classes\/teachers\/(\d+)\.png$/, 'Instructor'],
  [/^images\/classes\/sessions\/(\d+)\.png$/, 'Lesson'],
  [/^images\/classes\/sessions\/attachments\/([\w-]+)\.png$/, 'Attachment'],
  [/^feed-(\d+)\.png$/, 'Video'],
];

const isFile = (path: string) => existsSync(join(ROOT, path)) && statSync(join(ROOT, path)).isFile();

/** The picture and media host. Files stand in `content/media`; what has none is drawn, or shows any film. */
export function mediaRoutes(media: FastifyInstance, _sandbox: Sandbox): void {
  const drawn = new Map<string, Buffer>();
  media.register(fastifyStatic, { root: ROOT, serve: false });

  media.get('/*', (request, reply) => {
    const path = normalize((request.params as { '*': string })['*']).replace(/^\/+/, '');
    if (path === LOST) throw new Refusal(404, 404, 'the picture is lost');
    if (!path.startsWith('..') && isFile(path)) return reply.sendFile(path);
    if (/^(videos|images\/classes\/video_trailers)\/.+\.mp4$/.test(path)) return reply.sendFile(ANY_FILM);

    for (const [pattern, kind] of PICTURES) {
      const name = pattern.exec(path)?.[1];
      if (name === undefined) continue;
      const picture = drawn.get(path) ?? drawPicture(kind, name);
      drawn.set(path, picture);
      return reply.type('image/png').header('Cache-Control', 'public, max-age=3600').send(picture);
    }
    throw new Refusal(404, 404, 'there is no such file');
  });
}
