import {
  CLEAR_ARTICLE_IDS,
  GET_TAGS_FAILED,
  GET_TAGS_SUCCESS,
  ONCAHNGE_CATEGORY,
  SAVE_APPSTATE,
  SYNC_ARTICLES,
  SYNC_TIPS,
  UPDATE_ARTICLE_IDS,
  UPDATE_READ_COUNT_TIME,
  UPDATE_TIPS_MDATE,
} from '../../core/actionTypes';
import { withFields } from '../../core/helpers/references';
import { number, record, text } from '../../data/answers/readers';

export interface ArticleTag {
  id: number;
  name: string;
}

export const articleTag = record<ArticleTag>({ id: number, name: text });

/** Lists and dates of articles and tips. The articles and tips themselves are in the content database. */
export interface CategoryState {
  /** Chosen on the Articles screen. */
  category: string;
  tags: ArticleTag[];
  error: unknown;
  articleIds_en: number[];
  articleIds_es: number[];
  /** The server's last change of articles, in milliseconds since 1970, and their number: sent with the next sync. */
  mdate: number | '';
  articlesSyncCount: number;
  /** The server's last change of tips. The home feed reloads when it moves. */
  tips_mdate: number | '';
  /** "active" after a share sheet: the next return to the app is no fresh start. */
  appState: 'initial' | 'active';
  /** The next sync loads all articles, or all tips, again. */
  shouldSync: boolean;
  shoulSyncTips: boolean;
  /** When an article was last counted as read. */
  articleReadCountTime: string;
}

export type CategoryAction =
  | { type: typeof ONCAHNGE_CATEGORY; payload: string }
  | { type: typeof GET_TAGS_SUCCESS; tags: ArticleTag[] }
  | { type: typeof GET_TAGS_FAILED; error: unknown }
  | ({ type: typeof UPDATE_ARTICLE_IDS } & Pick<
      CategoryState,
      'articleIds_en' | 'articleIds_es' | 'articlesSyncCount' | 'mdate'
    >)
  | { type: typeof CLEAR_ARTICLE_IDS }
  | { type: typeof UPDATE_TIPS_MDATE; tips_mdate: CategoryState['tips_mdate'] }
  | { type: typeof SAVE_APPSTATE; payload: CategoryState['appState'] }
  | { type: typeof SYNC_ARTICLES | typeof SYNC_TIPS; payload: boolean }
  | { type: typeof UPDATE_READ_COUNT_TIME; articleReadCountTime: string };

const initialState: CategoryState = {
  category: 'All Categories',
  tags: [],
  error: '',
  articleIds_en: [],
  articleIds_es: [],
  mdate: '',
  articlesSyncCount: 0,
  tips_mdate: '',
  appState: 'initial',
  shouldSync: false,
  shoulSyncTips: false,
  articleReadCountTime: '',
};

export function category(state = initialState, action: CategoryAction): CategoryState {
  switch (action.type) {
    case ONCAHNGE_CATEGORY:
      return withFields(state, { category: action.payload });
    case GET_TAGS_SUCCESS:
      return withFields(state, { tags: action.tags });
    case GET_TAGS_FAILED:
      return withFields(state, { error: action.error });
    case UPDATE_ARTICLE_IDS:
      return withFields(state, {
        articleIds_en: action.articleIds_en,
        articleIds_es: action.articleIds_es,
        articlesSyncCount: action.articlesSyncCount,
        mdate: action.mdate,
      });
    case CLEAR_ARTICLE_IDS:
      return { ...state, articleIds_en: [], articleIds_es: [], articlesSyncCount: 0, mdate: '' };
    case UPDATE_TIPS_MDATE:
      return withFields(state, { tips_mdate: action.tips_mdate });
    case SAVE_APPSTATE:
      return withFields(state, { appState: action.payload });
    case SYNC_ARTICLES:
      return withFields(state, { shouldSync: action.payload });
    case SYNC_TIPS:
      return withFields(state, { shoulSyncTips: action.payload });
    case UPDATE_READ_COUNT_TIME:
      return withFields(state, { articleReadCountTime: action.articleReadCountTime });
    default:
      return state;
  }
}

export const onChangeCategory = (payload: string) => ({ type: ONCAHNGE_CATEGORY, payload }) as const;
export const clearArticleIds = () => ({ type: CLEAR_ARTICLE_IDS }) as const;
export const updateTipsMdate = (tips_mdate: number | '') => ({ type: UPDATE_TIPS_MDATE, tips_mdate }) as const;
export const saveAppState = (payload: CategoryState['appState']) => ({ type: SAVE_APPSTATE, payload }) as const;
export const syncArticles = (payload: boolean) => ({ type: SYNC_ARTICLES, payload }) as const;
export const syncTips = (payload: boolean) => ({ type: SYNC_TIPS, payload }) as const;
