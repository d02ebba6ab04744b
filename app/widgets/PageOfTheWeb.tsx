import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebPage } from '../platform/WebPage';
import type { WebPageProps } from '../platform/WebPage.types';
import { Spinner } from './Spinner';
import { TryAgain } from './TryAgain';

/** A web page with a spinner while it is loading, and a button to try again if it cannot be loaded. */
export function PageOfTheWeb(page: Pick<WebPageProps, 'address' | 'title' | 'isEmbedded'>) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  return (
    <View style={styles.place}>
      {state === 'failed' ? (
        <TryAgain onPress={() => setState('loading')} />
      ) : (
        <WebPage
          {...page}
          onLoad={() => setState('shown')}
          onFail={() => setState('failed')} // on Android `onLoad` has been called before
        />
      )}
      {state === 'loading' && (
        <View style={styles.loading} pointerEvents="none">
          <Spinner size="large" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'center' },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
