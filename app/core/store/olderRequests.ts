/** How versions up to 4.8.1 saved a request: its arguments by their position, without what was then the selected child. */
interface OlderEntry {
  function: string;
  args: unknown[];
  user?: number;
  /** An earlier try may have arrived. */
  sent?: { before?: unknown };
}

type Fields = Record<string, unknown>;

const settingsOf = (record: Fields) => {
  const { kid_id: _1, reminder_id: _2, utc_time: _3, ...settings } = record;
  return settings;
};

const measuresOf = ({ weight, height, head }: Fields) =>
  Object.fromEntries(Object.entries({ weight, height, head }).filter(([, measure]) => measure));

const accessOf = (invitation: Fields) => {
  const { name, role, email, access_param } = invitation;
  const { sharing_user_id: _, ...rights } = (access_param ?? {}) as Fields;
  return { name, relation: role, email, ...rights };
};

/** The arguments of each request as the fields of its change. Requests with one argument saved these fields already. */
const CHANGES: Record<string, (args: Fields[], selectedKid: unknown) => object> = {
  addKidHistoryType: ([entry, kidId], kid) => ({ entry, kidId: kidId ?? kid }),
  updateKidHistoryType: ([mark, kidId], kid) => ({ mark, kidId: kidId ?? kid }),
  postTodayProgram: ([program, kidId], kid) => ({ program, kidId: kidId ?? kid }),
  // one request carried all choices of a child; `mdate` stood among them
  updateKidMaterial: ([kidId, materialId, value, { mdate: _, ...choices } = {}]) => ({
    kidId,
    set: { ...choices, [String(materialId)]: String(value) },
  }),
  saveKidsMilestone: ([checked, kidId, milestone_id, achieveddate, uc, month, category, category_es]) => ({
    checked,
    kidId,
    milestone_id,
    achieveddate,
    uc: uc ?? 0,
    month,
    category,
    category_es,
  }),
  addVitals: ([entry = {}, mode, kidId], kid) => ({
    kidId: kidId ?? kid,
    date: entry.date,
    set: measuresOf(entry),
    mode: mode ?? 0,
  }),
  deleteVitals: ([kidId, , date]) => ({ kidId, date }),
  addReminders: ([record = {}], kid) => ({
    kid_id: record.kid_id ?? kid,
    reminder_id: record.reminder_id ?? '',
    reminder_time: record.reminder_time,
    set: settingsOf(record),
    mdate: '',
  }),
  deleteReminder: ([kidId, id, reminder_time]) => ({ kidId, id, reminder_time: reminder_time ?? '' }),
  addKidInvitationApi: ([invitation, sharedUser]) => ({ invitation, sharedUser }),
  updateKidInvitationApi: ([invitation = {}]) => ({
    kidId: invitation.kid_id,
    person: { email: invitation.email, invitation_id: invitation.invitation_id, name: invitation.name },
    set: accessOf(invitation),
  }),
  deleteSharedUser: ([sharedUser, kidId], kid) => ({ sharedUser, kidId: kidId ?? kid }),
  classBookmarkUpdate: ([, body = {}]) => body,
  addChat: ([groupId, body, kind]) => ({ groupId, kind: Number(kind) === 0 ? 'class' : '1on1', ...body }),
  deleteChat: ([groupId, id]) => ({ groupId, kind: 'class', id }),
};

interface OlderState {
  network?: { actionQueue?: OlderEntry[]; sent?: object[] };
  login?: { payload?: { userId?: number } | '' };
  kids?: { kid?: { id?: number } };
}

/** Names the arguments of waiting requests. One without a user belongs to who was signed in; nobody: it is dropped. */
export function nameChanges({ network, login, kids }: OlderState) {
  if (!network?.actionQueue?.some((entry) => 'args' in entry)) return;
  const signedIn = (login?.payload || undefined)?.userId;
  const entries = network.actionQueue.filter(({ user }) => (user ?? signedIn) !== undefined);
  const left: object[] = [];
  network.actionQueue = entries.map(({ args, sent, ...entry }, at) => {
    const change = CHANGES[entry.function]?.(args as Fields[], kids?.kid?.id) ?? args[0];
    const named = { id: `older ${at}`, ...entry, user: entry.user ?? signedIn, change };
    if (sent)
      left.push({ ...named, ...sent, id: `${named.id} sent`, entry: named.id, leftAt: Date.now(), isOver: true });
    return named as unknown as OlderEntry;
  });
  network.sent = left;
}
