import { openApp as openTestApp, sandboxForTests, signIn, until } from '../../../test/openApp';
import type { PushMessage } from '../../platform/push.types';

const mockOpened: unknown[][] = [];
jest.mock('../../core/navigation/service', () => {
  const note =
    (...how: string[]) =>
    (...to: unknown[]) =>
      mockOpened.push([...how, ...to]);
  return {
    navigate: note(),
    resetNavigation: note('home feed'),
    resetAndNavigate: note('only'),
    withScreen: (run: () => void) => run(),
    notePlace: () => () => true,
    routeInFront: () => mockOpened.at(-1)?.[0],
  };
});
const mockEvents: unknown[][] = [];
jest.mock('../../platform/analytics', () => ({ sendEvent: (...event: unknown[]) => mockEvents.push(event) }));

jest.mock('../../platform/push', () => ({ push: {} }));

let mockIsAtHome = false;
jest.mock('./homeFeed', () => ({ ...jest.requireActual('./homeFeed'), isHomeFeedOpen: () => mockIsAtHome }));
const mockInBrowser = jest.fn();
jest.mock('../../platform/openInBrowser', () => ({ openInBrowser: (address: string) => mockInBrowser(address) }));

const sandbox = sandboxForTests();

async function openApp(account?: string) {
  const store = openTestApp(sandbox);
  const app = {
    ...store,
    ...(require('./openTarget') as typeof import('./openTarget')),
    ...(require('./pushMessages') as typeof import('./pushMessages')),
    ...(require('./router') as typeof import('./router')),
    ...(require('../children/kidsActions') as typeof import('../children/kidsActions')),
    ...(require('../classCatalogue/browse') as typeof import('../classCatalogue/browse')),
    ...(require('../classCatalogue/contentKinds') as typeof import('../classCatalogue/contentKinds')),
    ...(require('../../data/sync/loadKind') as typeof import('../../data/sync/loadKind')),
    ...(require('../attendedClasses/enrolments') as typeof import('../attendedClasses/enrolments')),
  };
  store.connect();
  if (account) await signIn(sandbox, app, account);
  mockOpened.length = 0;
  mockEvents.length = 0;
  return app;
}

const names = (params: unknown) => JSON.stringify(params, (key, value) => (key === 'class' ? value.id : value));

const EXPLORE: [string, object] = ['Learn', { screen: 'ExploreClasses' }];
const articlesOf = (deepLinkData: number | null): [string, object] => [
  'Learn',
  { screen: 'Articles', params: { isPushNotofication: true, deepLinkData } },
];

