import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppDispatch } from '../../core/store/hooks';
import { showOndemandClasses } from '../classCatalogue/learnActions';

/** However the page is left, the user's classes then show those on demand. */
export function useOnDemandWay(isOnDemand = true) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  useEffect(() => {
    if (isOnDemand) return navigation.addListener('beforeRemove', () => dispatch(showOndemandClasses(true)));
  }, [isOnDemand, navigation, dispatch]);
}
