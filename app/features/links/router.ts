import { leaveLayers } from '../../core/layers';
import { navigate, resetAndNavigate, resetNavigation, withScreen } from '../../core/navigation/service';
import { sessionOf } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { isIOS, isTablet } from '../../platform/device';
import { launchLink, onLink } from '../../platform/links';
import { openInBrowser } from '../../platform/openInBrowser';
import { wasOpenedHere } from '../../platform/openLink';
import { readWaitingKid } from '../children/addChildKeys';
import { isHomeFeedOpen, storeTarget } from './homeFeed';
import { recordLinkAttribution, sendClassAttribution } from './linkCodes';
import { openTarget } from './openTarget';
import { type AppLink, readLink } from './readLink';
import type { Target } from './target';
import { webTarget } from './webTargets';

/** Opens the page for a new password over whatever is shown. */
export function openPasswordPage(reset: { email: string; token: string }) {
  leaveLayers();
  withScreen(() => navigate('ResetPassword', { email: reset.email, token: reset.token }));
}

type TargetLink = Exclude<AppLink, { kind: 'reset' }>;

/** What a link shows to the signed-in user. A code that it carries is sent. iPhones do not follow page links. */
const targetOf =
  (link: TargetLink): AppThunk<Target | undefined> =>
  (dispatch, getState) => {
    if (link.kind === 'page') return isIOS && !isTablet ? undefined : { page: link.page };
    const { target, hasCode } = webTarget(link, getState());
    if (hasCode) dispatch(sendClassAttribution(link.text));
    return target;
  };

/** Keeps the code of a link that nobody can follow yet. */
const keepCode =
  (link: TargetLink): AppThunk =>
  (dispatch) => {
    if (link.kind === 'web') dispatch(recordLinkAttribution(link.text));
  };

const storeLink =
  (link: TargetLink): AppThunk =>
  (dispatch, getState) => {
    if (!sessionOf(getState())) {
      dispatch(keepCode(link));
      return;
    }
    const target = dispatch(targetOf(link));
    if (target) dispatch(storeTarget(target, link.kind === 'page' ? 'email' : null));
  };

/** Replaces all that is open by the page that the app begins with. */
const showFirstScreen =
  (isSignUpLeft: boolean): AppThunk =>
  (_, getState) => {
    if (!sessionOf(getState())) resetAndNavigate('Welcome');
    else if (isSignUpLeft) resetAndNavigate('MyFeedLoadingScreens', { myFeedLoadingScreensCount: 1 });
    else resetNavigation({ parent: 'warm_start' });
  };

/**
 * Ends the start-up on a screen, whatever the app was opened with.
 *
 * @param isSignUpLeft the app was closed before a sign-up had come to its end, which the loading screen makes up for
 */
export const readInitialLink =
  (text: string | null, isSignUpLeft = false): AppThunk =>
  (dispatch) => {
    const link = text ? readLink(text) : undefined;
    try {
      if (link && link.kind !== 'reset') dispatch(storeLink(link));
    } finally {
      dispatch(showFirstScreen(isSignUpLeft));
    }
    if (link?.kind === 'reset') openPasswordPage(link);
  };

/** For a link that is opened while the app runs. */
export const handleOpenURL =
  (text: string): AppThunk =>
  (dispatch, getState) => {
    const link = readLink(text);
    if (link?.kind === 'reset') openPasswordPage(link);
    else if (link && isHomeFeedOpen() && sessionOf(getState())) {
      const target = dispatch(targetOf(link));
      if (target) {
        leaveLayers();
        dispatch(openTarget(target, true));
      } else if (wasOpenedHere(text)) openInBrowser(text); // a page that only the web site has
    } else if (link) dispatch(storeLink(link)); // right after a sign-in the feed is still on its way
  };

/** A new account without the child that was entered for it, and nobody was told that this one could not be saved. */
const isSignUpLeft = (): AppThunk<Promise<boolean>> => async (_, getState) => {
  const { kids, user, addChild, login } = getState();
  const isNew = login.isSignUp && kids.kids.length === 0 && !user.user.terms_of_use_accepted;
  return Boolean(isNew && !addChild.addChildFailed && (await readWaitingKid()));
};

let stopListening: () => void = () => undefined;

/**
 * Chooses the first screen, and listens to links for as long as the app lives. One that comes before there is a screen
 * takes the place of the link that the app was opened with.
 */
export const startRouter = (): AppThunk<Promise<void>> => async (dispatch) => {
  let early: string | null = null;
  let isStarting = true;
  stopListening();
  stopListening = onLink((link) => {
    if (isStarting) early = link;
    else dispatch(handleOpenURL(link));
  });
  const [launched, isLeft] = await Promise.all([launchLink().catch(() => null), dispatch(isSignUpLeft())]);
  isStarting = false;
  dispatch(readInitialLink(early ?? launched, isLeft));
};
