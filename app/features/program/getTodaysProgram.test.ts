/** @jest-environment ./test/zonedEnvironment.js */
import { _wl_categories } from '../../config/catalogue/categories';
import type { AppDispatch, RootState } from '../../core/store/types';
import type { ExerciseRecord } from './exercises';
import { getTodaysProgram } from './getTodaysProgram';

declare const setTimeZone: (zone: string) => void;

const categories = _wl_categories.slice(1, 4);
const exercises = Array.from({ length: 24 }, (_, at) => {
  return { id: at, title: `Activity ${at}`, category: categories[at % 3]?.category, month: 10, order: at, public: 1 };
}) as ExerciseRecord[];

function drawDay(kidId: number, tdate: string, past: Record<string, number[]>): number[] {
  const kids = { _wl_today: { past: { [kidId]: past } }, _wl_history: {} };
  const state = { exercises: { exercises, categories }, kids, user: { user: { id: 1 } } } as unknown as RootState;
  const draw = getTodaysProgram({ kidId, startMonth: 9, age: 10, tdate });
  return (draw({} as AppDispatch, () => state, undefined) ?? []).map(({ id }) => id);
}

it('draws the same on both phones of a family, and something else for the next child', () => {
  expect(drawDay(1, '2026-03-08', {})).toEqual(drawDay(1, '2026-03-08', {}));
  expect(drawDay(2, '2026-03-08', {})).not.toEqual(drawDay(1, '2026-03-08', {}));
});

it.each([
  ['America/New_York', '2026-03-07', '2026-03-08'], // the clock changes this night
  ['Europe/Madrid', '2026-02-28', '2026-03-01'],
  ['Pacific/Auckland', '2025-12-31', '2026-01-01'],
])("does not draw yesterday's activities again in %s", (zone, yesterday, today) => {
  setTimeZone(zone);
  for (let kidId = 1; kidId <= 20; kidId += 1) {
    const played = drawDay(kidId, yesterday, {});
    const program = drawDay(kidId, today, { [yesterday]: played });
    expect(program.length).toBeGreaterThanOrEqual(5);
    expect(program.filter((id) => played.includes(id))).toEqual([]);
  }
});
