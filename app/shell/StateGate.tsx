import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import { FONTS } from '../config/fonts';
import { strings } from '../config/strings';
import { enteredForms, isDraft } from '../core/store/form';
import { sessionOf } from '../core/store/session';
import { inOrder } from '../data/order';
import { codeFiles } from '../platform/codeFiles';
import { afterFirstScreen } from '../platform/firstScreen';
import { loadFonts } from '../platform/fonts';
import { hideLaunchImage } from '../platform/launchImage';
import { isOnlyInstance } from '../platform/onlyInstance';
import { followTimeZone } from '../platform/timeZone';
import { TryAgain } from '../widgets/TryAgain';
import { Text } from '../widgets/texts';
import { loadRootScreens } from './AppNavigation';
import { persistor, store } from './store';

type Phase = 'loading' | 'ready' | 'open elsewhere' | 'unreadable';

let isOnly: Promise<boolean> | undefined;

async function prepare(): Promise<Phase> {
  isOnly ??= isOnlyInstance();
  if (!(await isOnly)) {
    hideLaunchImage();
    return 'open elsewhere';
  }
  const loaded = persistor.load().then(
    () => true,
    () => false,
  );
  await loadFonts();
  if (!(await loaded)) {
    hideLaunchImage();
    prepared = undefined;
    return 'unreadable';
  }
  followTimeZone(async () => {
    await persistor.flush();
    return persistor.isSafe() && enteredForms(store.getState().form).every(isDraft);
  });
  if (sessionOf(store.getState())) await Promise.race([loadRootScreens(), codeIsLate()]);
  else afterFirstScreen(() => inOrder(() => 'shown', loadRootScreens)); // and before all content
  return 'ready';
}

const codeIsLate = () => new Promise<void>((tell) => codeFiles.onChange(tell));

let prepared: Promise<Phase> | undefined;

/** Begins to load the saved state. Called as early as possible, because the first screen waits for it. */
export const loadApp = (): Promise<Phase> => {
  prepared ??= prepare();
  return prepared;
};

/**
 * Shows nothing until the saved state is there; the launch image stays until then. Without the state a family would
 * look signed out, and what they do next would overwrite what they had.
 */
export function StateGate({ children }: { children: ReactNode }) {
  const [phase, setPhase] = useState<Phase>('loading');

  const load = useCallback(() => {
    setPhase('loading');
    loadApp().then(setPhase);
  }, []);
  useEffect(load, [load]);
  useEffect(() => {
    if (phase !== 'unreadable') return;
    // the phone may have been locked at the start, and unlocked since
    const listening = AppState.addEventListener('change', (state) => state === 'active' && load());
    return () => listening.remove();
  }, [phase, load]);

  if (phase === 'ready') return children;
  if (phase === 'loading') return null;
  return (
    <View style={styles.notice}>
      {phase === 'unreadable' ? (
        <TryAgain onPress={load} />
      ) : (
        <Text style={styles.text}>{strings('open_elsewhere')}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  text: { fontFamily: FONTS.fontDefault, fontSize: 17, lineHeight: 26, textAlign: 'center' },
});
