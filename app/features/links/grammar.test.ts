import type { RootState } from '../../core/store/types';
import { readLink } from './readLink';
import { PATHS, webTarget } from './webTargets';

const WEB = 'https://web.example.test';

const topics = [1, 3, 9].map((classes_topic_id) => ({
  classes_topic_id,
  classes_count: classes_topic_id === 1 ? 0 : 4,
}));
const tags = [{ id: 1 }, { id: 3 }, { id: 9 }, { id: 10 }];
const ages = [
  { id: 1, type: 'babies' },
  { id: 2, type: 'toddler' },
];

const stateOf = (kid: object) =>
  ({ kids: { kid }, learn: { topicTags: tags, lmsObj: { topics, classes_by_age: ages } } }) as unknown as RootState;
const OWN_KID = {
  id: 7,
  access_reports_milestones: 1,
  access_reports_activities: 1,
  access_content_vitals: 2,
  access_sharing_kid: 1,
};
const state = stateOf(OWN_KID);

/** What a link shows, as [page, data]. */
function shown(link: string, from = state) {
  const read = readLink(link);
  if (read?.kind !== 'web') return read;
  const { target } = webTarget(read, from);
  return target && [target.page, target.data].filter((part) => part !== undefined);
}

const topicOf = (id: number) => topics.find((topic) => topic.classes_topic_id === id);
const sleep = { topic: { id: 9 }, browseTopic: topicOf(9), topicSelected: 9 };
const ageGroup = (browseByAge: object) => ({ browseByAge, isBrowseByAge: true, isBrowseByAgeSplash: true });

it.each<[string, unknown]>([
  ['/links/spring', ['links', 'spring']],
  ['/links', ['links', '']],
  ['/classes/reschedule/5/9', ['redirect_reschedule', '/classes/reschedule/5/9']],
  ['/classes/chat/5/501', ['redirect_chat', '/classes/chat/5/501']],
  ['/classes/1on1/5', ['redirect_instructor', '/classes/1on1/5']],
  ['/articles.php?article_id=812', ['redirect_article_id', 812]],
  ['/articles.php?article_id=812%26x&y=1', ['redirect_article_id', 812]],
  ['/articles.php', ['redirect_baby_articles']],
  ['/articles/55/', ['redirect_article_id', 55]],
  ['/articles/55/2', ['redirect_article_id', 55]],
  ['/articles/../55', ['redirect_baby_articles']],
  ['/articles/99999999999999999999', ['redirect_baby_articles']],
  ['/articles/', ['redirect_baby_articles']],
  ['/articles', ['redirect_baby_articles']],
  ['/tab/activities', ['redirect_activities_tab']],
  ['/tab/milestones', ['redirect_milestones_tab']],
  ['/tab/mychild', ['redirect_myChild_tab']],
  ['/tab/familysharing', ['redirect_family_sharing_tab']],
  ['/classes/myclasses/77', ['redirect_myclasses_details', 77]],
  ['/classes/myclasses/', ['redirect_myclasses']],
  ['/classes/myclasses', ['redirect_myclasses']],
  [
    '/classes/browse/lang-en/age-all/instructor-0/topic-3/topic-1/topic-8/type-live',
    ['redirect_topic_details', { browseTopic: topicOf(3), topicsList: [topicOf(3), topicOf(1)] }],
  ],
  [
    '/classes/browse/lang-en/age-all/instructor-0/type-live',
    ['redirect_topic_details', { browseTopic: topicOf(1), topicsList: topics }],
  ],
  ['/classes/browse/lang-en/age-all/instructor-0/topic-8/type-live', ['redirect_classes']],
  ['/classes/browse/lang-en/age-36/instructor-0/type-live', ['redirect_topic_details', ageGroup(ages[1]!)]],
  ['/classes/browse/lang-en/age-7/instructor-0/type-live', ['redirect_topic_details', ageGroup(ages[0]!)]],
  ['/classes/browse/lang-en/age-227/instructor-0/type-live', ['redirect_classes']],
  ['/classes/browse/lang-en/age-36', undefined],
  ['/classes/browse/9/TR45', ['redirect_topic_details', sleep]],
  ['/classes/browse/1', ['redirect_classes']], // no class in it
  ['/classes/browse/10', ['redirect_classes']], // not in the catalogue
  ['/classes/topics/SLEEP', ['redirect_topic_details', sleep]],
  ['/classes/topics/naps', ['redirect_classes']],
  ['/events/classes/default/92', ['redirect_events_classes_default', 92]],
  ['/events/classes/fernquail/92', ['redirect_events_classes_fernquail', 92]],
  ['/classes/123/TR45/', ['redirect_classes_details', 123]],
  ['/classes/', ['redirect_classes']],
  ['/classes', ['redirect_classes']],
  ['/ai_chat', ['ai_chat']],
  ['/tips', undefined],
  ['', undefined],
])('reads the web link %s', (path, expected) => {
  expect(shown(WEB + path)).toEqual(expected);
});

it('has no rule that an earlier one keeps from ever counting', () => {
  const isHidden = (part: string, at: number) => PATHS.slice(0, at).some((earlier) => part.includes(earlier.part));
  expect(PATHS.map(({ part }) => part).filter(isHidden)).toEqual([]);
});

it.each<[string, unknown]>([
  ['wiggleloom://resetpassword/abc/ana@example.test', { kind: 'reset', token: 'abc', email: 'ana@example.test' }],
  [
    'wiggleloom://resetpassword/a%2Fb/ana%2Bx%40example.test',
    { kind: 'reset', token: 'a/b', email: 'ana+x@example.test' },
  ],
  ['wiggleloom://resetpassword/50%/', { kind: 'reset', token: '50%', email: '' }],
  ['wiggleloom://resetpassword', { kind: 'reset', token: '', email: '' }],
  ['wiggleloom://redirect_myChild_tab/5?x=1', { kind: 'page', page: 'redirect_myChild_tab' }],
  ['HTTP://DEV.example.test/classes', ['redirect_classes']],
  ['https://web.example.test.evil.test/classes', undefined],
  ['https://web.example.test@evil.test/classes', undefined],
  ['https://evil.test/https://web.example.test/classes', undefined],
  ['javascript://web.example.test/classes', undefined],
  ['/classes', undefined],
  ['', undefined],
])('takes %s for what it is', (link, expected) => {
  expect(shown(link)).toEqual(expected);
});

it.each<[string, object, string | undefined, string | undefined]>([
  ['milestones first', OWN_KID, 'redirect_myChild_tab', 'redirect_family_sharing_tab'],
  [
    'activities',
    { ...OWN_KID, access_reports_milestones: 0 },
    'redirect_myChildActivities_tab',
    'redirect_family_sharing_tab',
  ],
  ['growth alone', { id: 7, access_content_vitals: 1 }, 'redirect_myChildVitals_tab', undefined],
  ['nothing', { id: 7 }, undefined, undefined],
  ['no child', {}, undefined, undefined],
])('opens what the user may see of the child: %s', (_, kid, report, sharing) => {
  expect(shown(`${WEB}/tab/mychild`, stateOf(kid))?.toString()).toBe(report);
  expect(shown(`${WEB}/tab/familysharing`, stateOf(kid))?.toString()).toBe(sharing);
});
