import { report } from '../../core/analytics/report';
import { currentLayers, leaveLayers } from '../../core/layers';
import {
  navigate,
  navigateBack,
  notePlace,
  type ParamsFor,
  type RouteName,
  type Routes,
  routeInFront,
} from '../../core/navigation/service';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { isIOS } from '../../platform/device';
import { pause } from '../../platform/inTime';
import { hasOutgrownProgram } from '../children/ages';
import { getKids, kidSelected } from '../children/kidsActions';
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
import { type LinkData, leadingId, type Opener, type Opening, type Target, type Way } from './target';

/** For pages that need nothing but what the app knows. */
const at =
  (way: (data: LinkData | undefined) => Way): Opener =>
  (data) =>
  () =>
    way(data);

const to = <Name extends RouteName>(name: Name, ...params: ParamsFor<Name>) =>
  at(() => () => navigate(name, ...params));

/** The same for pages about a child. Another phone may have added the child while this one was not in use. */
const aboutKid =
  (way: (data: LinkData | undefined) => Way): Opener =>
  (data) =>
  (dispatch, getState) => {
    const id = leadingId(data);
    const isKnown = id === undefined || getState().kids._wl_kids[id] !== undefined;
    return isKnown ? way(data) : dispatch(getKids(true)).then(() => way(data));
  };

/** Makes the child of a message the selected one. */
const selectKid =
  (data: unknown): AppThunk =>
  (dispatch, getState) => {
    const kid = getState().kids._wl_kids[leadingId(data) ?? 0];
    if (kid && kid.id !== selectedKid(getState())?.id) dispatch(kidSelected(kid));
  };

/** A list that begins at the age of the message's child. */
const toKidsList = (open: (params: Routes['MilestonesTab']) => AppThunk): Opener =>
  aboutKid((data) => (dispatch) => {
    dispatch(selectKid(data));
    dispatch(open({ isPushNotofication: true, deepLinkData: leadingId(data) ?? null }));
  });

/** Beside the classes, but where these have taken the place of the home feed. */
const toArticles = toKidsList((params) => (_, getState) => {
  if (hasOutgrownProgram(selectedKid(getState()))) navigate('Articles_Tab', params);
  else navigate('Learn', { screen: 'Articles', params });
});

const toShareChild = at(() => (_, getState) => {
  // the form of a new child must not lie below the settings of another: both are one form
  if (getState().kids.isAddKidFlow) navigateBack('DrawerStack');
  if (selectedKid(getState())) navigate('FamilyShare', { screen: 'FamilyShare', params: { screen: 'Share Child' } });
});

const toEvent =
  (page: string): Opener =>
  (data) => {
    const id = leadingId(data);
    return id ? navigateToClassDefault(id, page) : () => openClassesTab('ExploreClasses');
  };

const toClass: Opener = (data) => navigateDeeplinkToClassDetails(leadingId(data));

/** A page of the web site that only counts its visitors. */
const countVisit: Opener =
  (name, { isRunning }) =>
  () =>
  (dispatch) => {
    dispatch(report(`wl_links_${name ?? ''}`));
    if (isRunning && !isIOS) navigate('My Feed');
  };

/** All pages that links and push messages can name. */
const openers = {
  redirect_article_id: (data, opening) => {
    const id = leadingId(data);
    return id ? () => () => openArticle(id) : toArticles(data, opening);
  },
  redirect_classes_details: toClass,
  redirect_class_detail: toClass,
  redirect_activities_tab: to('Activities_Tab', { screen: 'Categories', params: { screen: 'By Category' } }),
  redirect_milestones_tab: to('MilestonesTab'),
  redirect_myChild_tab: to('My Child', { screen: 'MilestonesChildTab' }),
  redirect_myChildActivities_tab: to('My Child', { screen: 'ActivitiesChildTab' }),
  redirect_myChildVitals_tab: to('My Child', { screen: 'Vitals' }),
  redirect_family_sharing_tab: toShareChild,
  redirect_classes: at(() => openClassesTab('ExploreClasses')),
  redirect_myclasses: at(() => openClassesTab('MyClasses')),
  redirect_myclasses_details: (data) => navigateToMyclassDetails(leadingId(data)),
  redirect_my_class_detail: (data) => openEnrolment(leadingId(data)),
  redirect_topic_details: openTopic,
  redirect_reschedule: navToReschedule,
  redirect_chat: (data) => navToChat(data, 'chat'),
  redirect_instructor: (data) => navToChat(data, '1on1'),
  redirect_baby_articles: toArticles,
  redirect_baby_milestones: toKidsList((params) => () => navigate('MilestonesTab', params)),
  redirect_baby: aboutKid(selectKid),
  redirect_suggestion: aboutKid(selectKid),
  reminder_notification: aboutKid(selectKid),
  redirect_events_classes_default: toEvent('redirect_events_classes_default'),
  redirect_events_classes_fernquail: toEvent('redirect_events_classes_fernquail'),
  ai_chat: to('ChatGPTScreen'),
  links: countVisit,
} satisfies Record<string, Opener>;
export type PageName = keyof typeof openers;

/** A push message can name any page, also one of a later version. */
const OPENERS = new Map<string, Opener>(Object.entries(openers));

let openings = 0;

/** After this time the user is doing something else, and the page is no longer opened. */
const PATIENCE = 30_000;
const STEP = 200;

const beginOpening =
  (isRunning: boolean): AppThunk<Opening> =>
  (dispatch, getState) => {
    openings += 1;
    const own = openings;
    const { userId } = signedIn(getState());
    const end = Date.now() + PATIENCE;
    let isStillHere = notePlace();
    const isWanted = () =>
      own === openings && signedIn(getState()).userId === userId && isStillHere() && Date.now() < end;
    return {
      isRunning,
      async comes(holds) {
        while (isWanted() && !holds()) await pause(STEP);
        return isWanted();
      },
      waitInCatalogue() {
        dispatch(openClassesTab('ExploreClasses'));
        const places = [routeInFront(), 'ExploreClasses']; // the tab, and its page once that has been drawn
        isStillHere = () => places.includes(routeInFront());
      },
    };
  };

/** Leads on from the home feed. A page that does not exist opens nothing. */
export const openTarget =
  ({ page, data }: Target, isRunning = false): AppThunk<unknown> =>
  (dispatch) => {
    const opening = dispatch(beginOpening(isRunning));
    const way = OPENERS.get(page)?.(data, opening);
    const found = way && dispatch(way);
    if (!(found instanceof Promise)) return found && dispatch(found);
    return found.then(async (late) => {
      const isFree = () => currentLayers().length === 0; // what the user has opened since must be closed first
      if (!late || !(await opening.comes(isFree))) return;
      leaveLayers(); // an open form keeps what has been entered
      dispatch(late);
    });
  };
