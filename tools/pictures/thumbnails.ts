import { activities } from '../../sandbox/content/activities';
import type { Picture } from './output';
import { scene } from './scenes';

/** One picture for each activity but activity 20: the app must cope with one that it has no picture of. */
export const thumbnails: Picture[] = activities
  .filter(({ id }) => id !== 20)
  .map(({ id, category, motif }) => ({
    file: `src/assets/images/thumbs/${id}.jpg`,
    width: 320,
    height: 180,
    scale: 2,
    quality: 64,
    layers: scene({ motif, category, variant: id, width: 320, height: 180 }),
  }));
