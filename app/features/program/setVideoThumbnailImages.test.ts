import { setVideoThumbnailImages } from './setVideoThumbnailImages';

it.each([1, 400, 1001, 1332, 2001, 2251])('activity %i has a picture', (id) => {
  expect(setVideoThumbnailImages(id)).toBeDefined();
});

it.each([undefined, -1, 0, 20, 367, 401, 1000, 1106, 1151, 1333, 2000, 2038, 2252])('activity %s has none', (id) => {
  expect(setVideoThumbnailImages(id)).toBeUndefined();
});
