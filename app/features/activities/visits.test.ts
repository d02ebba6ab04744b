import { _wl_visit } from './visits';

it('counts each activity once a day, also when several are counted at once', async () => {
  jest.useFakeTimers({ now: new Date('2024-06-10T12:00') });
  const count = (id: number) => _wl_visit(id, 'act_completed');
  expect(await Promise.all([count(70), count(71), count(70)])).toEqual([1, 2, 2]);
  expect(await _wl_visit(70, 'vid')).toBe(1);

  jest.setSystemTime(new Date('2024-06-11T00:01'));
  expect(await count(70)).toBe(3);
  expect(await count(72)).toBe(4);
  jest.useRealTimers();
});
