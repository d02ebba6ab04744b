import { useEffect, useRef, useState } from 'react';
import { useAppDispatch } from '../../core/store/hooks';
import type { JoinedClass } from '../classCatalogue/records';
import { type ClassContent, contentOf, loadContent } from './classContent';

/** The class that a page was opened with: at once as it was handed over, then with all that is known of it. */
export function useClassContent(opened: JoinedClass, isSearchResult: boolean) {
  const dispatch = useAppDispatch();
  const [content, setContent] = useState(() => contentOf(opened));
  const loading = useRef<Promise<ClassContent>>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another class is loaded anew
  useEffect(() => {
    setContent(contentOf(opened));
    const load = dispatch(loadContent(opened, isSearchResult));
    loading.current = load;
    load.then((loaded) => {
      if (loading.current === load) setContent(loaded);
    });
    return () => {
      loading.current = undefined;
    };
  }, [opened.id]);

  return { content, loaded: async () => (await loading.current) ?? content };
}
