import { useSyncExternalStore } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { COLORS } from '../config/constants';
import { strings } from '../config/strings';
import { codeFiles } from '../platform/codeFiles';
import { TryAgain } from './TryAgain';

/** In place of a screen whose code is still on its way. */
export function CodeComing() {
  const isMissing = useSyncExternalStore(codeFiles.onChange, codeFiles.areMissing);
  return (
    <View style={styles.screen}>
      {isMissing ? (
        <TryAgain onPress={codeFiles.tryAgain} />
      ) : (
        <ActivityIndicator size="large" color={COLORS.tick_color} aria-label={strings('loading')} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
});
