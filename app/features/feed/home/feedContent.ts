import type { AppThunk } from '../../../core/store/types';
import { Database } from '../../../data/database';
import { type ArticleRow, articleRow } from '../../../data/database/articles';
import type { TipRow } from '../../../data/database/tips';
import { joinedEntries } from '../../classCatalogue/explore';
import type { JoinedClass } from '../../classCatalogue/records';
import { fetchImage, fetchMissing, type Records } from '../missingContent';
import { FEATURED, type FeedItemRecord } from './feedRecords';

/**
 * What the feed's items show, by kind and id. It fills as the pictures arrive. An article's card has its room before: it is
 * in from the start, and out again when its picture cannot be had.
 */
export interface FeedContent {
  articles: Map<number, ArticleRow>;
  tips: Map<number, TipRow>;
  classes: Map<number, JoinedClass>;
  /** How many pictures had to be fetched. */
  downloads: number;
}

interface Pictured {
  id: number;
  image: string;
  image_name: string;
  /** The date that the stored picture belongs to. */
  mdate: string;
}

type Wanted = Pick<FeedItemRecord, 'id' | 'type' | 'mdate'>;
type StorePicture = Parameters<typeof fetchImage>[1];

const isPictured = ({ image, mdate }: Pictured, wanted: Wanted['mdate']) =>
  image !== '' && (!wanted || mdate === wanted);

/** Brings a record's picture up to date. Where that fails, an older picture is better than none. */
async function pictured<R extends Pictured>(record: R, mdate: Wanted['mdate'], store: StorePicture) {
  const image = await fetchImage(record, store, mdate || record.mdate);
  if (image) return { ...record, image };
  return record.image ? record : undefined;
}

/** Fetched in this run, by language and kind: a page is put together again while a first sync fills the database. */
const fetchedBefore = new Map<string, Map<number, unknown>>();

/** The records of a page that the content database does not hold (yet). */
const missing =
  <K extends keyof Records>(path: K, ids: number[], found: { id: number }[]): AppThunk<Promise<Records[K][]>> =>
  async (dispatch, getState) => {
    const key = `${getState().language.language} ${path}`;
    const known = (fetchedBefore.get(key) ?? new Map()) as Map<number, Records[K]>;
    fetchedBefore.set(key, known);
    const lacking = ids.filter((id) => !found.some((record) => record.id === id));
    const reply = await dispatch(fetchMissing(path, lacking, [...known.values()]));
    for (const record of reply?.data ?? []) known.set(record.id, record);
    return lacking.flatMap((id) => known.get(id) ?? []);
  };

const articlesOf =
  (ids: number[]): AppThunk<Promise<ArticleRow[]>> =>
  async (dispatch) => {
    const found = await Database.getArticleByIds(ids);
    const fetched = await dispatch(missing('articles', ids, found));
    return [...found, ...fetched.map((record) => ({ ...articleRow(record), type: 'articles' as const }))];
  };

const tipsOf =
  (ids: number[]): AppThunk<Promise<TipRow[]>> =>
  async (dispatch) => {
    const found = await Database.getTipsByIds(ids);
    const fetched = await dispatch(missing('tips', ids, found));
    return [...found, ...fetched.map((record) => ({ ...record, image: '', type: 'tips' as const }))];
  };

const isArticle = ({ type }: Wanted) => type === 'articles' || type === 'monthly_overview';
const isTip = ({ type }: Wanted) => type === 'tips' || type === FEATURED;

async function fill<R extends Pictured>(
  content: FeedContent,
  into: Map<number, R>,
  items: Wanted[],
  rows: R[],
  store: StorePicture,
) {
  const dates = new Map(items.map(({ id, mdate }) => [id, mdate])); // a featured tip may come again with its date
  await Promise.all(
    rows.map(async (row) => {
      const date = dates.get(row.id);
      if (isPictured(row, date)) return into.set(row.id, row);
      content.downloads += 1;
      const complete = await pictured(row, date, store);
      if (complete) return into.set(row.id, complete);
      return into.delete(row.id);
    }),
  );
}

const idsOf = (items: Wanted[]) => [...new Set(items.map(({ id }) => Number(id)))];

/** Gathers what a page shows: from the app's own stores, and from the server what these lack. */
export const gatherContent =
  (items: FeedItemRecord[], content: FeedContent): AppThunk<Promise<unknown>> =>
  async (dispatch) => {
    const articles = items.filter(isArticle);
    const tips = items.filter(isTip);
    const classes = items.filter(({ type }) => type === 'expert_classes');
    const entries = classes.map(({ id, mdate, teachers_mdate = '' }) => ({
      id: Number(id),
      mdate: mdate || '',
      teachers_mdate,
    }));
    return Promise.all([
      dispatch(articlesOf(idsOf(articles))).then((rows) => {
        for (const row of rows) content.articles.set(row.id, row);
        return fill(content, content.articles, articles, rows, Database.updateArticle);
      }),
      dispatch(tipsOf(idsOf(tips))).then((rows) => fill(content, content.tips, tips, rows, Database.updateTip)),
      entries.length > 0 &&
        dispatch(joinedEntries(entries)).then((joined) => {
          for (const one of joined) content.classes.set(one.id, one);
        }),
    ]);
  };
