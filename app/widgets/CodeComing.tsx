import { useEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { codeFiles } from '../platform/codeFiles';
import { hideLaunchImage } from '../platform/launchImage';
import { Spinner } from './Spinner';
import { TryAgain } from './TryAgain';

/** In place of a screen whose code is still on its way. */
export function CodeComing() {
  const isMissing = useSyncExternalStore(codeFiles.onChange, codeFiles.areMissing);
  useEffect(() => {
    if (isMissing) hideLaunchImage(); // it would cover the way to try again
  }, [isMissing]);
  return (
    <View style={styles.screen}>
      {isMissing ? <TryAgain onPress={codeFiles.tryAgain} /> : <Spinner size="large" />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
});
