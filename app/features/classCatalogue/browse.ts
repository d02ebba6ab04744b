import { WL_MAX_AGE } from '../../config/constants';
import type { Language } from '../../config/strings';
import {
  ADD_OR_UPDATE_TOPIC_PAGES,
  BROWSE_CLASS_FETCH_FAILED,
  FETCH_BROWSE_CLASSES_SUCCESS,
} from '../../core/actionTypes';
import { firstOfEach } from '../../core/helpers/groups';
import { oncePerKey } from '../../core/helpers/oncePerKey';
import { reuse } from '../../core/helpers/references';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { each, inData, list, maybe, number, type Read, record, text, wholeList } from '../../data/answers/readers';
import { changesMade, Http } from '../../data/http';
import { isRecent } from '../../data/justSaved';
import { atMost } from '../../platform/inTime';
import { _wl_calculateAge } from '../children/ages';
import type { KidRecord, NoKid } from '../children/records';
import {
  ageEntry,
  type ClassBrowseObject,
  type CustomSlider,
  classEntry,
  customSliders,
  enrolledEntry,
  type TopicEntry,
  type TopicPageRecord,
  teacherEntry,
  topicEntry,
  topicPageRecord,
} from './records';

/** The answer of the browse request. */
const browseAnswer = record({
  ...each(list(classEntry), 'recommended', 'upcoming', 'ondemand', 'private', 'trending', 'recently_added'),
  ...each(list(classEntry), 'highly_rated', 'popular', 'watch_again'),
  enrolled_classes: list(enrolledEntry),
  teachers: list(teacherEntry),
  topics: wholeList(topicEntry), // there are always some
  classes_by_age: list(ageEntry),
  reward: list(record({ type: text, classes_attended: number })),
  reward_total: maybe(number),
  ...each(number, 'recommended_total', 'upcoming_total', 'ondemand_total', 'private_total', 'recently_added_total'),
  ...each(number, 'highly_rated_total', 'popular_total', 'watch_again_total', 'enrolled_classes_total'),
  ...each(number, 'teachers_total', 'topics_total', 'classes_by_age_total'),
});
type BrowseAnswer = Read<typeof browseAnswer>;

/** Under this key stand the recommendations for a user without a selected child. */
const NO_KID_KEY = 'NoKid';

type Child = KidRecord | NoKid | null | undefined;

export const recommendedKey = (kid: Child): string => (kid?.id === undefined ? NO_KID_KEY : String(kid.id));

/** Months of age as the catalogue counts them; undefined without a child. */
export const ageOf = (kid: Child): number | undefined =>
  kid?.id === undefined ? undefined : Math.min(Math.max(_wl_calculateAge(kid.dob, kid.id, kid), 0), WL_MAX_AGE);

const byPage = (a: TopicEntry, b: TopicEntry) =>
  Number(!a.page_mdate) - Number(!b.page_mdate) || a.classes_topic_id - b.classes_topic_id;

/** Topics that are shown from so many months on, also while they have no class. */
const TOPICS_BY_AGE: [untilMonth: number, topics: number[]][] = [
  [3, [1, 2, 5, 9, 23]],
  [6, [4, 9, 10, 23]],
  [9, [4, 5, 9]],
  [12, [3, 4, 9, 10]],
  [15, [3, 4, 5, 7, 10]],
  [18, [3, 4, 5, 7]],
  [24, [3, 4, 5, 7]],
  [36, [3, 5, 6, 7, 8]],
];

/** The topics that suit a child's age, those with a page first. */
export function getAgeTopics(kid: Child, lmsObj: Pick<Partial<ClassBrowseObject>, 'topics'>): TopicEntry[] {
  const topics = lmsObj.topics ?? [];
  const age = ageOf(kid);
  const row = age === undefined ? undefined : TOPICS_BY_AGE.find(([until]) => age <= until);
  if (!row) return topics;
  return topics.filter((topic) => row[1].includes(topic.classes_topic_id) || topic.classes_count > 0).sort(byPage);
}

function newestDate(answer: BrowseAnswer): string {
  const lists = [
    ...[answer.recommended, answer.upcoming, answer.ondemand, answer.private, answer.trending, answer.recently_added],
    ...[answer.highly_rated, answer.popular, answer.enrolled_classes, answer.watch_again],
  ];
  const entries = lists.flat();
  const dates = [
    ...firstOfEach(entries, ({ id }) => id).map(({ mdate }) => mdate),
    ...entries.map(({ teachers_mdate }) => teachers_mdate),
    ...[...answer.teachers, ...answer.topics, ...answer.classes_by_age].map(({ mdate }) => mdate),
  ];
  return dates.reduce((newest, date) => (date && date > newest ? date : newest), '');
}

function browseObject(
  answer: BrowseAnswer,
  recommended: ClassBrowseObject['recommended'],
  custom: CustomSlider | null = null,
): ClassBrowseObject {
  const live = answer.reward.find(({ type }) => type === 'live');
  return {
    recommended,
    upcoming: answer.upcoming,
    ondemand: answer.ondemand,
    private: answer.private,
    trendingClasses: answer.trending,
    recentlyAddedClasses: answer.recently_added,
    high_rated: answer.highly_rated,
    popular: answer.popular,
    enrolledClasses: answer.enrolled_classes,
    watchAgainClasses: answer.watch_again,
    teachers: answer.teachers,
    topics: [...answer.topics].sort(byPage),
    classes_by_age: answer.classes_by_age,
    classes_by_age_total: answer.classes_by_age_total,
    recommended_total: answer.recommended_total,
    upcoming_total: answer.upcoming_total,
    ondemand_total: answer.ondemand_total,
    private_total: answer.private_total,
    teachers_total: answer.teachers_total,
    topics_total: answer.topics_total,
    highly_rated_total: answer.highly_rated_total,
    popular_total: answer.popular_total,
    enrolled_classes_total: answer.enrolled_classes_total,
    watch_again_total: answer.watch_again_total,
    recently_added_total: answer.recently_added_total,
    classes_attended: live?.classes_attended ?? null,
    loyalty_total: answer.reward_total ?? 5,
    custom,
  };
}

