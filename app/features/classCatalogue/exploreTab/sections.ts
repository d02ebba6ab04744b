import { type Language, strings, type TextKey } from '../../../config/strings';
import { nameOrBaby } from '../../children/childWords';
import type { KidRecord, NoKid } from '../../children/records';
import { isKid } from '../../children/selectors';
import { customPages, recommendedKey } from '../browse';
import type { ListName } from '../classLists';
import type { ExploreSections } from '../explore';
import type { LearnState } from '../learn';
import type { ClassBrowseObject, JoinedClass } from '../records';
import type { CardType } from '../widgets/ExploreClassCards';

/** A row of classes on the explore tab. */
export interface ClassSection {
  title: string;
  cardType: CardType;
  /** What analytics call a tap on one of its cards. */
  event: string;
  /** Undefined until they are loaded; until then there are as many placeholders. */
  classes?: JoinedClass[];
  expected: number;
  /** How many classes the whole list holds: the row ends with a way to it when there are more than two. */
  total: number;
  /** The heading leads to the whole list, too. */
  hasLink: boolean;
  /** The title of the page with the whole list, and the name by which it asks for more. */
  listTitle: string;
  parent: ListName;
}

type BrowseList = Exclude<
  keyof ClassBrowseObject & keyof ExploreSections,
  'recommended' | 'teachers' | 'topics' | 'classes_by_age'
>;
type Total = Extract<keyof ClassBrowseObject, `${string}_total`>;

interface BrowseSection extends Pick<ClassSection, 'cardType' | 'event'> {
  title: TextKey;
  total?: Total;
  parent?: ListName;
  listTitle?: TextKey;
}

const BROWSE_SECTIONS: Record<BrowseList, BrowseSection> = {
  recentlyAddedClasses: {
    title: 'recently_added',
    cardType: 'recommend',
    event: 'wl_explore_added',
    total: 'recently_added_total',
    parent: 'recentlyAdded',
  },
  enrolledClasses: { title: 'currently_enrolled', cardType: 'enrolled', event: 'wl_explore_current' },
  trendingClasses: { title: 'trending_classes', cardType: 'popular', event: 'wl_explore_trending' },
  high_rated: {
    title: 'high_rated_classes',
    cardType: 'popular',
    event: 'wl_explore_highlyrated',
    total: 'highly_rated_total',
    parent: 'high_rated',
  },
  upcoming: {
    title: 'upcoming_live_classes',
    listTitle: 'upcoming_classes',
    cardType: 'upcoming',
    event: 'wl_explore_live',
    total: 'upcoming_total',
    parent: 'upcoming',
  },
  ondemand: {
    title: 'on_demand_class',
    cardType: 'on-demand',
    event: 'wl_explore_ondemand',
    total: 'ondemand_total',
    parent: 'onDemand',
  },
  private: {
    title: '464',
    cardType: 'private',
    event: 'wl_explore_private',
    total: 'private_total',
    parent: 'private_coaching',
  },
  popular: {
    title: 'popular_classes',
    cardType: 'popular',
    event: 'wl_explore_popular',
    total: 'popular_total',
    parent: 'popular',
  },
  watchAgainClasses: {
    title: 'watch_again',
    cardType: 'watchAgain',
    event: 'wl_explore_watchagain',
    total: 'watch_again_total',
    parent: 'watchAgain',
  },
};

/** A row shows so many entries of lists that the app keeps itself; there is a page for the whole list. */
const ROW_LENGTH = 10;

/** A missing total counts as 0. */
const leadsOn = (total: number) => total !== 1 && total !== 2;

export interface ExploreView {
  learn: Pick<LearnState, 'lmsObj' | 'lastClass' | 'classesBookmarks'>;
  kid: KidRecord | NoKid | null;
  language: Language;
  sections: ExploreSections;
}

export type SectionName = BrowseList | 'custom' | 'myList' | 'dynamicTopic' | 'recommended' | 'recentlyViewed';

function browseSection(name: BrowseList, { learn, sections }: ExploreView): ClassSection | undefined {
  const lmsObj: Partial<ClassBrowseObject> = learn.lmsObj;
  const expected = lmsObj[name]?.length ?? 0;
  if ((sections[name]?.length ?? expected) === 0) return undefined;
  const { title, listTitle = title, parent = '', total: totalName, ...look } = BROWSE_SECTIONS[name];
  const total = totalName ? (lmsObj[totalName] ?? 0) : 0;
  return {
    ...look,
    title: strings(title),
    classes: sections[name],
    expected,
    total,
    hasLink: !!totalName && leadsOn(total),
    listTitle: strings(listTitle),
    parent,
  };
}

