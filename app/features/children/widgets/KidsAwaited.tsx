import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppDispatch } from '../../../core/store/hooks';
import { Spinner } from '../../../widgets/Spinner';
import { TryAgain } from '../../../widgets/TryAgain';
import { getAwaitedKids } from '../kidsActions';

/** Shown instead of "no child" until the server has sent the children. It asks for them. */
export function KidsAwaited() {
  const dispatch = useAppDispatch();
  const [asking, setAsking] = useState(true);
  const ask = useCallback(async () => {
    setAsking(true);
    await dispatch(getAwaitedKids());
    setAsking(false);
  }, [dispatch]);
  useEffect(() => {
    ask();
  }, [ask]);
  if (asking) return <Spinner style={styles.asking} />;
  return <TryAgain onPress={ask} />;
}

const styles = StyleSheet.create({ asking: { padding: 30 } });