/** The pages of the classes chosen by hand; a title may come without any. */
export const customPages = ({ custom }: Partial<ClassBrowseObject>): number[][] => custom?.data ?? [];

/** The classes chosen by hand for a language. */
export const getCustomClasses =
  (lang: Language): AppThunk<Promise<CustomSlider | null>> =>
  async (_, getState) => {
    const { token } = signedIn(getState());
    const reply = await Http.get('wl_custom_slider.json', {}, { token, reads: customSliders });
    return reply.ok && reply.status === 200 ? (reply.data[lang] ?? null) : null;
  };

export const addOrUpdateTopic =
  (classes_topic_id: number, data: TopicPageRecord): AppThunk =>
  (dispatch, getState) => {
    const stored = getState().learn.topics[classes_topic_id];
    if (!data.page_mdate || stored?.page_mdate === data.page_mdate) return;
    dispatch({ type: ADD_OR_UPDATE_TOPIC_PAGES, payload: { classes_topic_id, data } });
  };

/** @param topicIds "3,9" */
export const fetchTopicPages =
  (topicIds: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { token } = signedIn(getState());
    const query = { classes_topic_ids: topicIds };
    const reply = await Http.get('classes/browse/topics', query, { token, reads: inData(list(topicPageRecord)) });
    if (!reply.ok || reply.status !== 200) return;
    for (const page of reply.data) dispatch(addOrUpdateTopic(page.classes_topic_id, page));
  };

const fetchChangedPages =
  (topics: TopicEntry[]): AppThunk =>
  (dispatch, getState) => {
    const stored = getState().learn.topics;
    const changed = topics.filter(
      ({ classes_topic_id, page_mdate }) => page_mdate && stored[classes_topic_id]?.page_mdate !== page_mdate,
    );
    if (changed.length > 0) dispatch(fetchTopicPages(changed.map((topic) => topic.classes_topic_id).join(',')));
  };

export const updateLmsObj = (lmsObj: ClassBrowseObject, lmsObjMdate: string) =>
  ({ type: FETCH_BROWSE_CLASSES_SUCCESS, lmsObj, lmsObjMdate }) as const;
export const browseClassesFailed = () => ({ type: BROWSE_CLASS_FETCH_FAILED }) as const;

/** The catalogue waits this long for the row of classes chosen by hand. After that the row follows later. */
const SLIDER_WAITS = 1000;

let browses = 0;
let lastStored = 0;

/** What the stored catalogue is for. Another user, language or child, or a change such as an enrolment, asks for another. */
const purposeOf =
  (lang: Language, kid?: Child): AppThunk<string> =>
  (_, getState) =>
    [signedIn(getState()).token, lang, recommendedKey(kid), ageOf(kid), changesMade('classes')].join(' ');

let stored = { purpose: '', at: 0 };

/** Asks which classes the explore tab shows, for a child's age if one is selected. */
export const browseClasses =
  (lang: Language, kid?: Child): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    browses += 1;
    const browse = browses;
    const { token } = signedIn(getState());
    const purpose = dispatch(purposeOf(lang, kid));
    const slider = dispatch(getCustomClasses(lang));
    const options = { token, reads: inData(browseAnswer) };
    const reply = await Http.get('classes/browse', { lang, age: ageOf(kid) }, options);
    const custom = await atMost(SLIDER_WAITS, slider);
    if (!reply.ok) {
      dispatch(browseClassesFailed());
      return;
    }
    const answer = reply.data;
    // the answer for the child selected since must stay
    if (lastStored > browse || signedIn(getState()).token !== token) return;
    lastStored = browse;
    stored = { purpose, at: Date.now() };
    const { lmsObj: before } = getState().learn;
    const others = kid?.id === undefined ? {} : before.recommended;
    const recommended = { ...others, [recommendedKey(kid)]: answer.recommended };
    const lmsObj = reuse(before, browseObject(answer, recommended, custom === undefined ? before.custom : custom));
    const lmsObjMdate = newestDate(answer);
    dispatch(fetchChangedPages(lmsObj.topics));
    dispatch(updateLmsObj(lmsObj, lmsObjMdate));
    if (custom !== undefined) return;
    slider.then((found) => {
      const isLatest = lastStored === browse && signedIn(getState()).token === token;
      if (isLatest) dispatch(updateLmsObj({ ...lmsObj, custom: reuse(lmsObj.custom, found) }, lmsObjMdate));
    });
  };

/** The catalogue changes a few times a day, while the children are refreshed every 30 seconds. */
const KEEPS = 10 * 60_000;
/** Before the next refresh of the children. */
const SOON = 20_000;

const round = oncePerKey<void>();

/** Asks for the catalogue again when the stored one is older than this, or for something else. */
export const refreshCatalogue =
  (lang: Language, kid?: Child, keeps = KEEPS): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const purpose = dispatch(purposeOf(lang, kid));
    // what the server tells soon after the user has booked a class may be older than that
    const mayBeOld = getState().justSaved.changes.some(({ of, at }) => of.includes('places') && isRecent(at));
    const age = Math.abs(Date.now() - stored.at);
    const isCurrent = stored.purpose === purpose && age < (mayBeOld ? Math.min(keeps, SOON) : keeps);
    if (isCurrent && getState().learn.lmsObj.topics) return;
    await round(purpose, () => dispatch(browseClasses(lang, kid)));
  };
