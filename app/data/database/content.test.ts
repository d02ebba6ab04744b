import { sqlite } from '../../platform/sqlite';
import { type SqlStore, sqlStore } from '../../platform/sqlStore';
import { articleOperations } from './articles';
import { classOperations } from './classes';
import type { ArticleRecord, ClassRecord, ClassScheduleRecord, TeacherRecord, TipRecord } from './records';
import { scheduleOperations } from './schedules';
import { setUpSchema } from './schema';
import { teacherOperations } from './teachers';
import { tipOperations } from './tips';

jest.mock('../download', () => ({
  ...jest.requireActual('../download'),
  download: async () => undefined,
  downloadBase64: async (url: string) => (url.includes('missing') ? '' : 'cGljdHVyZQ=='),
}));

let files = 0;
let store: SqlStore;
let articles: ReturnType<typeof articleOperations>;
let tips: ReturnType<typeof tipOperations>;
let classes: ReturnType<typeof classOperations>;
let teachers: ReturnType<typeof teacherOperations>;
let schedules: ReturnType<typeof scheduleOperations>;

beforeEach(() => {
  files += 1;
  store = sqlStore(sqlite, `content-${files}.db`, setUpSchema);
  articles = articleOperations(store);
  tips = tipOperations(store);
  classes = classOperations(store);
  teachers = teacherOperations(store);
  schedules = scheduleOperations(store);
});

const article = (id: number, fields: Partial<ArticleRecord> = {}) =>
  ({
    ...{ id, title: `Title ${id}`, html: '<p/>', category: 'Speech', author: 'Ann', pdate: '2025-01-01 00:00:00' },
    ...{ image: `./images/${id}.png`, is_public: 1, view_count: 1, shared_count: 2, mdate: '2025-02-01 00:00:00' },
    ...fields,
  }) as ArticleRecord;
const replyOf = <T>(data: T[], count = data.length) => ({ data, count, lastModifiedDate: '2025-02-01 00:00:00' });

describe('articles', () => {
  it('writes what it can when a row is refused, and says so', async () => {
    const broken = article(2, { title: undefined });
    expect(await articles.insertArticles(replyOf([article(1), broken, article(3)]))).toBe('insert articles error');
    expect((await articles.getArticleByIds([3, 2, 1])).map(({ id }) => id)).toEqual([1, 3]);
  });

  it('takes an id from a link as a value, never as a part of the query', async () => {
    await articles.insertArticles(replyOf([article(1)]));
    const fromLink = "1' OR '1'='1" as unknown as number;
    expect(await articles.getArticleDetails(fromLink)).toBeUndefined();
    expect(await articles.getArticleByIds([fromLink])).toEqual([]);
  });

  it('lists the articles of an activity by their places, once their pictures are there', async () => {
    const reply = replyOf([
      article(1, { content_ids: '[{"91":2},{"5":1}]' }),
      article(2, { content_ids: '[{"91":1}]' }),
      article(3, { content_ids: '[{"91":3}]', image: './missing.png' }),
      article(4, { content_ids: 'no list' }),
    ]);
    await articles.insertArticles(reply);
    expect(await articles.getArticlesForContentCount(91)).toBe(0);
    await articles.updateArticleImages(reply);
    expect((await articles.getArticlesForContent(91)).map(({ id, position }) => [id, position])).toEqual([
      [2, 1],
      [1, 2],
    ]);
  });

  it('notes the date of a picture, but not for a forced sync', async () => {
    await articles.insertArticles(replyOf([article(1)]));
    await articles.updateArticleImages(replyOf([article(1)]));
    expect(await articles.getArticleMdate(1)).toBe('2025-02-01 00:00:00');
    await articles.updateArticleImages(replyOf([article(1)]), 'forceSync');
    expect(await articles.getArticleMdate(1)).toBe('');
  });

  it('reads more ids than a query takes values', async () => {
    await articles.insertArticles(replyOf([article(40_000)]));
    const ids = Array.from({ length: 40_000 }, (_, index) => index + 1);
    expect(await articles.getArticleByIds(ids)).toHaveLength(1);
  });
});

