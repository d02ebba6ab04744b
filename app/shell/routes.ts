import type { NavigatorScreenParams } from '@react-navigation/native';
import type { ClassScheduleRecord } from '../data/database/records';
import type { StoredTeacher } from '../data/database/teachers';
import type { SignUpParams } from '../features/accounts/screens/SignUp';
import type { ClassChatStatus } from '../features/attendedClasses/chat/chats';
import type { ClassPageParams, HeldClass } from '../features/attendedClasses/records';
import type { ClassListParams } from '../features/classCatalogue/classLists';
import type {
  AgeEntry,
  Expert,
  JoinedClass,
  OpenedClass,
  TopicEntry,
  TopicPageRecord,
  TopicTagRecord,
} from '../features/classCatalogue/records';
import type { PurchaseParams } from '../features/classEnrolment/enrolmentSteps';
import type { ClassReviewRecord } from '../features/classEnrolment/reviews';

// What each route is opened with (`undefined`: nothing), grouped by the navigator that it belongs to. The compiler asks
// for the screen of each route there, and for its parameters wherever it is opened.

/** A route that contains others. One of them can be named, else its first one shows. */
type Around<Routes extends object> = NavigatorScreenParams<Routes> | undefined;

/** The pages that lie on top of each other in the window. */
export type RootRoutes = {
  Welcome: undefined;
  EmailScreen:
    | {
        fromWelcomeScreen?: boolean;
        /** What the account is made for; it is passed on to the sign-up. */
        action?: string;
        title?: string;
        subtitle?: string;
        isSubtitle?: boolean;
        email?: string;
      }
    | undefined;
  Login: { loginType?: 'login'; email?: string } | undefined;
  AccountCreation: AccountParams;
  App_PrivacyPolicy: LegalPageParams;
  App_TermsOfService: LegalPageParams;
  AddChild: AddChildParams;
  DrawerStack: { parent?: string } | undefined;
  ResetPassword: { email: string; token: string };
  FamilyShare: ({ action?: 'edit_child' } & Partial<NavigatorScreenParams<FamilyShareRoutes>>) | undefined;
  FamilyShareAddChild: { action?: 'AddChild' } | undefined;
  MyFeedLoadingScreens: { myFeedLoadingScreensCount: 1 | 2 };
  Questionnaires: { action?: string } | undefined;
  UserFeedback: undefined;
  DeleteAccountFeedback: undefined;
  OlderKidPopup: {
    /** The feature's name, which stands inside the sentence. */
    title: string;
    desc1: string;
    desc2: string;
  };
};

/** Without `isAccountEdit` a new account is made. */
type AccountParams = { isAccountEdit: true; isTopbar?: boolean } | ({ isAccountEdit?: undefined } & SignUpParams);

type LegalPageParams = { isTopbar?: boolean; actionbar?: boolean } | undefined;

type AddChildParams =
  | {
      /** Opened by the welcome screen, which has asked for the child's age already. */
      welcomeScreen?: boolean;
      ageSelected?: string;
      email?: string;
    }
  | undefined;

/** The settings of a child. */
export type FamilyShareRoutes = { FamilyShare: Around<FamilyShareTabs> };
export type FamilyShareTabs = { Profile: AddChildParams; 'Share Child': undefined; Reminders: undefined };

export type DrawerRoutes = { DrawerStackNavigation: Around<PageRoutes> };

/** The tabs, and the pages on top of them. */
export type PageRoutes = {
  HomeStack: Around<HomeRoutes>;
  AccountManagement: AccountParams;
  ArticleDetailsStack: NavigatorScreenParams<ArticleRoutes>;
  AppTutorial: undefined;
  AboutUs: undefined;
  TermsOfService: LegalPageParams;
  FrequentlyAskedQuestions: undefined;
  PrivacyPolicy: LegalPageParams;
  AllActivities: { isDrawerMenu?: boolean } | undefined;
  MaterialsAndProductsStack: Around<MaterialRoutes>;
  MeetOurInstructor: { teachers?: StoredTeacher[] } | undefined;
  ClassDetails: {
    class: OpenedClass;
    /** The class comes from the server's search, which tells less than the app's own record. */
    isSearchResult?: boolean;
    lessonsTab?: boolean;
  };
  ExpertProfile: {
    teacher: Expert;
    /** The parent may ask for the session that attended classes have earned. */
    isParticipatingInstructor?: boolean;
    isFromClassDetails?: boolean;
  };
  BrowseTopicDetails: TopicParams | AgeParams;
  BrowseClassesList: ClassListParams;
  CustomClassesList: { parent: 'custom'; title: string; classes: JoinedClass[] };
  MyClassDetails: ClassPageParams;
  PurchaseCardAndroid: PurchaseParams;
  LiveClassPromoExperts: { teachers?: StoredTeacher[] };
  ClassReviewsList: {
    selectedClass: Pick<OpenedClass, 'id' | 'title'>;
    /** The first page of reviews, without those that have no text. */
    classReviews?: readonly ClassReviewRecord[];
  };
  ChatComponent: {
    /** "1on1", or any other text for the talk of all. */
    chatType: string;
    selectedClass: HeldClass;
    /** As far as it is known. */
    chatStatus: ClassChatStatus | null;
  };
  ChatGPTScreen: undefined;
  NewTopicsPage: {
    page: TopicPageRecord;
    topicid: number;
    /** Where the page has been opened. */
    parent?: 'feed';
  };
  DefaultClassPopup: {
    class: JoinedClass & { classSchedules?: ClassScheduleRecord[] };
    /** 0: the instructor no longer teaches it. */
    teacher_status: number;
    /** The campaign that leads here. */
    type: string;
  };
};

