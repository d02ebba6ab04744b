import { nameChanges } from './olderRequests';

/** The saved fields of each slice. */
export type Slices = Record<string, Record<string, unknown>>;

type Step = (slices: Slices) => void;

/** Each item now names its page. Before, ten items made one. */
function numberFeedPages({ kids }: Slices) {
  const feeds = Object.entries((kids?._wl_myfeed ?? {}) as Record<string, { data?: { page?: number }[] }>);
  if (!kids || feeds.every(([, feed]) => feed.data?.every(({ page }) => page !== undefined))) return;
  const numbered = feeds.map(([kidId, { data = [] }]) => [
    kidId,
    { data: data.map((item, at) => ({ page: Math.floor(at / 10), ...item })) },
  ]);
  kids._wl_myfeed = Object.fromEntries(numbered);
}

/** There is a list for each child now. Before, there was one for all. */
function dropSharedFeatured({ kids }: Slices) {
  if (Array.isArray(kids?._wl_featured)) kids._wl_featured = {};
}

/** The child form no longer keeps its values in this slice. */
function dropChildForm({ addChild }: Slices) {
  const values = ['firstname', 'dateOfBirth', 'originalDueDate', 'expectedDueDate'];
  for (const field of [...values, 'relationship', 'babyBornPrematurely', 'genderIndex']) delete addChild?.[field];
  const left = addChild?.leftForm as object | undefined;
  if (left && !('entered' in left)) delete addChild?.leftForm; // it would keep another child's form empty
}

/**
 * What brings the saved state of a release to the present shape. Whoever gives a slice another shape adds a step, below the
 * release that is in the stores then. A step replaces fields and changes nothing inside them. It leaves alone what has the
 * new shape already: a full disk may have taken only some of it.
 */
const STEPS: [release: string, steps: Step[]][] = [
  ['4.8.1', [nameChanges, numberFeedPages, dropSharedFeatured, dropChildForm]],
];

/** The last one that saved another shape. This app is a later one, by its version in `app.json`, too. */
export const LAST_OTHER_RELEASE = STEPS.at(-1)?.[0] ?? '';

/** The version of what this app saves. */
export const SAVED_VERSION = STEPS.length + 1;

/** Brings what a version has saved to the present shape. */
export function bringUpToDate(slices: Slices, version: number) {
  for (const [, steps] of STEPS.slice(version - 1)) for (const step of steps) step(slices);
}
