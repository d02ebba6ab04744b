import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebPage } from '../platform/WebPage';
import type { WebPageProps } from '../platform/WebPage.types';
import { Spinner } from './Spinner';
import { TryAgain } from './TryAgain';

/** A page of the web in the place given to it, with a sign that it is coming, or another try when it cannot be had. */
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
          onFail={() => setState('failed')} // on Android after a call of `onLoad`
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
