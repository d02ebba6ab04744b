import { type NavigationProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { Routes } from '../../core/navigation/service';
import { useRouteParams } from '../../core/navigation/useRouteParams';
import { useAppSelector } from '../../core/store/hooks';
import type { KidRecord } from './records';
import { selectedKid } from './selectors';

/**
 * Which of the entries above a list is chosen, where these are ages: that of the selected child at each opening and
 * whenever another child is selected. An opening by a link begins with the link's child; it counts once.
 *
 * @param entryOf the entry for a child, or for none
 * @param linkedKid the child of a link, where it is not the selected one
 */
export function useAgeEntry(
  entryOf: (kid: KidRecord | undefined) => number,
  linkedKid?: (id: number) => KidRecord | undefined,
) {
  const navigation = useNavigation<NavigationProp<Routes, 'MilestonesTab'>>();
  const { isPushNotofication, deepLinkData } = useRouteParams<'MilestonesTab' | 'Articles' | 'Articles_Tab'>();
  const kid = useAppSelector(selectedKid);
  const [index, setIndex] = useState(() => entryOf(kid));
  const [shownKid, setShownKid] = useState(kid?.id);
  const keepsNext = useRef(false);

  if (shownKid !== kid?.id) {
    setShownKid(kid?.id);
    setIndex(entryOf(kid));
  }

  const begin = useRef(() => {});
  begin.current = () => {
    const keeps = keepsNext.current;
    keepsNext.current = false;
    if (isPushNotofication) {
      setIndex(entryOf(linkedKid ? linkedKid(Number(deepLinkData)) : kid));
      navigation.setParams({ isPushNotofication: undefined, deepLinkData: undefined });
    } else if (!keeps) {
      setIndex(entryOf(kid));
    }
  };
  useFocusEffect(useCallback(() => begin.current(), []));
  useEffect(() => {
    if (isPushNotofication) begin.current(); // the screen may have the focus already
  }, [isPushNotofication]);

  return {
    index,
    setIndex,
    /** The next opening leaves everything where it is: it is the return from something in the list. */
    keepNext: useCallback(() => {
      keepsNext.current = true;
    }, []),
  };
}
