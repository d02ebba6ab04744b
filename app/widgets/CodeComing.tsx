import { useEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { codeFiles } from '../platform/codeFiles';
import { hideLaunchImage } from '../platform/launchImage';
import { Spinner } from './Spinner';
import { TryAgain } from './TryAgain';

/** Shown while the code of a screen is still being loaded. */
export function CodeComing() {
  const isMissing = useSyncExternalStore(codeFiles.onChange, codeFiles.areMissing);
  useEffect(() => {
    if (isMissing) hideLaunchImage(); // the launch image would cover the button to try again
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
