import { createContext, useContext, useEffect, useId, useState } from 'react';
import { pictureFiles } from '../platform/pictureFiles';
import { lookAt } from './download';
import { onceConnected } from './outbox/connection';
import { fetchImageAndStore, type Picture } from './pictures';

/** False for parts of a page that nobody is about to see: their pictures are not loaded yet. */
export const PicturesWanted = createContext(true);

/** If loading fails, it is tried again after this time, then each time after twice as long. */
const FIRST_REST = 5000;
const LONGEST_REST = 5 * 60_000;

interface Found {
  path?: string;
  address?: string;
}

/**
 * The address of a picture of the picture host. Undefined until it has been loaded, if the app has no copy: then show a
 * placeholder.
 */
export function usePicture(picture: Picture | undefined): string | undefined {
  const path = picture?.path;
  const url = picture?.url;
  const token = picture?.token;
  const [found, setFound] = useState<Found>({});
  const isWanted = useContext(PicturesWanted);
  const place = useId();
  const known = path ? pictureFiles.knownAddress(path) : undefined;

  useEffect(() => {
    if (!path || !url || known || !isWanted) return;
    let wanted = true;
    let next: ReturnType<typeof setTimeout>;
    const end = lookAt(url);
    const ask = async (rest: number) => {
      const address = await fetchImageAndStore({ path, url, token });
      if (!wanted) return;
      if (address) {
        setFound({ path, address });
        return;
      }
      next = setTimeout(ask, rest, Math.min(rest * 2, LONGEST_REST));
      onceConnected(`picture ${place}`, () => {
        clearTimeout(next);
        if (wanted) ask(FIRST_REST);
      });
    };
    ask(FIRST_REST);
    return () => {
      wanted = false;
      clearTimeout(next);
      end();
    };
  }, [path, url, token, known, isWanted, place]);

  return known ?? (found.path === path ? found.address : undefined);
}
