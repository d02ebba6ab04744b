import type { PollRecord } from '../app/features/accounts/userRecords';
import type { EnteredChild } from '../app/features/children/childForm';
import type { HistoryKind, Mark } from '../app/features/children/marks';
import type { KidAnswer } from '../app/features/children/records';
import type { MovableClass } from '../app/features/classEnrolment/rescheduling/openGroups';
import type { VitalRecord } from '../app/features/milestones/vitals';
import type { AccessParams, SharedUserRecord } from '../app/features/sharing/sharedUsers';
import type { Phone } from './phone';

/** Something that a parent enters, as the screen for it does. Resolves to `false` or "FAILED" where it stays open. */
export type Entry = (phone: Phone) => unknown;

export const KID = 101;
const GROUP = 103;
export const TODAY = new Date().toISOString().slice(0, 10);
export const YESTERDAY = new Date(Date.now() - 86_400_000).toISOString().slice(0, 10);

export const mark =
  (activity: number, kind: HistoryKind, value: Mark): Entry =>
  ({ dispatch, app }) =>
    dispatch(app.saveMark(KID, activity, kind, value, TODAY));

/** @param day empty for an untick */
export const milestone =
  (id: number, day: string): Entry =>
  ({ dispatch, app }) => {
    const record = { id, title: '', category: 'Speech', month: 3, group_category: 4, is_public: 1 } as const;
    dispatch(app.markMilestone(KID, record, { checked: day !== '', day, uc: 1, month: 3 }));
  };

export const material =
  (id: number, value: 0 | 1): Entry =>
  ({ dispatch, app }) => {
    dispatch(app.updateKidMaterialSuccess(KID, id, value));
    dispatch(app.updateKidMaterial(KID, id, value));
  };

type Measures = Pick<VitalRecord, 'weight' | 'height' | 'head'>;

/** @param triedDay for which the same form has tried to save it before */
export const newGrowth =
  (date: string, measures: Measures, triedDay?: string): Entry =>
  ({ dispatch, app }) => {
    const entry: VitalRecord = { weight: '', height: '', head: '', ...measures, date, vitals_date: date };
    return dispatch(app.saveEntry(KID, entry, undefined, { isOpen: () => true, triedDay }));
  };

const growthAt = ({ getState }: Phone, place: number) =>
  getState().vitals._wl_vitals[KID]?.[place] as Required<VitalRecord>;

/** @param place of the entry in the list that this phone shows */
export const editedGrowth =
  (place: number, change: Partial<VitalRecord>): Entry =>
  (phone) => {
    const known = growthAt(phone, place);
    const { date = known.date } = change;
    return phone.dispatch(phone.app.saveEntry(KID, { ...known, ...change, vitals_date: date }, known));
  };

export const deletedGrowth =
  (place: number): Entry =>
  (phone) =>
    phone.dispatch(phone.app.removeEntry(KID, growthAt(phone, place)));

const EVERY_DAY = { day_mon: 1, day_tue: 1, day_wed: 1, day_thu: 1, day_fri: 1, day_sat: 1, day_sun: 1 } as const;

/** @param formerTime for which the same editor has tried to save it before */
export const newReminder =
  (reminder_time: string, formerTime?: string): Entry =>
  ({ dispatch, app }) =>
    dispatch(app.saveReminder({ kid_id: KID, reminder_time, ...EVERY_DAY, reminder_id: '', state: 1, formerTime }));

const reminderAt = ({ getState }: Phone, place: number) => {
  const reminder = getState().reminders._wl_reminders[KID]?.[place];
  if (!reminder) throw new Error(`There is no reminder ${place}`);
  return reminder;
};

export const editedReminder =
  (place: number, change: { state?: 0 | 1; reminder_time?: string }): Entry =>
  (phone) => {
    const known = reminderAt(phone, place);
    return phone.dispatch(phone.app.saveReminder(phone.app.requestFor(KID, known, change), known));
  };

export const deletedReminder =
  (place: number): Entry =>
  (phone) =>
    phone.dispatch(phone.app.dropReminder(KID, reminderAt(phone, place)));

