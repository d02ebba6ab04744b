import type { Lang } from '../content/types';
import { fromUtcText, utcText } from '../core/dates';
import { invalid } from '../core/refusal';
import type { Sandbox } from '../core/sandbox';
import type { ClassGroup } from '../core/state';

type Fields = Record<string, unknown>;

export interface Change {
  kind: string;
  op: 'add' | 'touch' | 'hide' | 'withdraw';
  id?: number;
  lang?: Lang;
  fields: Fields;
}

/** Changes a seeded record as the people behind the real server would; returns its id. */
export function applyChange(sandbox: Sandbox, change: Change): number {
  switch (change.kind) {
    case 'schedules':
      return changeGroup(sandbox, change);
    case 'shares':
      return changeShare(sandbox, change);
    case 'chats':
      return changeChat(sandbox, change);
    case 'browse':
      sandbox.state.settings.browse = { ...sandbox.state.settings.browse, ...change.fields };
      return 0;
    default:
      return changeContent(sandbox, change);
  }
}

function changeContent({ catalogue }: Sandbox, { kind: name, op, id, lang, fields }: Change): number {
  const kind = catalogue.kinds.find((known) => known === name);
  if (!kind) throw invalid(`kind: one of ${[...catalogue.kinds, 'schedules', 'shares', 'chats', 'browse'].join(', ')}`);
  const [first] = catalogue.live(kind, lang);
  const changed = { [lang ?? 'both']: fields };
  if (op === 'add') return catalogue.add(kind, first?.id ?? 0, id, changed);

  const wanted = id ?? first?.id ?? 0;
  if (!catalogue.find(kind, wanted)) throw invalid(`id: there is no ${wanted} among the ${kind}`);
  const hidden = kind === 'activities' ? { public: 0 } : { is_public: 0 };
  catalogue.touch(kind, wanted, {
    withdrawn: op === 'withdraw',
    fields: op === 'hide' ? { ...changed, both: { ...changed.both, ...hidden } } : changed,
  });
  return wanted;
}

/** A date of a class: `utc_date_time` moves its first lesson and the others with it. */
function changeGroup(sandbox: Sandbox, { op, id, fields }: Change): number {
  const { groups } = sandbox.state;
  const start = typeof fields.utc_date_time === 'string' ? fromUtcText(fields.utc_date_time) : null;
  let group = groups.find((candidate) => candidate.id === id);
  if (op === 'add') {
    const classId = Number(fields.class_id);
    const latest = Math.max(classId * 100, ...groups.filter((other) => other.classId === classId).map((g) => g.id));
    group = { id: id ?? latest + 1, classId, starts: [start], others: 0, recordings: [] };
    groups.push(group);
  }
  if (!group) throw invalid(`id: there is no date ${id}`);
  if (op === 'withdraw') sandbox.state.groups = groups.filter((other) => other !== group);
  if (start !== null) moveGroup(group, start);
  if (fields.enrolledCount !== undefined) group.others = Number(fields.enrolledCount);
  sandbox.catalogue.touch('classes', group.classId);
  return group.id;
}

function moveGroup(group: ClassGroup, start: number): void {
  const shift = start - (group.starts[0] ?? start);
  group.starts = group.starts.map((each) => (each === null ? null : each + shift));
}

function changeShare(sandbox: Sandbox, { op, id, fields }: Change): number {
  const share = sandbox.state.shares.find((candidate) => candidate.id === id);
  if (!share) throw invalid(`id: there is no share ${id}`);
  if (op === 'withdraw') sandbox.state.shares = sandbox.state.shares.filter((other) => other !== share);
  const { name = share.name, role = share.role, ...access } = fields;
  Object.assign(share, { name, role, access: { ...share.access, ...access }, changed: sandbox.nextDate('kids') });
  return share.id;
}

function changeChat({ state, clock }: Sandbox, { op, id, fields }: Change): number {
  const known = state.chats.find((message) => message.id === id);
  const [newest] = [...state.chats].reverse();
  if (op === 'add' && newest) {
    const added = { ...newest, id: newest.id + 1, date: utcText(clock.now()), deleted: 0 as const, ...fields };
    state.chats.push(added);
    state.lastIds.chats = Math.max(state.lastIds.chats ?? 0, added.id);
    return added.id;
  }
  if (!known) throw invalid(`id: there is no message ${id}`);
  Object.assign(known, fields, op === 'touch' ? {} : { deleted: 1 });
  return known.id;
}
