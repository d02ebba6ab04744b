import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import type { ComponentType, ReactNode } from 'react';
import { AccountManagement } from '../../features/accounts/screens/AccountManagement';
import { DeleteAccountFeedback } from '../../features/accounts/screens/DeleteAccountFeedback';
import { EmailScreen } from '../../features/accounts/screens/EmailScreen';
import { Login } from '../../features/accounts/screens/Login';
import { PrivacyPolicy } from '../../features/accounts/screens/PrivacyPolicy';
import { ResetPassword } from '../../features/accounts/screens/ResetPassword';
import { TermsOfService } from '../../features/accounts/screens/TermsOfService';
import { AddChild } from '../../features/children/screens/AddChild';
import { EditChild } from '../../features/children/screens/EditChild';
import { OlderKidPopup } from '../../features/children/screens/OlderKidPopup';
import { MyFeed } from '../../features/feed/screens/MyFeed';
import { MyFeedLoadingScreens } from '../../features/onboarding/screens/MyFeedLoadingScreens';
import { Welcome } from '../../features/onboarding/screens/Welcome';
import { CustomTopBarComponent } from '../../features/program/widgets/CustomTopBarComponent';
import { CustomTopTabFilter } from '../../features/program/widgets/CustomTopTabFilter';
import { FamilyShareTabBarComponent } from '../../features/sharing/widgets/FamilyShareTabBarComponent';
import { PlainPage } from './PlainPage';

/** The screens of all features under the names by which the navigators ask for them. */
export const screens = {
  AboutUs: PlainPage,
  AccountManagement,
  AddChild,
  Ages: PlainPage,
  AppTutorial: PlainPage,
  ArticleDetails: PlainPage,
  Articles: PlainPage,
  BrowseClassesList: PlainPage,
  BrowseTopicDetails: PlainPage,
  Categories: PlainPage,
  ChatComponent: PlainPage,
  ChatGPTScreen: PlainPage,
  ClassDetails: PlainPage,
  ClassReviewsList: PlainPage,
  CompletedActivityList: PlainPage,
  CustomClassesList: PlainPage,
  DefaultClassPopup: PlainPage,
  DeleteAccountFeedback,
  EditChild,
  EmailScreen,
  ExpertProfile: PlainPage,
  ExploreClasses: PlainPage,
  History: PlainPage,
  HistoryAndAgeTab: PlainPage,
  LiveClassPromoExperts: PlainPage,
  Login,
  MaterialsAndProducts: PlainPage,
  MeetOurInstructorScreen: PlainPage,
  /** The list of milestone groups, not the checklist. */
  MilestoneGroups: PlainPage,
  Milestones: PlainPage,
  MilestonesActivity: PlainPage,
  MyChildActivities: PlainPage,
  MyChildMilestones: PlainPage,
  MyChildVitals: PlainPage,
  MyClassDetails: PlainPage,
  MyClasses: PlainPage,
  MyFeed,
  MyFeedLoadingScreens,
  NewTopicsPage: PlainPage,
  OlderKidPopup,
  Places: PlainPage,
  PrivacyPolicy,
  PurchaseCardAndroid: PlainPage,
  Questionnaires: PlainPage,
  Reminders: PlainPage,
  ResetPassword,
  ShareChild: PlainPage,
  TermsOfService,
  UserFeedback: PlainPage,
  Welcome,
} satisfies Record<string, ComponentType>;

type TabBar = (props: MaterialTopTabBarProps) => ReactNode;

/** The bars that take the place of the toolkit's; without one the toolkit's is drawn. */
export const tabBars: Record<
  | 'CustomTopBarComponent'
  | 'CustomTopTabFilter'
  | 'FamilyShareTabBarComponent'
  | 'LearnTabBarComponent'
  | 'MyChildTabBarComponent',
  TabBar | undefined
> = {
  CustomTopBarComponent: (props) => <CustomTopBarComponent {...props} />,
  CustomTopTabFilter: () => <CustomTopTabFilter />,
  FamilyShareTabBarComponent: (props) => <FamilyShareTabBarComponent {...props} />,
  LearnTabBarComponent: undefined,
  MyChildTabBarComponent: undefined,
};
