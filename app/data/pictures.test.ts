import { createServer, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { installNodeNetwork } from '../../test/network';
import type { PictureFiles } from '../platform/pictureFiles.types';
import type { Picture } from './pictures';

const PICTURE = Buffer.from('a whole picture');

/** Expo's file API on the disk of this machine, as far as the app uses it. */
function expoFiles() {
  const fs = jest.requireActual<typeof import('node:fs')>('node:fs');
  const { basename, dirname, join } = jest.requireActual<typeof import('node:path')>('node:path');
  const folder = fs.mkdtempSync(join(jest.requireActual<typeof import('node:os')>('node:os').tmpdir(), 'pictures-'));
  class Entry {
    path: string;
    constructor(...parts: string[]) {
      this.path = join(...parts);
    }
    get exists() {
      return fs.existsSync(this.path);
    }
    get name() {
      return basename(this.path);
    }
    delete() {
      fs.rmSync(this.path, { recursive: true });
    }
  }
  class Directory extends Entry {
    list() {
      const entries = fs.readdirSync(this.path, { withFileTypes: true });
      return entries.map((entry) => new (entry.isDirectory() ? Directory : File)(this.path, entry.name));
    }
  }
  class File extends Entry {
    get uri() {
      return `file://${this.path}`;
    }
    create() {
      fs.mkdirSync(dirname(this.path), { recursive: true });
    }
    write(bytes: Uint8Array) {
      fs.writeFileSync(this.path, bytes);
    }
    async move(to: File) {
      fs.renameSync(this.path, to.path);
    }
  }
  return { Directory, File, Paths: { cache: folder } };
}

/** The browser's store of answers. */
function browserCaches() {
  const answers = new Map<string, Response>();
  return {
    open: async () => ({
      match: async (key: string) => answers.get(key)?.clone(),
      put: async (key: string, answer: Response) => {
        answers.set(key, answer);
      },
      keys: async () => [...answers.keys()].map((key) => ({ url: `https://app.example${key}` })),
      delete: async ({ url }: { url: string }) => answers.delete(new URL(url).pathname),
    }),
  };
}

const platforms: Record<string, () => PictureFiles> = {
  phones() {
    jest.doMock('expo-file-system', expoFiles);
    return jest.requireActual('../platform/pictureFiles').pictureFiles;
  },
  browsers() {
    Object.assign(globalThis, { caches: browserCaches() });
    return jest.requireActual('../platform/pictureFiles.web').pictureFiles;
  },
};

let server: Server;
let answer: (response: ServerResponse) => void;
let requests: string[] = [];

installNodeNetwork();

beforeAll((done) => {
  server = createServer((request, response) => {
    requests.push(request.url ?? '');
    answer(response);
  }).listen(0, done);
});
afterAll(() => server.close());

describe.each(Object.keys(platforms))('the picture cache of %s', (platform) => {
  let cache: typeof import('./pictures');
  let files: PictureFiles;
  let wanted: Picture;

  beforeEach(() => {
    jest.resetModules();
    requests = [];
    files = platforms[platform]!();
    jest.doMock('../platform/pictureFiles', () => ({ pictureFiles: files }));
    const address = `http://localhost:${(server.address() as AddressInfo).port}/`;
    jest.doMock('../config/settings', () => ({ APP_URL: address }));
    cache = require('./pictures');
    wanted = cache.classPicture({ mdate: '2026-01-05 10:00:00', image_url: 'yoga/1.png' })!;
  });

  const whole = (response: ServerResponse) => response.end(PICTURE);

  it.each<[string, (response: ServerResponse) => void]>([
    ['an error page', (response) => response.writeHead(404).end('<h1>Not found</h1>')],
    ['another success', (response) => response.writeHead(204).end()],
    ['an empty answer', (response) => response.writeHead(200).end()],
    [
      'a download that breaks off',
      (response) => {
        response.writeHead(200, { 'Content-Length': 1000 });
        response.write('half', () => response.destroy());
      },
    ],
  ])('keeps nothing of %s and tries again', async (_, broken) => {
    answer = broken;
    expect(await cache.fetchImageAndStore(wanted)).toBeUndefined();
    expect(files.knownAddress(wanted.path)).toBeUndefined();
    answer = whole;
    expect(await cache.fetchImageAndStore(wanted)).toEqual(expect.any(String));
  });

  it('loads a picture once for all who ask, and never again', async () => {
    answer = whole;
    const [first, second] = await Promise.all([cache.fetchImageAndStore(wanted), cache.fetchImageAndStore(wanted)]);
    expect(first).toBe(second);
    expect(await cache.fetchImageAndStore(wanted)).toBe(files.knownAddress(wanted.path));
    expect(requests).toEqual(['/images/classes/yoga/1.png?cache=2026-01-05%2010%3A00%3A00']);
  });

  it('removes from a folder what nobody needs any more', async () => {
    const paths = ['kids/1/new', 'kids/1/old', 'kids/2/new', 'kidsroom/1/new'];
    for (const path of paths) await files.write(path, PICTURE);
    const kept = async () => {
      const addresses = await Promise.all(paths.map(files.address));
      return paths.filter((_, at) => addresses[at]);
    };
    await files.keepOnly('kids', ['kids/1/new', 'kids/3/new']);
    expect(await kept()).toEqual(['kids/1/new', 'kidsroom/1/new']);
    await files.keepOnly('kids', []);
    expect(await kept()).toEqual(['kidsroom/1/new']);
    await files.keepOnly('nowhere', []);
  });
});

describe('the place of a picture', () => {
  const { classPicture, feedVideoPicture, lessonPicture, teacherPicture } =
    jest.requireActual<typeof import('./pictures')>('./pictures');
  const mdate = '2026-01-05 10:00:00';
  const seconds = new Date(2026, 0, 5, 10).getTime() / 1000; // the device's own time

  it('is a folder for each date', () => {
    expect(classPicture({ mdate, image_url: 'a/1.png' })?.path).toBe(`images/classes/${seconds}/a/1.png`);
    expect(teacherPicture({ mdate, image: 't.png' })?.path).toBe(`images/classes/teachers/${seconds}/t.png`);
    expect(lessonPicture({ mdate, video_thumbnail: 'l.png' })?.path).toBe(`${seconds}/l.png`);
    expect(feedVideoPicture({ mdate: 'soon', image_name: 'f.png' })?.path).toBe('feed_videos/0/f.png');
  });

  it.each(['', null, '/etc/passwd', '../../app.db', 'a/../../b.png', '..\\b.png', 'file:///b.png'])(
    'is nowhere for the name %p',
    (image_url) => {
      expect(classPicture({ mdate, image_url })).toBeUndefined();
    },
  );
});