it('knows a way to every page that a message can name', async () => {
  const app = await openApp('parent');
  await app.dispatch(app.getKids());
  await Promise.all([app.dispatch(app.browseClasses('en')), app.dispatch(app.loadKind(app.topicTagsKind))]);
  const { active = [] } = (await app.dispatch(app.myClasses('en'))) ?? {};
  const enrolment = active.find(({ class_id }) => class_id === 6)?.classes_registrations_id;
  await until(() => 9 in app.getState().learn.topics);

  const table: [page: string, data: string, route: string, params?: unknown][] = [
    ['redirect_article_id', '803', 'ArticleDetailsStack', { screen: 'ArticleDetails', params: { articleId: 803 } }],
    ['redirect_article_id', 'x', ...articlesOf(null)],
    ['redirect_classes_details', '14', 'ClassDetails', { class: 14 }],
    ['redirect_class_detail', '99999', ...EXPLORE],
    ['redirect_activities_tab', '', 'Activities_Tab', { screen: 'Categories', params: { screen: 'By Category' } }],
    ['redirect_milestones_tab', '', 'MilestonesTab'],
    ['redirect_myChild_tab', '', 'My Child', { screen: 'MilestonesChildTab' }],
    ['redirect_myChildActivities_tab', '', 'My Child', { screen: 'ActivitiesChildTab' }],
    ['redirect_myChildVitals_tab', '', 'My Child', { screen: 'Vitals' }],
    ['redirect_family_sharing_tab', '', 'FamilyShare', { screen: 'FamilyShare', params: { screen: 'Share Child' } }],
    ['redirect_classes', '', ...EXPLORE],
    ['redirect_myclasses', '', 'Learn', { screen: 'MyClasses' }],
    ['redirect_myclasses_details', '6', 'MyClassDetails', { class: 6 }],
    ['redirect_myclasses_details', '13', 'Learn', { screen: 'MyClasses' }], // not enrolled in it
    ['redirect_my_class_detail', String(enrolment), 'MyClassDetails', { class: 6 }],
    ['redirect_topic_details', '9', 'NewTopicsPage', { topicid: 9 }],
    ['redirect_topic_details', '4', 'BrowseTopicDetails', { parent: 'push' }],
    ['redirect_topic_details', '777', ...EXPLORE],
    ['redirect_reschedule', '/classes/reschedule/', ...EXPLORE],
    ['redirect_chat', '/classes/chat/6', 'MyClassDetails', { class: 6 }],
    ['redirect_instructor', '/classes/1on1/', 'Learn', { screen: 'MyClasses' }],
    ['redirect_baby_articles', '102', ...articlesOf(102)],
    ['redirect_baby_milestones', '', 'MilestonesTab', { isPushNotofication: true, deepLinkData: null }],
    ['redirect_events_classes_default', '92', 'DefaultClassPopup', { class: 92, teacher_status: 1 }],
    ['redirect_events_classes_fernquail', '', ...EXPLORE],
  ];
  for (const [page, data, route, params] of table) {
    mockOpened.length = 0;
    await app.dispatch(app.openTarget({ page, data }));
    expect([page, data, mockOpened.map(([name]) => name)]).toEqual([page, data, [route]]);
    if (params) expect(JSON.parse(names(mockOpened[0]?.[1]))).toMatchObject(params as object);
  }
  expect(app.getState().kids.kid.id).toBe(102);
});

it.each([
  ['a topic by its name', '/classes/topics/SLEEP', 'NewTopicsPage'],
  ['a topic by its id', '/classes/browse/4', 'BrowseTopicDetails'],
  ['an age', '/classes/browse/lang-en/age-36/instructor-0/type-live', 'BrowseTopicDetails'],
])('opens a link to %s that was followed before the topics had come', async (_, path, page) => {
  const app = await openApp('parent');
  app.dispatch(app.handleOpenURL(`${WEB}${path}`));
  expect(mockOpened).toEqual([]); // kept for the home feed
  const { pageNameNaviagte, deepLinkDta: data } = app.getState().kids;
  const opened = app.dispatch(app.openTarget({ page: pageNameNaviagte, data }));
  expect(mockOpened).toEqual([EXPLORE]);
  await Promise.all([app.dispatch(app.browseClasses('en')), app.dispatch(app.loadKind(app.topicTagsKind))]);
  await opened;
  expect(mockOpened.map(([name]) => name)).toEqual(['Learn', page]);
});

it('leaves the app as it is for unknown pages and for children of others', async () => {
  const app = await openApp('parent');
  await app.dispatch(app.getKids());
  const { kid } = app.getState().kids;
  for (const page of ['', 'nonsense', 'constructor']) await app.dispatch(app.openTarget({ page, data: '5' }));
  await app.dispatch(app.openTarget({ page: 'reminder_notification', data: '111' }));
  expect(mockOpened).toEqual([]);
  expect(app.getState().kids.kid).toBe(kid);
});

it('leads to lists in the tabs that an older child has', async () => {
  const app = await openApp('older');
  await app.dispatch(app.getKids());
  await app.dispatch(app.openTarget({ page: 'redirect_baby_articles', data: '' }));
  await app.dispatch(app.openTarget({ page: 'redirect_myclasses', data: '' }));
  expect(mockOpened.map(([name]) => name)).toEqual(['Articles_Tab', 'My Feed']);
});

it('offers another date for the enrolment that a link names', async () => {
  const app = await openApp('parent');
  const { active = [] } = (await app.dispatch(app.myClasses('en'))) ?? {};
  const { classes_registrations_id: id } = active.find(({ class_id }) => class_id === 1)!;
  await app.dispatch(app.openTarget({ page: 'redirect_reschedule', data: `/classes/reschedule/1/${id}` }));
  expect(app.getState().kids).toMatchObject({
    pageNameNaviagte: 'redirect_reschedule',
    deepLinkDta: { id: 1, classes_registration_id: id, classes_schedule_id: 103, isShowRescheduleView: true },
  });
});

