import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppSelector } from '../../../core/store/hooks';
import { selectedKid } from '../../children/selectors';
import { positionOf } from './ageGroups';

/**
 * Which age group's articles are listed: the selected child's at each opening and whenever another child is selected.
 * The return from an article leaves everything where it was, unless a link or a push message brought the parent.
 */
export function usePosition() {
  const navigation = useNavigation();
  const { isPushNotofication } = useRouteParams<{ isPushNotofication: boolean }>();
  const kid = useAppSelector(selectedKid);
  const [position, setPosition] = useState(() => positionOf(kid));
  const [shownKid, setShownKid] = useState(kid?.id);
  const keepsNext = useRef(false);

  if (shownKid !== kid?.id) {
    setShownKid(kid?.id);
    setPosition(positionOf(kid));
  }

  const begin = useRef(() => {});
  begin.current = () => {
    if (isPushNotofication || !keepsNext.current) setPosition(positionOf(kid));
    keepsNext.current = false;
    if (isPushNotofication) navigation.setParams({ isPushNotofication: undefined } as never);
  };
  useFocusEffect(useCallback(() => begin.current(), []));
  useEffect(() => {
    if (isPushNotofication) begin.current(); // the screen may have the focus already
  }, [isPushNotofication]);

  return {
    position,
    setPosition,
    /** The next opening is the return from an article. */
    keepNext: useCallback(() => {
      keepsNext.current = true;
    }, []),
  };
}