/** A list that the app itself keeps. It is complete, so its length is the total. */
function ownSection(
  look: Pick<ClassSection, 'title' | 'cardType' | 'event' | 'parent'> & { listTitle?: string },
  classes: JoinedClass[] | undefined,
  expected: number,
): ClassSection | undefined {
  const total = classes?.length ?? 0;
  if ((classes ? total : expected) === 0) return undefined;
  return { listTitle: look.title, ...look, classes, expected, total, hasLink: total > 2 };
}

const OWN_SECTIONS: Record<Exclude<SectionName, BrowseList>, (view: ExploreView) => ClassSection | undefined> = {
  custom({ learn, sections }) {
    const { custom } = learn.lmsObj;
    const { customClasses } = sections;
    if (!custom || customClasses?.length === 0) return undefined;
    return {
      title: custom.title,
      cardType: 'recommend',
      event: 'wl_explore_added',
      classes: customClasses,
      expected: customPages(learn.lmsObj)[0]?.length ?? 1,
      total: 0,
      hasLink: true,
      listTitle: custom.title,
      parent: 'custom',
    };
  },

  myList: ({ learn, sections }) =>
    ownSection(
      { title: strings('my_list'), cardType: 'myList', event: 'wl_explore_list', parent: 'bookmark' },
      sections.bookmarkClasses,
      learn.classesBookmarks.length,
    ),

  dynamicTopic({ sections: { dynamicTopicClassRes: classes = [] } }) {
    const title = strings('dynamic_topic_title', { topicName: classes[0]?.topicName });
    const section = ownSection(
      { title, cardType: 'dynamic_topics', event: 'wl_explore_added', parent: '' },
      classes,
      0,
    );
    return section && { ...section, total: 0, hasLink: false };
  },

  recommended({ learn, kid, sections }) {
    const lmsObj: Partial<ClassBrowseObject> = learn.lmsObj;
    const classes = sections.recommended?.[recommendedKey(kid)];
    const expected = lmsObj.recommended_total ?? 1;
    if ((classes?.length ?? expected) === 0) return undefined;
    const title = strings('recommendedFor', { babyName: nameOrBaby(isKid(kid) ? kid : undefined) });
    const total = lmsObj.recommended_total ?? 0;
    return {
      title,
      cardType: 'recommend',
      event: 'wl_explore_recommended',
      classes,
      expected,
      total,
      hasLink: leadsOn(total),
      listTitle: title,
      parent: 'recommended',
    };
  },

  recentlyViewed({ learn, language, sections }) {
    const viewed = Object.values(learn.lastClass);
    if (!viewed.some((entry) => entry.language === language)) return undefined;
    return ownSection(
      {
        title: strings('recently_viewed'),
        listTitle: strings('recently_viewed_classes'),
        cardType: 'recentlyViewed',
        event: 'wl_explore_recent',
        parent: 'recent',
      },
      sections.recentlyViewedClasses,
      viewed.length,
    );
  },
};

/** A row of the explore tab; undefined when it has nothing to show. */
export const classSection = (name: SectionName, view: ExploreView): ClassSection | undefined =>
  name in OWN_SECTIONS
    ? OWN_SECTIONS[name as keyof typeof OWN_SECTIONS](view)
    : browseSection(name as BrowseList, view);

/** Whether nothing can be shown of something that the catalogue names. */
export const hasGaps = (lmsObj: Partial<ClassBrowseObject>, sections: ExploreSections): boolean =>
  !lmsObj.topics ||
  [...(Object.keys(BROWSE_SECTIONS) as BrowseList[]), 'teachers' as const].some(
    (name) => lmsObj[name]?.length && sections[name]?.length === 0,
  );

/** So many placeholders fill a screen. */
const PLACEHOLDERS = 4;

/** The cards of a row, with empty places for those that are not loaded yet. */
export function cardsOf({ classes, expected, cardType }: ClassSection): (JoinedClass | undefined)[] {
  const cards = classes ?? Array.from({ length: Math.min(expected, PLACEHOLDERS) }, () => undefined);
  return cardType === 'myList' || cardType === 'recentlyViewed' ? cards.slice(0, ROW_LENGTH) : cards;
}
