import type { RootState } from '../../core/store/types';
import { type Report, rightsOf } from '../children/rights';
import { selectedKid } from '../children/selectors';
import type { PageName } from './openTarget';
import type { WebLink } from './readLink';
import { CLASSES, leadingId, type OwnTarget } from './target';
import { browseTarget, hasTopics, namedTopicTarget, topicTarget } from './topicTargets';

interface PathRule {
  /** The rule is for paths that contain this text. */
  part: string;
  /** Such a link can carry a campaign's or an instructor's code. */
  hasCode?: true;
  /** @param rest the path after `part` */
  target: (rest: string, link: WebLink, state: RootState) => OwnTarget | undefined;
}

const open = (page: PageName) => () => ({ page });

/** A page for one thing, or another page when the link does not say which. */
const oneOf = (page: PageName, all: PageName) => (rest: string) => {
  const data = leadingId(rest);
  return data ? { page, data } : { page: all };
};

const articleOf = oneOf('redirect_article_id', 'redirect_baby_articles');
const firstSegment = (rest: string) => rest.split('/').find(Boolean) ?? '';

/** What the user may see and do of the selected child. */
const rights = (state: RootState) => rightsOf(selectedKid(state) ?? {});

const REPORT_PAGES: Record<Report, PageName> = {
  milestones: 'redirect_myChild_tab',
  activities: 'redirect_myChildActivities_tab',
  growth: 'redirect_myChildVitals_tab',
};

/** The first report that the user may see. */
function reportTarget(state: RootState): OwnTarget | undefined {
  const [first] = rights(state).reports;
  return first && { page: REPORT_PAGES[first] };
}

/** A link that comes before the topics are known leads to them by its path, which is read again then. */
const ofTopics =
  (read: PathRule['target']): PathRule['target'] =>
  (rest, link, state) => {
    const target = read(rest, link, state);
    return target === CLASSES && !hasTopics(state) ? { page: 'redirect_topic_details', data: link.path } : target;
  };

/** The paths of the web site that the app answers. The first rule that fits counts. */
export const PATHS: PathRule[] = [
  { part: '/links', target: (rest) => ({ page: 'links', data: firstSegment(rest) }) },
  { part: '/classes/reschedule', target: (_, { path }) => ({ page: 'redirect_reschedule', data: path }) },
  { part: 'classes/chat', target: (_, { path }) => ({ page: 'redirect_chat', data: path }) },
  { part: 'classes/1on1', target: (_, { path }) => ({ page: 'redirect_instructor', data: path }) },
  {
    part: '/articles.php',
    target: (_, { query }) => articleOf(new URLSearchParams(query).get('article_id') ?? ''),
  },
  { part: '/tab/activities', target: open('redirect_activities_tab') },
  { part: '/tab/milestones', target: open('redirect_milestones_tab') },
  { part: '/tab/mychild', target: (_rest, _link, state) => reportTarget(state) },
  {
    part: '/tab/familysharing',
    target: (_rest, _link, state) => (rights(state).shares ? { page: 'redirect_family_sharing_tab' } : undefined),
  },
  { part: '/articles', target: articleOf },
  { part: '/classes/myclasses', target: oneOf('redirect_myclasses_details', 'redirect_myclasses') },
  { part: '/classes/browse/lang', target: ofTopics((_, { path }, state) => browseTarget(path, state)) },
  {
    part: '/classes/browse/',
    hasCode: true,
    target: ofTopics((rest, _, state) => topicTarget(leadingId(rest), state)),
  },
  { part: '/classes/topics/', target: ofTopics((rest, _, state) => namedTopicTarget(firstSegment(rest), state)) },
  { part: '/events/classes/default', target: oneOf('redirect_events_classes_default', CLASSES.page) },
  { part: '/events/classes/fernquail', target: oneOf('redirect_events_classes_fernquail', CLASSES.page) },
  { part: '/classes/', hasCode: true, target: oneOf('redirect_classes_details', CLASSES.page) },
  { part: '/classes', target: open(CLASSES.page) },
  { part: '/ai_chat', target: open('ai_chat') },
];

/** What a link to the web site shows in the app. */
export function webTarget(link: WebLink, state: RootState): { target?: OwnTarget; hasCode: boolean } {
  const rule = PATHS.find(({ part }) => link.path.includes(part));
  const rest = rule ? link.path.slice(link.path.indexOf(rule.part) + rule.part.length) : '';
  return { target: rule?.target(rest, link, state), hasCode: rule?.hasCode === true };
}