const FRIEND = { email: 'friend@example.test', name: 'Fred', relation: 'Uncle' };
const ACCESS: AccessParams = {
  access_level: 2,
  access_reports_milestones: 1,
  access_reports_activities: 1,
  access_content_milestones: 2,
  access_content_vitals: 2,
  access_sharing_kid: 1,
  sharing_user_id: 1,
};

/** @param triedEmail the address for which the same form has tried it before */
export const invitation =
  (change: Partial<AccessParams> = {}, email = FRIEND.email, triedEmail?: string): Entry =>
  ({ dispatch, app }) => {
    const access_param = { ...ACCESS, ...change };
    const { name, relation } = FRIEND;
    const request = { kid_id: KID, user_id: 1, email, name, role: relation, invitation_id: '', access_param };
    const entry = { email, name, relation, user_id: '', access_params: JSON.stringify(access_param) } as const;
    return dispatch(app.addKidInvitationApi(request, entry, triedEmail));
  };

const invited = ({ getState }: Phone) => {
  const people = getState().sharedUsers._wl_shared_users[KID] ?? [];
  return people.find(({ name }) => name === FRIEND.name) as SharedUserRecord;
};

/** In a form that shows the person as this phone knows them. */
export const access =
  (change: Partial<AccessParams>, email = FRIEND.email): Entry =>
  (phone) => {
    const { dispatch, app } = phone;
    const person = invited(phone);
    const { name, relation } = person;
    const rights = { ...JSON.parse(person.access_params), ...change };
    const set = app.changedAccess(person, { email, name, relation, access: rights });
    dispatch(app.updateKidInvitation(app.changedPerson(person, { set }), KID, person));
    dispatch(app.updateKidInvitationApi({ kidId: KID, person, set }));
  };

export const noAccess: Entry = (phone) =>
  phone.dispatch(phone.app.deleteSharedUser({ kidId: KID, sharedUser: invited(phone) }));

export const message =
  (text: string): Entry =>
  async ({ dispatch, app }) => {
    await dispatch(app.getClassMessages(GROUP, 'class', 0, 10)); // the chat is open
    return dispatch(app.addChat({ groupId: GROUP, kind: 'class', message: text }));
  };

/** In the form of the child's profile. */
export const profile =
  (entered: EnteredChild): Entry =>
  async ({ dispatch, app, getState }) => {
    const kid = getState().kids._wl_kids[KID];
    if (kid) dispatch(app.getKid(kid));
    await dispatch(app.editChild(entered));
  };

export const classBookmark =
  (id: number, value: 0 | 1): Entry =>
  ({ dispatch, app }) =>
    dispatch(app.updateClassBookmark(value, id));

export const articleBookmark =
  (id: number): Entry =>
  ({ dispatch, app }) =>
    dispatch(app.bookmarkArticle(id));

export const newChild =
  (name: string): Entry =>
  async ({ dispatch, app }) => {
    const born = {
      prenatal: false,
      dob: TODAY,
      duedate: '',
      genderIndex: 0,
      relationship: 2,
      photo: undefined,
    } as const;
    await app.storeWaitingKid({ ...born, name });
    await dispatch(app.addChild());
  };

/** Of the selected child. */
export const childNamed =
  (name: string): Entry =>
  ({ dispatch, app }) =>
    dispatch(app.editChild({ firstname: name }));

export const noChild: Entry = ({ dispatch, getState, app }) =>
  dispatch(app.deleteKid((getState().kids.kid as KidAnswer).id));

export const userNamed =
  (first_name: string): Entry =>
  ({ dispatch, app }) =>
    dispatch(app.editUser({ names: { first_name }, lang: 'en' }));

/** To the first invitation that the user has. */
export const answered =
  (status: '1' | '-1'): Entry =>
  async ({ dispatch, getState, app }) => {
    await dispatch(app.fetchUserInvitations());
    const { invitations } = getState().invitations;
    const [first] = Object.values(invitations ? (invitations.data ?? {}) : {}).flat();
    if (first) await dispatch(app.updateInvitation({ status, invitation_id: first.id, kid_id: first.kid_id }));
  };

