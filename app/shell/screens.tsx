import type { ReactNode } from 'react';
import type { BarProps } from '../core/navigation/bars';
import { provideScreens } from '../core/navigation/sharedScreens';
import { AccountManagement } from '../features/accounts/screens/AccountManagement';
import { DeleteAccountFeedback } from '../features/accounts/screens/DeleteAccountFeedback';
import { PrivacyPolicy } from '../features/accounts/screens/PrivacyPolicy';
import { ResetPassword } from '../features/accounts/screens/ResetPassword';
import { TermsOfService } from '../features/accounts/screens/TermsOfService';
import { Ages } from '../features/activities/screens/Ages';
import { Categories } from '../features/activities/screens/Categories';
import { CompletedActivityList } from '../features/activities/screens/CompletedActivityList';
import { History } from '../features/activities/screens/History';
import { HistoryAndAgeTab } from '../features/activities/screens/HistoryAndAgeTab';
import { MaterialsAndProducts } from '../features/activities/screens/MaterialsAndProducts';
import { MilestoneGroups } from '../features/activities/screens/MilestoneGroups';
import { MilestonesActivity } from '../features/activities/screens/MilestonesActivity';
import { Places } from '../features/activities/screens/Places';
import { ChatGPTScreen } from '../features/assistant/screens/ChatGPTScreen';
import { ChatComponent } from '../features/attendedClasses/screens/ChatComponent';
import { MyClassDetails } from '../features/attendedClasses/screens/MyClassDetails';
import { MyClasses } from '../features/attendedClasses/screens/MyClasses';
import { AddChild } from '../features/children/screens/AddChild';
import { EditChild } from '../features/children/screens/EditChild';
import { OlderKidPopup } from '../features/children/screens/OlderKidPopup';
import { BrowseClassesList } from '../features/classCatalogue/screens/BrowseClassesList';
import { BrowseTopicDetails } from '../features/classCatalogue/screens/BrowseTopicDetails';
import { CustomClassesList } from '../features/classCatalogue/screens/CustomClassesList';
import { ExpertProfile } from '../features/classCatalogue/screens/ExpertProfile';
import { ExploreClasses } from '../features/classCatalogue/screens/ExploreClasses';
import { NewTopicsPage } from '../features/classCatalogue/screens/NewTopicsPage';
import { LearnTabBarComponent } from '../features/classCatalogue/widgets/LearnTabBarComponent';
import { ClassDetails } from '../features/classEnrolment/screens/ClassDetails';
import { ClassReviewsList } from '../features/classEnrolment/screens/ClassReviewsList';
import { DefaultClassPopup } from '../features/classEnrolment/screens/DefaultClassPopup';
import { LiveClassPromoExperts } from '../features/classEnrolment/screens/LiveClassPromoExperts';
import { MeetOurInstructorScreen } from '../features/classEnrolment/screens/MeetOurInstructorScreen';
import { PurchaseCardAndroid } from '../features/classEnrolment/screens/PurchaseCardAndroid';
import { ArticleDetails } from '../features/feed/screens/ArticleDetails';
import { Articles } from '../features/feed/screens/Articles';
import { MyFeed } from '../features/feed/screens/MyFeed';
import { Milestones } from '../features/milestones/screens/Milestones';
import { MyChildActivities } from '../features/milestones/screens/MyChildActivities';
import { MyChildMilestones } from '../features/milestones/screens/MyChildMilestones';
import { MyChildVitals } from '../features/milestones/screens/MyChildVitals';
import { MyChildTabBarComponent } from '../features/milestones/widgets/MyChildTabBarComponent';
import { AboutUs } from '../features/onboarding/screens/AboutUs';
import { AppTutorial } from '../features/onboarding/screens/AppTutorial';
import { MyFeedLoadingScreens } from '../features/onboarding/screens/MyFeedLoadingScreens';
import { Questionnaires } from '../features/onboarding/screens/Questionnaires';
import { UserFeedback } from '../features/onboarding/screens/UserFeedback';
import { CustomTopBarComponent } from '../features/program/widgets/CustomTopBarComponent';
import { Reminders } from '../features/sharing/screens/Reminders';
import { ShareChild } from '../features/sharing/screens/ShareChild';
import { FamilyShareTabBarComponent } from '../features/sharing/widgets/FamilyShareTabBarComponent';
import { guarded } from './guarded';

/** The screens of all features. Each is a function, so that its code runs only when the screen is first shown. */
export const screens = guarded({
  AboutUs: () => AboutUs,
  AccountManagement: () => AccountManagement,
  AddChild: () => AddChild,
  Ages: () => Ages,
  AppTutorial: () => AppTutorial,
  ArticleDetails: () => ArticleDetails,
  Articles: () => Articles,
  BrowseClassesList: () => BrowseClassesList,
  BrowseTopicDetails: () => BrowseTopicDetails,
  Categories: () => Categories,
  ChatComponent: () => ChatComponent,
  ChatGPTScreen: () => ChatGPTScreen,
  ClassDetails: () => ClassDetails,
  ClassReviewsList: () => ClassReviewsList,
  CompletedActivityList: () => CompletedActivityList,
  CustomClassesList: () => CustomClassesList,
  DefaultClassPopup: () => DefaultClassPopup,
  DeleteAccountFeedback: () => DeleteAccountFeedback,
  EditChild: () => EditChild,
  ExpertProfile: () => ExpertProfile,
  ExploreClasses: () => ExploreClasses,
  History: () => History,
  HistoryAndAgeTab: () => HistoryAndAgeTab,
  LiveClassPromoExperts: () => LiveClassPromoExperts,
  MaterialsAndProducts: () => MaterialsAndProducts,
  MeetOurInstructorScreen: () => MeetOurInstructorScreen,
  /** The list of milestone groups, not the checklist. */
  MilestoneGroups: () => MilestoneGroups,
  Milestones: () => Milestones,
  MilestonesActivity: () => MilestonesActivity,
  MyChildActivities: () => MyChildActivities,
  MyChildMilestones: () => MyChildMilestones,
  MyChildVitals: () => MyChildVitals,
  MyClassDetails: () => MyClassDetails,
  MyClasses: () => MyClasses,
  MyFeed: () => MyFeed,
  MyFeedLoadingScreens: () => MyFeedLoadingScreens,
  NewTopicsPage: () => NewTopicsPage,
  OlderKidPopup: () => OlderKidPopup,
  Places: () => Places,
  PrivacyPolicy: () => PrivacyPolicy,
  PurchaseCardAndroid: () => PurchaseCardAndroid,
  Questionnaires: () => Questionnaires,
  Reminders: () => Reminders,
  ResetPassword: () => ResetPassword,
  ShareChild: () => ShareChild,
  TermsOfService: () => TermsOfService,
  UserFeedback: () => UserFeedback,
});
provideScreens(screens);

type TabBar = (props: BarProps) => ReactNode;

/** Our own bars, in place of those of React Navigation. */
export const tabBars = {
  CustomTopBarComponent: (props) => <CustomTopBarComponent {...props} />,
  FamilyShareTabBarComponent: (props) => <FamilyShareTabBarComponent {...props} />,
  LearnTabBarComponent: (props) => <LearnTabBarComponent {...props} />,
  MyChildTabBarComponent: (props) => <MyChildTabBarComponent {...props} />,
} satisfies Record<string, TabBar>;