type TopicParams = {
  isBrowseByAge?: undefined;
  topic?: TopicTagRecord;
  browseTopic: TopicEntry;
  /** The topics to choose from. */
  topicsList?: TopicEntry[];
  /** Where the page has been opened. */
  parent?: 'feed' | 'push';
};

type AgeParams = {
  isBrowseByAge: true;
  browseByAge: AgeEntry;
  /** Opened by a link, which names this age alone. */
  isBrowseByAgeSplash?: boolean;
};

export type ArticleRoutes = { ArticleDetails: { articleId: number | string } };
export type MaterialRoutes = { MaterialsAndProducts: undefined };

export type HomeRoutes = { TabNavigator: Around<TabRoutes> };

export type TabRoutes = {
  'My Feed':
    | ({
        /** What has opened it, if it matters. */
        parent?: string;
        /** Another value asks for another banner. */
        renderAds?: number;
      } & Partial<NavigatorScreenParams<HomeClassRoutes>>)
    | undefined;
  Activities_Tab: Around<ActivitiesRoutes>;
  MilestonesTab: ListedAge;
  Learn: Around<LearnRoutes>;
  'My Child': Around<MyChildRoutes>;
  Articles_Tab: ListedAge;
};

/** For a list by age. */
type ListedAge =
  | {
      /** Opened by a push message or a link, about the child `deepLinkData`. */
      isPushNotofication?: boolean;
      deepLinkData?: number | null;
    }
  | undefined;

/** The classes that take the place of an older child's home feed. */
export type HomeClassRoutes = Pick<LearnRoutes, 'ExploreClasses' | 'MyClasses'>;
export type LearnRoutes = {
  ExploreClasses: { action?: 'initialNavigation' } | undefined;
  MyClasses: undefined;
  Articles: ListedAge;
};

export type MyChildRoutes = { MilestonesChildTab: undefined; ActivitiesChildTab: undefined; Vitals: undefined };

export type ActivitiesRoutes = { Categories: Around<CatalogueRoutes> };
export type CatalogueRoutes = {
  'By Category': undefined;
  'By Milestone': Around<MilestoneRoutes>;
  'By Place': undefined;
  HistoryAndAge_Tab: Around<HistoryRoutes>;
};
export type MilestoneRoutes = { Milestones: undefined; MilestonesActivity: MilestoneParams };
export type HistoryRoutes = { HistoryAndAgeTab: undefined; History: undefined; CompletedActivityList: undefined };

/** The whole catalogue of the drawer. */
export type AllActivitiesRoutes = { AllActivies: Around<DrawerCatalogueRoutes> };
export type DrawerCatalogueRoutes = {
  Drawer_By_Category: undefined;
  Drawer_By_Milestone: Around<DrawerMilestoneRoutes>;
  Drawer_By_Place: undefined;
  Drawer_By_Age: undefined;
};
export type DrawerMilestoneRoutes = { Drawer_Milestones: undefined; Drawer_MilestonesActivity: MilestoneParams };

type MilestoneParams = {
  /** `category` is the group's English name. */
  selectedMilestone: { id: number; name: string; category: string };
};

/** All of them. Of two routes with the same name the outer one is opened. */
export type Routes = RootRoutes &
  FamilyShareTabs &
  DrawerRoutes &
  PageRoutes &
  ArticleRoutes &
  MaterialRoutes &
  HomeRoutes &
  TabRoutes &
  LearnRoutes &
  MyChildRoutes &
  ActivitiesRoutes &
  CatalogueRoutes &
  MilestoneRoutes &
  HistoryRoutes &
  AllActivitiesRoutes &
  DrawerCatalogueRoutes &
  DrawerMilestoneRoutes;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends Routes {}
  }
}
