import type { TextKey } from '../strings';

export interface ArchiveGroup {
  id: number;
  name: string;
  /** Ids of activities that lead up to the same skill. */
  activities: readonly number[];
  /** Days. */
  threshold: number;
  /** Asks whether the group's other activities may go. */
  message: TextKey;
}

export const _wl_autoArchive: readonly ArchiveGroup[] = [
  {
    id: 0,
    name: 'Crawling',
    activities: [98, 128, 165, 166, 167, 168, 169, 170, 171, 213, 218, 219, 237],
    threshold: 6,
    message: '318',
  },
  {
    id: 1,
    name: 'Standing',
    activities: [130, 211, 212, 238, 266, 267, 268, 366, 367],
    threshold: 5,
    message: '320',
  },
  {
    id: 2,
    name: 'Walking',
    activities: [306, 307, 308, 1001, 1002, 1003, 1004, 1006, 1008, 1014],
    threshold: 5,
    message: '322',
  },
];
