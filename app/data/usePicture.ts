import { createContext, useContext, useEffect, useState } from 'react';
import { pictureFiles } from '../platform/pictureFiles';
import { lookAt } from './download';
import { fetchImageAndStore, type Picture } from './pictures';

/** False around what nobody is about to see: pictures that the app has not kept wait. */
export const PicturesWanted = createContext(true);

interface Found {
  path?: string;
  address?: string;
}

/**
 * The address by which to show a picture of the picture host, loading it first when the app has no copy. Until then,
 * and when it cannot be had, undefined: the place for a placeholder.
 */
export function usePicture(picture: Picture | undefined): string | undefined {
  const path = picture?.path;
  const url = picture?.url;
  const token = picture?.token;
  const [found, setFound] = useState<Found>({});
  const isWanted = useContext(PicturesWanted);
  const known = path ? pictureFiles.knownAddress(path) : undefined;

  useEffect(() => {
    if (!path || !url || known || !isWanted) return;
    let wanted = true;
    const end = lookAt(url);
    fetchImageAndStore({ path, url, token }).then((address) => {
      if (wanted) setFound({ path, address });
    });
    return () => {
      wanted = false;
      end();
    };
  }, [path, url, token, known, isWanted]);

  return known ?? (found.path === path ? found.address : undefined);
}
