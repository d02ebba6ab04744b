import { Http } from './http';

it('asks once for what several want, but again when a change may have made the answer old', async () => {
  const sent: string[] = [];
  const ends: (() => void)[] = [];
  jest.spyOn(global, 'fetch').mockImplementation((url) => {
    sent.push(String(url).replace(/^.*v4.8\//, ''));
    return new Promise((resolve) => ends.push(() => resolve({ status: 200, text: async () => '{}' } as Response)));
  });
  const answers = [Http.get('users/1/kids'), Http.get('users/1/kids')];
  answers.push(Http.get('classes/positions')); // stands in line behind what a screen waits for
  answers.push(Http.put('kids/1/milestones'));
  answers.push(Http.get('users/1/kids'), Http.get('classes/positions'));
  while (ends.length > 0) {
    for (const end of ends.splice(0)) end();
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
  await Promise.all(answers);
  expect(sent).toEqual(['users/1/kids', 'kids/1/milestones', 'users/1/kids', 'classes/positions']);
});