/** In the poll whose first choices have these ids. */
export const vote =
  (poll: number, choice: number): Entry =>
  ({ dispatch, app }) =>
    dispatch(app.vote(poll, choice));

export const tipLike =
  (id: number): Entry =>
  ({ dispatch, app }) =>
    dispatch(app.likeTip(id));

export const videoLike =
  (id: number): Entry =>
  ({ dispatch, app }) =>
    dispatch(app.likeFeedVideo(id));

const CLASS = 1;
const heldIn = ({ getState }: Phone) =>
  getState().learn.myClassesObj.active?.find(({ class_id }) => class_id === CLASS)?.classes_registrations_id ?? 0;

/** The class that the sample parent holds, at another date. */
export const classMoved =
  (groupId: number): Entry =>
  (phone) => {
    const held = { id: CLASS, title: 'Sleep', classes_registration_id: heldIn(phone) };
    return phone.dispatch(phone.app.moveEnrolment(held as MovableClass, groupId));
  };

export const classCancelled: Entry = (phone) =>
  phone.dispatch(phone.app.cancelClassEnrollment({ classes_registrations_id: heldIn(phone) }));

export const classBooked =
  (groupId: number): Entry =>
  ({ dispatch, app }) =>
    dispatch(app.enrollClasses(app.bookingOf(groupId), { id: Math.floor(groupId / 100), type: 'live' }));

/** What a family has entered. */
export interface Entered {
  kid: KidAnswer;
  children: string[];
  user: { first_name?: string; favorite_tips?: { tip_id: number }[] };
  classes: { class_id: number }[];
  articles: { article_id: number }[];
  videos: { feed_video_id: number }[];
  polls: PollRecord[];
  held: { classes_schedule_id: number }[];
  messages: { message: string }[];
}

/** As the server holds it, whatever habits it has in telling so. */
export async function onServer({ getState, sandbox }: Phone): Promise<Entered> {
  const { token, userId } = getState().login.payload as { token: string; userId: number };
  const get = async (path: string) => {
    const answer = await fetch(`${sandbox.url}/v4.8/${path}`, {
      headers: { Authorization: `Bearer ${token}`, Habits: 'none' },
    });
    return (await answer.json()).data;
  };
  const kids: KidAnswer[] = await get(`users/${userId}/kids`);
  return {
    kid: kids.find(({ id }) => id === KID) as KidAnswer,
    children: kids.map(({ name }) => name),
    user: await get(`users/${userId}`),
    classes: await get('classes/bookmark?lang=en'),
    articles: await get('articles/bookmark?lang=en'),
    videos: await get('feedvideos/bookmark?lang=en'),
    polls: await get('userpoll'),
    held: (await get('classes/myclasses?lang=en')).active,
    messages: await get(`classes/${GROUP}/chats/class?offset=0&limit=50`),
  };
}

/** As a phone shows it; what it does not keep is as on the server. */
export function onPhone({ getState }: Phone, server: Entered): Entered {
  const { kids, kidsMilestones, vitals, reminders, sharedUsers, learn, user } = getState();
  const milestones = Object.entries(kidsMilestones[KID] ?? {}).map(([id, record]) => ({ ...record, id: Number(id) }));
  const kid = {
    ...kids._wl_kids[KID],
    history: Object.values(kids._wl_history[KID] ?? {}),
    milestones,
    vitals: vitals._wl_vitals[KID],
    reminder: reminders._wl_reminders[KID],
    shared_users: sharedUsers._wl_shared_users[KID],
    preferences: kids._wl_kids_material[KID] ?? '',
  } as unknown as KidAnswer;
  const children = [...kids.kids, ...(kids.awaited ? [kids.awaited] : [])].map(({ name }) => name);
  return {
    ...server,
    kid,
    children,
    user: { ...user.user, favorite_tips: user.favourite_tips },
    classes: learn.classesBookmarks,
    articles: user.bookmarked_articles,
    videos: user.favourite_feedVideos,
    polls: user.userPollData?.data ?? [],
    held: learn.myClassesObj.active ?? [],
  };
}
