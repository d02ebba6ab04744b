import type { ImageSourcePropType } from 'react-native';
import { thumbnailFiles } from './thumbnailFiles';

const known = new Set(thumbnailFiles.keys());

/** The still picture of an activity's video; one that is newer than this release has none. */
export function setVideoThumbnailImages(activityId: number | undefined): ImageSourcePropType | undefined {
  const file = `./${activityId}.jpg`;
  return known.has(file) ? thumbnailFiles<ImageSourcePropType>(file) : undefined;
}
