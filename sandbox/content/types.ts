/** The sample content as it is written: texts and facts. Dates, counters and addresses are the server's. */

export type Lang = 'en' | 'es';
export type Texts = Record<Lang, string>;

/** 1 Gross Motor, 2 Fine Motor, 3 Cognitive, 4 Speech, 5 Sensory, 6 Self Care, 7 Social - Emotional, 8 Health & Nutrition, 9 Parenting, 10 Light & Funny. */
export type CategoryId = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10;

export type Place = 'home' | 'table' | 'outside' | 'car' | 'mealtime' | 'social';

/** The groups in which parents look for activities, spelt as the API spells them. */
export const MILESTONE_GROUPS = [
  'milestone_headControl',
  'milestone_grasping',
  'milestone_balanceCoordination',
  'milestone_rollingOver',
  'milestone_sitting',
  'milestone_crawling',
  'milestone_standing',
  'milestone_walking',
  'milestone_climbing',
  'milestone_jumping',
  'milestone_throwing',
  'milestone_running',
  'milestone_sorting',
  'milestone_drawing',
  'milestone_bodyParts',
  'milestone_shapeColors',
  'milestone_objectPermanence',
  'milestone_emptying',
  'milestone_spatialAwareness',
  'milestones_selfReguation',
  'milestones_selfDefinition',
  'milestones_associativePlay',
  'milestones_memory',
  'milestones_numberSense',
  'milestones_solvingProblems',
  'milestones_causeEffect',
  'milestones_scientificInquire',
  'milestones_propioception',
  'milestones_kickingBall',
  'milestones_cutting',
  'milestones_fingerDexterity',
  'milestones_stringing',
  'milestones_chores',
  'milestones_dressing',
  'milestones_symbolicThinking',
] as const;

export interface ActivityContent {
  id: number;
  /** 0 to 40 */
  month: number;
  category: CategoryId;
  title: Texts;
  objective: Texts;
  description: Texts;
  /** HTML */
  materials: Texts;
  places: Place[];
  /** Names of MILESTONE_GROUPS, with or without the part up to the "_". */
  groups: string[];
  /** Milestone ids */
  milestones: number[];
  /** Names the drawing on the activity's picture, an icon of the set "fluent-emoji". */
  motif: string;
  /** Short label over the playing video */
  label: string | Texts;
  views?: number;
  /** false: known to the app, but not listed */
  public?: boolean;
}

export interface MilestoneContent {
  id: number;
  /** 0 to 36; mostly one, a milestone may stand in several. */
  months: number[];
  /** 1 to 7 as the categories; 8 is "Other Development Highlights". */
  category: 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8;
  /** The important words stand between "[b]" and "[/b]". */
  title: Texts;
  public?: boolean;
}

export interface MaterialContent {
  id: number;
  /** 0 to 40 */
  month: number;
  type: 'Toys' | 'Materials' | 'Other materials';
  /** HTML */
  name: Texts;
}

export interface ProductContent {
  id: number;
  name: Texts;
  description: Texts;
  brand: string;
  /** "Toys", "Basics", "Other", "Books" */
  category: string;
  /** Where it is sold: a whole address */
  url: string;
  /** Activity ids as sent: "12,40" */
  activities: string;
  /** Months as sent: "5,14" */
  months: string;
  /** One to three icons of the set "fluent-emoji", from which the picture is made, as in all records below */
  motif?: string;
  public?: boolean;
}

export interface ArticleTagContent {
  id: number;
  name: Texts;
}

export interface ArticleContent {
  id: number;
  lang: Lang;
  title: string;
  /** "{media}" stands for the address of the media host. */
  html: string;
  category: CategoryId;
  author: string;
  /** Months, -3 to 40 */
  ageStart: number;
  ageEnd: number;
  /** Related activities in their order */
  activities?: number[];
  /** Ids of article tags */
  tags?: number[];
  /** Ids of related articles */
  related?: number[];
  motif?: string;
  views?: number;
  shares?: number;
  public?: boolean;
  /** false: in no list and no count, found only by its id */
  listed?: boolean;
}

export interface TipContent {
  id: number;
  lang: Lang;
  text: string;
  category: CategoryId;
  /** "", "https://…", "/articles/801", "/activities/91", "/classes/31", "/ai_chat" */
  link?: string;
  ageStart?: number;
  ageEnd?: number;
  motif?: string;
  likes?: number;
  shares?: number;
  /** false: in no list and no count, found only by its id */
  listed?: boolean;
}

export interface FeedVideoContent {
  id: number;
  name: Texts;
  category: CategoryId;
  link?: string;
  motif?: string;
  views?: number;
  likes?: number;
  shares?: number;
}

export interface PollContent {
  id: number;
  category: CategoryId;
  question: Texts;
  /** Votes are those of other users. */
  options: { id: number; text: Texts; votes: number }[];
}

export interface TopicTagContent {
  id: number;
  name: Texts;
}

/** The page of a class topic, in sections by age. */
export interface TopicPageContent {
  topic: number;
  title: Texts;
  /** HTML */
  description: Texts;
  subPages: {
    /** Months: "0-6", "7-12", "13-24", "25-40" */
    age: string;
    /** "First months: settling in" */
    title: Texts;
    description: Texts;
    sections: { title: Texts; description: Texts; classes: number[] }[];
  }[];
}

export interface InstructorContent {
  id: number;
  firstName: string;
  lastName: string;
  /** HTML */
  bio: Texts;
  degrees: Texts;
  expertise: Texts;
  motif?: string;
  /** false: has no picture */
  picture?: boolean;
  completedClasses?: number;
}

export interface LessonContent {
  title: string;
  /** HTML */
  description: string;
  /** "HH:mm:ss". On-demand lessons play films of exactly 12, 24, 36 or 50 seconds. */
  duration: string;
  /** What an on-demand lesson plays; "other" is a kind that the app does not know. */
  medium?: 'mp4' | 'wav' | 'vimeo' | 'other';
  attachments?: { url: string; name: string }[];
}

export interface ClassContent {
  id: number;
  lang: Lang;
  /** The app knows no "workshop". */
  type: 'live' | 'private' | 'on-demand' | 'workshop';
  instructor: number | null;
  topic: number;
  /** Words for the search, joined by "," */
  tags?: string;
  title: string;
  /** HTML, as the next five */
  summary: string;
  description: string;
  experience?: string;
  materials?: string;
  agreement?: string;
  /** Participants of a group; 0 = no limit */
  sizeMin?: number;
  sizeMax?: number;
  /** Months; below 0 is pregnancy */
  ageStart: number;
  ageEnd: number;
  audience?: string;
  /** Has a film that presents it */
  trailer?: boolean;
  motif?: string;
  /** One and more; the dates are the server's. */
  lessons: LessonContent[];
  public?: boolean;
  /** false: in no list, found only by its id */
  listed?: boolean;
}

export interface ReviewContent {
  classId: number;
  rating: 1 | 2 | 3 | 4 | 5;
  firstName: string;
  lastName: string;
  /** "" is a rating alone. */
  text: string;
}

export interface ChatContent {
  /** One of the parents in the class, or who teaches it */
  from: 'Maria' | 'Frank' | 'Carla' | 'instructor';
  message: string;
  deleted?: boolean;
}

/** Asked at the first start. */
export interface SurveyQuestionContent {
  text: Texts;
  options: Texts[];
}

/** Asked on the home feed, up to three levels deep. */
export interface FeedbackQuestionContent {
  id: number;
  text: Texts;
  answers: { id: number; text: Texts; next?: FeedbackQuestionContent }[];
}
