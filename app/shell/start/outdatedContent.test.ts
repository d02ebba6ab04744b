import { outdatedAfter } from './outdatedContent';

it.each([
  ['', false, 0], // no build has had an answer yet
  ['9999', false, 6],
  ['40630', false, 5],
  ['40631', false, 4],
  ['40767', false, 0],
  ['535', true, 3],
])(
  'an update from build "%s" (development server: %s) makes %d kinds of content unusable',
  (build, development, kinds) => {
    expect(outdatedAfter(build, development)).toHaveLength(kinds);
  },
);