describe('tips', () => {
  const tip = (id: number) => ({ id, name: `Tip ${id}`, image_name: './a.png', liked_count: 5 }) as TipRecord;

  it('notes date, count and language of a sync only', async () => {
    await tips.insertTips(replyOf([tip(1), tip(2)]), 'es');
    await tips.insertTips(replyOf([tip(3)], 99));
    // 2025-02-01 00:00 in Los Angeles
    expect(await tips.getTipsConfig()).toMatchObject({ syncCount: 2, lang: 'es', mdate: 1738396800000 });
    expect(await tips.getTipId('1,2')).toEqual([3]);
    expect(await tips.getTipId('')).toEqual([1, 2, 3]);
  });

  it.each([
    ['liked_count', undefined, 6],
    ['liked_count', 'decrement_tip_like', 4],
    ['shared_count', 'decrement_tip_like', 5],
  ])('counts %s with %s', async (kind, op, likes) => {
    await tips.insertTips(replyOf([tip(1)]));
    await tips.incrementTipsAnalytics(kind, 1, op);
    expect(await tips.getTipsByIds([1])).toMatchObject([{ liked_count: likes }]);
  });
});

describe('classes', () => {
  const group = (id: number, groupId: number, start: string | null, fields: Partial<ClassScheduleRecord> = {}) =>
    ({
      id,
      classes_schedule_id: groupId,
      class_session_id: id,
      utc_date_time: start,
      purchasesBool: 0,
      ...fields,
    }) as ClassScheduleRecord;
  const lesson = (id: number, class_id: number) => ({ id, class_id, title: `Lesson ${id}` });
  const classOf = (id: number, fields: object = {}) =>
    ({ id, title: `Class ${id}`, is_public: 1, type: 'live', mdate: '2025-01-01 10:00:00', ...fields }) as ClassRecord;

  /** A UTC text so many hours from now. */
  const inHours = (hours: number) =>
    new Date(Date.now() + hours * 3_600_000).toISOString().slice(0, 19).replace('T', ' ');

  it('reads for many lists at once, each its own, and never past a change', async () => {
    let all: jest.SpyInstance | undefined;
    const open = async (name: string) => {
      const db = await sqlite.open(name);
      all = jest.spyOn(db, 'all');
      return db;
    };
    classes = classOperations(sqlStore({ ...sqlite, open }, `lists-${files}.db`, setUpSchema));
    await classes.insertClasses([classOf(1), classOf(2), classOf(3)]);
    all?.mockClear();
    const lists = [[1], [2, 9], [3, 1], []].map(classes.getClassByIds);
    const stored = classes.insertClasses([classOf(9)]);
    const after = classes.getClassByIds([9]);
    expect(await Promise.all(lists)).toEqual([[{ id: 1 }], [{ id: 2 }], [{ id: 1 }, { id: 3 }], []]);
    expect([await stored, await after]).toEqual(['SUCCESS', [{ id: 9 }]]);
    expect(all).toHaveBeenCalledTimes(2);
  });

  it('keeps the stored class whole when a part of the new one is refused', async () => {
    await classes.insertClasses([classOf(1, { schedules: [group(1, 10, inHours(30))], sessions: [lesson(1, 1)] })]);
    const broken = { id: 'no id', class_id: 1 };
    const result = await classes.insertClasses([
      classOf(1, {
        title: 'New',
        mdate: '2025-01-02 10:00:00',
        schedules: [group(2, 11, inHours(30))],
        sessions: [broken],
      }),
      classOf(2),
    ]);
    expect(result).toBe('FAILED');
    expect(await classes.getClassesInfoByIds([2, 1, 2])).toMatchObject([{ id: 2 }, { title: 'Class 1' }, { id: 2 }]);
    expect((await schedules.getSchedulesInfo([1])).map(({ id }) => id)).toEqual([1]);
  });

  it('drops the lessons that neither the list nor a date names', async () => {
    const ids = async () => (await classes.getClassSessionsInfoByClassIds([1])).map(({ id }) => id);
    await classes.insertClasses([classOf(1, { sessions: [4, 1, 2, 3].map((id) => lesson(id, 1)) })]);
    expect(await ids()).toEqual([4, 1, 2, 3]); // in the order of the class
    await classes.insertClasses([classOf(1, { sessions: [lesson(1, 1)], schedules: [group(3, 10, inHours(-50))] })]);
    expect(await ids()).toEqual([1, 3]);
    await classes.insertClasses([classOf(1)]);
    expect(await ids()).toEqual([1, 3]);
  });

  it('finds the classes whose date is still that of their own entry', async () => {
    await classes.insertClasses([classOf(1), classOf(2), classOf(3, { is_public: 0 })]);
    const entry = (id: number, mdate = '2025-01-01 10:00:00') => ({ id, mdate });
    const current = async (...args: Parameters<typeof classes.getClassByIdsAndMdate>) =>
      (await classes.getClassByIdsAndMdate(...args)).map(({ id }) => id);
    expect(await current([1, 2, 3], [entry(1), entry(2, '2025-01-09 10:00:00'), entry(3)])).toEqual([1]);
    expect(await current([1], [entry(1, '2025-01-09 10:00:00'), entry(1)])).toEqual([]); // an older list names it, too
    expect(await current([1, 2], [{ ...entry(9), class_id: 2 }], 'MyClasses')).toEqual([2]);
    expect(await current([1], undefined)).toEqual([]);
  });

  it('counts an instructor as current by its own date, where the list tells whose date is whose', async () => {
    const teacher = (id: number, mdate: string) => ({ id, mdate, is_public: 1 }) as TeacherRecord;
    await teachers.insertTeachers([teacher(1, 'a'), teacher(2, 'b')]);
    const ids = async (known: Parameters<typeof teachers.getTeachersByIdsAndMdate>[1]) =>
      (await teachers.getTeachersByIdsAndMdate([1, 2], known)).map(({ id }) => id);
    expect(
      await ids([
        { id: 1, mdate: 'b' },
        { id: 2, mdate: 'b' },
      ]),
    ).toEqual([2]);
    expect(await ids(['a', 'b'])).toEqual([1, 2]);
    expect(await ids([])).toEqual([]);
  });

  describe('dates', () => {
    beforeEach(() =>
      classes.insertClasses([
        classOf(1, {
          schedules: [
            group(1, 10, inHours(-1)), // begun: no longer open, though its next date is ahead
            group(2, 10, inHours(50)),
            group(3, 11, inHours(1)),
            group(4, 12, inHours(30), { purchasesBool: 1 }),
            group(5, 13, inHours(20), { purchasesBool: null }),
            group(6, 14, inHours(40)),
            group(7, 14, inHours(45)),
          ],
        }),
        classOf(2, { type: 'on-demand', classes_teacher_id: 99, schedules: [group(8, 20, null)] }),
      ]),
    );

    const ids = (rows: { id?: number; schedule_id?: number | null }[]) =>
      rows.map((row) => row.schedule_id ?? row.id).sort();

    it('offers the dates of groups that have not begun, and undated ones', async () => {
      expect(ids(await schedules.getSchedulesInfo([1, 2]))).toEqual([3, 4, 5, 6, 7, 8]);
      expect(ids(await schedules.getClassSchedulesInfo(2, false))).toEqual([]);
      expect(ids(await schedules.getClassSchedulesInfo(2, true))).toEqual([8]);
      expect(ids(await schedules.getClassSchedulesInfo(1, false, 'my_class'))).toEqual([3, 6, 7]);
    });

    it('offers for a new date whatever is ahead and not held', async () => {
      expect(ids(await schedules.getUpcomingClassRescheduleInfo([1, 2]))).toEqual([2, 3, 6, 7]);
    });

    it('lists one row for each coming group, with its first date, the undated first', async () => {
      const rows = await schedules.getTeacherUpComingClasses([1, 2]);
      expect(rows.map((row) => row.schedule_id)).toEqual([8, 5, 4, 6]);
    });

    it('cuts a list of more than ten groups to the number of classes', async () => {
      const many = Array.from({ length: 12 }, (_, at) => group(100 + at, 100 + at, inHours(100 - at)));
      await classes.insertClasses([classOf(3, { schedules: many })]);
      expect((await schedules.getTeacherUpComingClasses([3, 4, 5])).map((row) => row.schedule_id)).toEqual([
        111, 110, 109,
      ]);
      expect(await schedules.getTeacherUpComingClasses([3, 4, 5], true)).toHaveLength(12);
    });

    it('gives a class without a date in the groups one row without a date, and an unknown instructor no fields', async () => {
      const rows = await schedules.getClassSchedulesInfoByClassIds([1, 2], [10]);
      expect(ids(rows)).toEqual([1, 2, 2]);
      expect(rows.find((row) => row.id === 2)).toMatchObject({ schedule_id: null, teacher: { id: null, image: null } });
    });
  });
});
