import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { codeFiles } from '../platform/codeFiles';
import { Spinner } from './Spinner';
import { TryAgain } from './TryAgain';

/** In place of a screen whose code is still on its way. */
export function CodeComing() {
  const isMissing = useSyncExternalStore(codeFiles.onChange, codeFiles.areMissing);
  return (
    <View style={styles.screen}>
      {isMissing ? <TryAgain onPress={codeFiles.tryAgain} /> : <Spinner size="large" />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
});
