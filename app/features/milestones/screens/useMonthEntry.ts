import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppSelector } from '../../../core/store/hooks';
import { selectedKid } from '../../children/selectors';
import { entryOfKid } from '../months';

interface Params {
  /** Opened by a push message or a link, about the child `deepLinkData`. */
  isPushNotofication: boolean;
  deepLinkData: number | string | null;
}

/**
 * Which months the checklist shows: those of the selected child's age at each opening and whenever another child is
 * selected. An opening for a certain child begins with that child's; it counts once.
 */
export function useMonthEntry() {
  const navigation = useNavigation();
  const { isPushNotofication, deepLinkData } = useRouteParams<Params>();
  const kid = useAppSelector(selectedKid);
  const kids = useAppSelector((state) => state.kids._wl_kids);
  const [index, setIndex] = useState(() => entryOfKid(kid));
  const [shownKid, setShownKid] = useState(kid?.id);
  const keepsNext = useRef(false);

  if (shownKid !== kid?.id) {
    setShownKid(kid?.id);
    setIndex(entryOfKid(kid));
  }

  const begin = useRef(() => {});
  begin.current = () => {
    const keeps = keepsNext.current;
    keepsNext.current = false;
    if (isPushNotofication) {
      setIndex(entryOfKid(kids[Number(deepLinkData)]));
      navigation.setParams({ isPushNotofication: undefined, deepLinkData: undefined } as never);
    } else if (!keeps) {
      setIndex(entryOfKid(kid));
    }
  };
  useFocusEffect(useCallback(() => begin.current(), []));
  useEffect(() => {
    if (isPushNotofication) begin.current(); // the screen may have the focus already
  }, [isPushNotofication]);

  return {
    index,
    setIndex,
    /** The next opening leaves the months where they are. */
    keepNext: useCallback(() => {
      keepsNext.current = true;
    }, []),
  };
}
