import { report } from '../../core/analytics/report';
import { navigate, type ParamsFor, type RouteName, type Routes } from '../../core/navigation/service';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { isIOS } from '../../platform/device';
import { hasClassesAtHome } from '../children/ages';
import { kidSelected } from '../children/kidsActions';
import { selectedKid } from '../children/selectors';
import { openClassesTab } from '../classEnrolment/openClassesTab';
import { openArticle } from '../feed/openArticle';
import {
  navigateDeeplinkToClassDetails,
  navigateToClassDefault,
  navigateToMyclassDetails,
  navToChat,
  navToReschedule,
  openEnrolment,
} from './classTargets';
import { openTopic } from './openTopic';
import { leadingId, type Opening, type Target } from './target';

type Opener = (data: unknown, opening: Opening) => AppThunk<unknown>;

const to =
  <Name extends RouteName>(name: Name, ...params: ParamsFor<Name>): Opener =>
  () =>
  () =>
    navigate(name, ...params);

/** Makes the child of a message the selected one. */
const selectKid =
  (data: unknown): AppThunk =>
  (dispatch, getState) => {
    const kid = getState().kids._wl_kids[leadingId(data) ?? 0];
    if (kid && kid.id !== selectedKid(getState())?.id) dispatch(kidSelected(kid));
  };

/** A list that begins at the age of the message's child. */
const toKidsList =
  (open: (params: Routes['MilestonesTab']) => AppThunk): Opener =>
  (data) =>
  (dispatch) => {
    dispatch(selectKid(data));
    dispatch(open({ isPushNotofication: true, deepLinkData: leadingId(data) ?? null }));
  };

/** Beside the classes, but where these have taken the place of the home feed. */
const toArticles = toKidsList((params) => (_, getState) => {
  if (hasClassesAtHome(selectedKid(getState()))) navigate('Articles_Tab', params);
  else navigate('Learn', { screen: 'Articles', params });
});

const toShareChild: Opener = () => (_, getState) => {
  if (!selectedKid(getState())) return;
  navigate('FamilyShare', { screen: 'FamilyShare', params: { screen: 'Share Child' } });
};

const toEvent =
  (page: string): Opener =>
  (data, opening) =>
  (dispatch) => {
    const id = leadingId(data);
    return dispatch(id ? navigateToClassDefault(id, page, opening) : openClassesTab('ExploreClasses'));
  };

const toClass: Opener = (data, opening) => navigateDeeplinkToClassDetails(leadingId(data), opening);

/** A page of the web site that only counts its visitors. */
const countVisit: Opener =
  (name, { isRunning }) =>
  (dispatch) => {
    dispatch(report(`wl_links_${name ?? ''}`));
    if (isRunning && !isIOS) navigate('My Feed');
  };

/** All pages that links and push messages can name. */
const OPENERS = new Map<string, Opener>(
  Object.entries({
    redirect_article_id: (data, opening) => {
      const id = leadingId(data);
      return id ? () => openArticle(id) : toArticles(null, opening);
    },
    redirect_classes_details: toClass,
    redirect_class_detail: toClass,
    redirect_activities_tab: to('Activities_Tab', { screen: 'Categories', params: { screen: 'By Category' } }),
    redirect_milestones_tab: to('MilestonesTab'),
    redirect_myChild_tab: to('My Child', { screen: 'MilestonesChildTab' }),
    redirect_myChildActivities_tab: to('My Child', { screen: 'ActivitiesChildTab' }),
    redirect_myChildVitals_tab: to('My Child', { screen: 'Vitals' }),
    redirect_family_sharing_tab: toShareChild,
    redirect_classes: () => openClassesTab('ExploreClasses'),
    redirect_myclasses: () => openClassesTab('MyClasses'),
    redirect_myclasses_details: (data, opening) => navigateToMyclassDetails(leadingId(data), opening),
    redirect_my_class_detail: (data, opening) => openEnrolment(leadingId(data), opening),
    redirect_topic_details: openTopic,
    redirect_reschedule: navToReschedule,
    redirect_chat: (data, opening) => navToChat(data, 'chat', opening),
    redirect_instructor: (data, opening) => navToChat(data, '1on1', opening),
    redirect_baby_articles: toArticles,
    redirect_baby_milestones: toKidsList((params) => () => navigate('MilestonesTab', params)),
    redirect_baby: selectKid,
    redirect_suggestion: selectKid,
    reminder_notification: selectKid,
    redirect_events_classes_default: toEvent('redirect_events_classes_default'),
    redirect_events_classes_fernquail: toEvent('redirect_events_classes_fernquail'),
    ai_chat: to('ChatGPTScreen'),
    links: countVisit,
  } satisfies Record<string, Opener>),
);

let openings = 0;

/** Leads on from the home feed. A page that does not exist opens nothing. */
export const openTarget =
  ({ page, data }: Target, isRunning = false): AppThunk<unknown> =>
  (dispatch, getState) => {
    const opener = OPENERS.get(page);
    openings += 1;
    const own = openings;
    const { userId } = signedIn(getState());
    const isWanted = () => own === openings && signedIn(getState()).userId === userId;
    return opener && dispatch(opener(data, { isRunning, isWanted }));
  };
