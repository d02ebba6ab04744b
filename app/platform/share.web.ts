import { strings } from '../config/strings';
import { whenLayersRest } from './layersAtRest';
import { saveFile } from './saveFile.web';
import type { OpenShareSheet } from './share.types';
import { showToast } from './toast';

async function pictureFile(address: string, name = 'Wiggleloom'): Promise<File> {
  const blob = await (await fetch(address)).blob();
  return new File([blob], `${name}.png`, { type: blob.type });
}

/** Where the browser has no share sheet, the address is copied and a picture is saved. */
export const openShareSheet: OpenShareSheet = async ({ url, message, fileName }) => {
  const picture = url.startsWith('data:') ? await pictureFile(url, fileName) : undefined;
  const data: ShareData = picture ? { files: [picture] } : { url, text: message };
  await whenLayersRest();
  if (navigator.canShare?.(data)) {
    await navigator.share(data).catch((error: Error) => {
      if (error.name !== 'AbortError') throw error; // it was closed without a choice
    });
  } else if (picture) {
    saveFile(picture);
  } else {
    await navigator.clipboard.writeText(url);
    showToast(strings('link_copied'));
  }
  return undefined;
};
