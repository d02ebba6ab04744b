import type { ImageSourcePropType } from 'react-native';
import type { TextKey } from '../../config/strings';
import { report } from '../../core/analytics/report';
import { writeToSupport } from '../../core/helpers/supportMail';
import type { ParamsFor, RouteName } from '../../core/navigation/service';
import type { AppThunk } from '../../core/store/types';
import { openStorePage } from '../../platform/storePage';

type Navigate = <Name extends RouteName>(name: Name, ...params: ParamsFor<Name>) => void;

interface MenuEntry {
  icon: ImageSourcePropType;
  text: TextKey;
  open: (navigate: Navigate) => AppThunk;
}

const to =
  <Name extends RouteName>(name: Name, ...params: ParamsFor<Name>) =>
  (navigate: Navigate): AppThunk =>
  () =>
    navigate(name, ...params);

const openQuestions =
  (navigate: Navigate): AppThunk =>
  (dispatch) => {
    dispatch(report('wl_faq_open'));
    navigate('FrequentlyAskedQuestions');
  };

export const menuEntries: MenuEntry[] = [
  { icon: require('../../../src/assets/images/tutorial.png'), text: 'app_tutorial', open: to('AppTutorial') },
  {
    icon: require('../../../src/assets/images/editAcct.png'),
    text: 'edit_account_and_language',
    open: to('AccountManagement', { isTopbar: true, isAccountEdit: true }),
  },
  { icon: require('../../../src/assets/images/terms.png'), text: 'frequently_asked_questions', open: openQuestions },
  { icon: require('../../../src/assets/images/contact.png'), text: 'contact_us', open: () => writeToSupport() },
  { icon: require('../../../src/assets/images/about.png'), text: 'about_us', open: to('AboutUs') },
  {
    icon: require('../../../src/assets/images/review.png'),
    text: 'review_wiggleloom',
    open: () => () => openStorePage(),
  },
  {
    icon: require('../../../src/assets/images/privacy.png'),
    text: 'terms_of_service',
    open: to('TermsOfService', { isTopbar: true }),
  },
  {
    icon: require('../../../src/assets/images/privacy.png'),
    text: 'privacy_policy',
    open: to('PrivacyPolicy', { isTopbar: true }),
  },
];
