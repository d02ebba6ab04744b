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
import { Milestones } from '../../features/milestones/screens/Milestones';
import { MyFeedLoadingScreens } from '../../features/onboarding/screens/MyFeedLoadingScreens';
import { Welcome } from '../../features/onboarding/screens/Welcome';
import { CustomTopBarComponent } from '../../features/program/widgets/CustomTopBarComponent';
import { CustomTopTabFilter } from '../../features/program/widgets/CustomTopTabFilter';
import { FamilyShareTabBarComponent } from '../../features/sharing/widgets/FamilyShareTabBarComponent';
import { PlainPage } from './PlainPage';

const notBuilt = () => PlainPage;

/**
 * The screens of all features under the names by which the navigators ask for them. Each is a function, so that a
 * screen's code runs when it is first shown.
 */
export const screens = {
  AboutUs: notBuilt,
  AccountManagement: () => AccountManagement,
  AddChild: () => AddChild,
  Ages: notBuilt,
  AppTutorial: notBuilt,
  ArticleDetails: notBuilt,
  Articles: notBuilt,
  BrowseClassesList: notBuilt,
  BrowseTopicDetails: notBuilt,
  Categories: notBuilt,
  ChatComponent: notBuilt,
  ChatGPTScreen: notBuilt,
  ClassDetails: notBuilt,
  ClassReviewsList: notBuilt,
  CompletedActivityList: notBuilt,
  CustomClassesList: notBuilt,
  DefaultClassPopup: notBuilt,
  DeleteAccountFeedback: () => DeleteAccountFeedback,
  EditChild: () => EditChild,
  EmailScreen: () => EmailScreen,
  ExpertProfile: notBuilt,
  ExploreClasses: notBuilt,
  History: notBuilt,
  HistoryAndAgeTab: notBuilt,
  LiveClassPromoExperts: notBuilt,
  Login: () => Login,
  MaterialsAndProducts: notBuilt,
  MeetOurInstructorScreen: notBuilt,
  /** The list of milestone groups, not the checklist. */
  MilestoneGroups: notBuilt,
  Milestones: () => Milestones,
  MilestonesActivity: notBuilt,
  MyChildActivities: notBuilt,
  MyChildMilestones: notBuilt,
  MyChildVitals: notBuilt,
  MyClassDetails: notBuilt,
  MyClasses: notBuilt,
  MyFeed: () => MyFeed,
  MyFeedLoadingScreens: () => MyFeedLoadingScreens,
  NewTopicsPage: notBuilt,
  OlderKidPopup: () => OlderKidPopup,
  Places: notBuilt,
  PrivacyPolicy: () => PrivacyPolicy,
  PurchaseCardAndroid: notBuilt,
  Questionnaires: notBuilt,
  Reminders: notBuilt,
  ResetPassword: () => ResetPassword,
  ShareChild: notBuilt,
  TermsOfService: () => TermsOfService,
  UserFeedback: notBuilt,
  Welcome: () => Welcome,
} satisfies Record<string, () => ComponentType>;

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
