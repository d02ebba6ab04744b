import { BASE_URL } from '../../config/settings';
import type { AppThunk } from '../../core/store/types';
import type { Picture } from '../../data/pictures';
import { pictureFiles } from '../../platform/pictureFiles';
import type { KidRecord } from './records';

const FOLDER = 'kids';

/** The path under which a photo is kept. A changed photo gets another one. */
const pathOf = ({ id, image_mdate }: KidRecord) => `${FOLDER}/${id}/${(image_mdate ?? '').replace(/\W/g, '')}`;

export const kidPhoto = (kid: KidRecord, token: string): Picture => ({
  path: pathOf(kid),
  url: `${BASE_URL}/kids/${kid.id}/image/${encodeURIComponent(kid.image_mdate ?? '')}`,
  token,
});

/** Removes photos of children that are no longer in the account. */
export const tidyPhotos = (): AppThunk => (_, getState) => {
  pictureFiles.keepOnly(FOLDER, getState().kids.kids.map(pathOf)).catch(() => undefined);
};
