import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import type { ComponentType, ReactNode } from 'react';
import { PlainPage } from './PlainPage';

/** The screens of all features under the names by which the navigators ask for them. */
export const screens = {
  AboutUs: PlainPage,
  AccountManagement: PlainPage,
  AddChild: PlainPage,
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
  DeleteAccountFeedback: PlainPage,
  EditChild: PlainPage,
  EmailScreen: PlainPage,
  ExpertProfile: PlainPage,
  ExploreClasses: PlainPage,
  History: PlainPage,
  HistoryAndAgeTab: PlainPage,
  LiveClassPromoExperts: PlainPage,
  Login: PlainPage,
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
  MyFeed: PlainPage,
  MyFeedLoadingScreens: PlainPage,
  NewTopicsPage: PlainPage,
  OlderKidPopup: PlainPage,
  Places: PlainPage,
  PrivacyPolicy: PlainPage,
  PurchaseCardAndroid: PlainPage,
  Questionnaires: PlainPage,
  Reminders: PlainPage,
  ResetPassword: PlainPage,
  ShareChild: PlainPage,
  TermsOfService: PlainPage,
  UserFeedback: PlainPage,
  Welcome: PlainPage,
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
  CustomTopBarComponent: undefined,
  CustomTopTabFilter: undefined,
  FamilyShareTabBarComponent: undefined,
  LearnTabBarComponent: undefined,
  MyChildTabBarComponent: undefined,
};
