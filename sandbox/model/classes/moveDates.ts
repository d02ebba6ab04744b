import { DAY } from '../../core/dates';
import type { Sandbox } from '../../core/sandbox';

/** After some days of rest, moves all dated lessons on by whole days, so that there is always something ahead. */
export function moveClassDates({ state, clock, catalogue }: Sandbox): void {
  const days = Math.floor((clock.now() - state.planted) / DAY) - state.classDaysMoved;
  if (days <= 0) return;
  state.classDaysMoved += days;
  const moved = new Set<number>();
  for (const group of state.groups) {
    if (group.starts.every((start) => start === null)) continue;
    group.starts = group.starts.map((start) => (start === null ? null : start + days * DAY));
    moved.add(group.classId);
  }
  for (const classId of moved) catalogue.touch('classes', classId);
  for (const { id } of catalogue.live('polls')) catalogue.touch('polls', id);
}
