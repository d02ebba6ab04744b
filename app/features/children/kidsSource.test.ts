/*
 * Checks that changes waiting on this phone survive a fresh answer of the server without undoing
 * what the other parent has saved. The changes are dispatched to an offline store, then the
 * server's record is passed through the children's source. The result must hold both sides, merged
 * within single records and not list by list.
 */
import { offlineStore } from '../../../test/offlineStore';
import { brought } from '../../data/outbox/sources';
import { saveMark } from '../activities/recordOutcome';
import { removeEntry, saveEntry } from '../milestones/growth/entryActions';
import { saveKidsMilestone } from '../milestones/kidsMilestonesActions';
import { updateKidMaterial } from '../program/materialsActions';
import { saveReminder } from '../sharing/reminderSaving';
import type { SharedUserRecord } from '../sharing/sharedUsers';
import { updateKidInvitationApi } from '../sharing/sharedUsersActions';
import { kidsSource } from './kidsSource';
import type { KidAnswer } from './records';

const KID = 1;
const DAY = '2026-03-01';
const done = { kid_id: KID, content_id: 7, f: 0, d: '2026-02-01', c: 1, a: 0, h: 0, n: '' };
const names = { month: 3, category: 'Speech', category_es: 'Lenguaje' };
const days = { day_mon: 1, day_tue: 1, day_wed: 1, day_thu: 1, day_fri: 1, day_sat: 0, day_sun: 0 } as const;
/**
 * The rights as this phone knows them. On the server the other parent has meanwhile set
 * access_sharing_kid to 1.
 */
const rights = { access_level: 3, access_reports_milestones: 1, access_reports_activities: 0, access_sharing_kid: 0 };
/**
 * The rights travel as JSON text inside the person's record, so they have to be parsed before they
 * can be compared.
 */
const access = (more: object) => JSON.stringify({ ...rights, ...more });
const grandma: SharedUserRecord = {
  name: 'Rosa',
  email: 'rosa@example.test',
  relation: 'Grandmother',
  user_id: 9,
  invitation_id: '',
  access_params: access({}),
};

/** What the other parent's phone has saved since this one last heard of the child. */
const onServer = {
  id: KID,
  history: [done],
  milestones: [{ id: 4, s: 1, d: '2026-02-02', uc: 1, ...names }],
  vitals: [
    { id: 31, date: DAY, vitals_date: DAY, weight: 7.5, height: '', head: '' },
    { id: 32, date: '2026-02-01', vitals_date: '2026-02-01', weight: 7, height: 66, head: '' },
  ],
  reminder: [{ id: 5, reminder_time: '10:41 AM', ...days, state: 0, mdate: '2026-03-01 10:00:00' }],
  preferences: '{"12":"1"}',
  shared_users: [{ ...grandma, access_params: access({ access_sharing_kid: 1 }) }],
} as unknown as KidAnswer;

// The reminder known here still says 09:41 and only its state is changed, while the server already
// has 10:41.
it('lays all that waits over what the other parent has saved, field by field', () => {
  const known = { id: 5, reminder_time: '09:41 AM', ...days, state: 0, mdate: '' } as const;
  const app = offlineStore({ reminders: { _wl_reminders: { [KID]: [known] } } });
  const { dispatch } = app;
  dispatch(saveMark(KID, 7, 'completed', 1, DAY));
  dispatch(saveMark(KID, 8, 'favorites', 1, DAY));
  dispatch(saveKidsMilestone({ kidId: KID, milestone_id: 3, checked: true, achieveddate: DAY, uc: 0, ...names }));
  dispatch(updateKidMaterial(KID, 15, 1));
  dispatch(updateKidMaterial(KID, 17, 0));
  dispatch(saveEntry(KID, { date: DAY, weight: '', height: 68, head: '' }));
  dispatch(removeEntry(KID, { date: '2026-02-01' }));
  const { mdate: _, id, ...settings } = known;
  dispatch(saveReminder({ kid_id: KID, reminder_id: id, ...settings, state: 1 }, known));
  dispatch(updateKidInvitationApi({ kidId: KID, person: grandma, set: { access_reports_activities: 1 } }));

  const [kid] = dispatch(brought(kidsSource, [onServer], Date.now()));
  // Activity 7 was done once on the server and once here, so both dates are joined and the count
  // is 1 + 1 = 2. Activity 8 is new.
  expect(kid?.history).toMatchObject([
    { content_id: 7, d: `2026-02-01,${DAY}`, c: 2 },
    { content_id: 8, f: 1 },
  ]);
  expect(kid?.milestones.map((milestone) => [milestone.id, milestone.d])).toEqual([
    [4, '2026-02-02'],
    [3, DAY],
  ]);
  expect(JSON.parse(kid?.preferences ?? '')).toMatchObject({ 12: '1', 15: '1', 17: '0' });
  // The weight left blank here does not erase the server's 7.5, and the height of 68 fills its
  // gap. The entry of 1 February was removed here, so it is gone.
  expect(kid?.vitals).toEqual([{ id: 31, date: DAY, vitals_date: DAY, weight: 7.5, height: 68, head: '' }]);
  // The time comes from the server, the state from here: a field that was not changed on this
  // phone must not overwrite a newer one.
  expect(kid?.reminder).toMatchObject([{ id: 5, reminder_time: '10:41 AM', state: 1 }]);
  expect(JSON.parse(kid?.shared_users?.[0]?.access_params ?? '')).toMatchObject({
    access_reports_activities: 1,
    access_sharing_kid: 1,
  });

  // an answer that knows it all already stays as it is
  expect(dispatch(brought(kidsSource, [kid as KidAnswer], Date.now()))).toEqual([kid]);
});