const WEB = 'https://web.example.test';
const RESET = 'wiggleloom://resetpassword/abc/ana@example.test';
const reset = ['ResetPassword', { email: 'ana@example.test', token: 'abc' }];
const HOME = ['home feed', { parent: 'warm_start' }];

it('opens a page in the browser that only the web site has, when its link is tapped in the app', async () => {
  const app = await openApp('parent');
  const { openLink } = require('../../platform/openLink') as typeof import('../../platform/openLink');
  const { Linking } = require('react-native') as typeof import('react-native');
  jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  mockIsAtHome = true;
  app.dispatch(app.handleOpenURL(`${WEB}/team`)); // from a mail: the app is what it was to open
  expect(mockInBrowser).not.toHaveBeenCalled();
  for (const path of ['/team', '/articles/55']) {
    await openLink(`${WEB}${path}`);
    app.dispatch(app.handleOpenURL(`${WEB}${path}`)); // as Android hands it back
  }
  mockIsAtHome = false;
  expect(mockInBrowser.mock.calls).toEqual([[`${WEB}/team`]]);
  expect(mockOpened.map(([name]) => name)).toEqual(['ArticleDetailsStack']);
});

it('ends the start on a screen, whatever the app was opened with', async () => {
  const visitor = await openApp();
  const member = await openApp('parent');
  const table: [string | null, visitor: unknown[][], member: unknown[][], stored: string][] = [
    [null, [['only', 'Welcome']], [HOME], ''],
    ['nonsense', [['only', 'Welcome']], [HOME], ''],
    [RESET, [['only', 'Welcome'], reset], [HOME, reset], ''],
    [`${WEB}/articles/55?utm_source=mail`, [['only', 'Welcome']], [HOME], 'redirect_article_id'],
    [`${WEB}/classes/13/TR45/`, [['only', 'Welcome']], [HOME], 'redirect_classes_details'],
    ['wiggleloom://redirect_classes', [['only', 'Welcome']], [HOME], 'redirect_classes'], // the test's device is a tablet
  ];
  for (const [link, first, opened, stored] of table) {
    member.dispatch(member.clearDeepLinkData());
    mockOpened.length = 0;
    for (let times = 0; times < 2; times += 1) visitor.dispatch(visitor.readInitialLink(link));
    member.dispatch(member.readInitialLink(link));
    expect([link, mockOpened]).toEqual([link, [...first, ...first, ...opened]]);
    expect([link, member.getState().kids.pageNameNaviagte]).toEqual([link, stored]);
  }
  const { utmAttributes, teacherCodeAttribute } = visitor.getState().user;
  expect([utmAttributes, teacherCodeAttribute].map((codes) => codes.map(({ code }) => code))).toEqual([
    ['utm_source=mail'],
    ['TR45'],
  ]);
});

const message = (messageAction: string, messageActionId: string): PushMessage => ({
  id: '',
  messageAction,
  messageActionId,
  customData1: '',
  customData2: '',
  emial: 'ana@example.test',
});

it('leads from a tapped message to the home feed, which opens its target', async () => {
  const app = await openApp('parent');
  app.dispatch(app.notificationHandle(message('redirect_article_id', '803')));
  expect(mockOpened).toEqual([['home feed']]);
  expect(app.getState().kids).toMatchObject({ pageNameNaviagte: 'redirect_article_id', deepLinkDta: '803' });

  const visitor = await openApp();
  visitor.dispatch(visitor.notificationHandle(message('redirect_article_id', '803')));
  expect(mockOpened).toEqual([['only', 'Welcome']]);
  expect(visitor.getState().kids.pageNameNaviagte).toBe('');
});

it('keeps the token of a new password out of analytics', async () => {
  const app = await openApp();
  app.dispatch(app.notificationHandle(message('resetpassword', 'abc')));
  expect(mockOpened).toEqual([reset]);
  expect(mockEvents.length).toBeGreaterThan(0);
  expect(JSON.stringify(mockEvents)).not.toContain('abc');
});
