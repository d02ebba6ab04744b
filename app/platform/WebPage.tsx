import { useEffect, useReducer, useRef } from 'react';
import { View } from 'react-native';
import WebView from 'react-native-webview';
import { WEB_SITE } from '../config/settings';
import { isWebPage, openLink } from './openLink';
import { onReturn } from './returns';
import type { WebPageProps } from './WebPage.types';

/** Milliseconds after a touch in which what the page asks for counts as the user's wish. */
const TAP = 1000;
const EVERY_ADDRESS = ['*'];

/**
 * A page of the web inside the app. Addresses outside the list of origins go straight to whichever app takes them, also
 * this one, and any script can ask for them. So all are on the list, and only web pages load.
 */
export function WebPage({ address, isEmbedded = false, onLoad, onFail }: WebPageProps) {
  const touchedAt = useRef(0);
  /** Phones that need room end what draws the page, mostly while another app is in front. */
  const [times, beginAnew] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    if (!isEmbedded) return;
    // a film would go on by itself, also hours later
    return onReturn((isLate) => isLate && beginAnew());
  }, [isEmbedded]);
  const mayLoad = (target: string) => {
    if (isWebPage(target) || target.startsWith('about:')) return true;
    if (Date.now() - touchedAt.current < TAP) openLink(target, ['mailto', 'tel']);
    return false;
  };
  return (
    <View
      onTouchEnd={() => {
        touchedAt.current = Date.now();
      }}
      style={{ flex: 1 }}
    >
      <WebView
        key={times}
        source={{ uri: address, ...(isEmbedded && { headers: { Referer: WEB_SITE } }) }}
        originWhitelist={EVERY_ADDRESS}
        onShouldStartLoadWithRequest={({ url }) => mayLoad(url)}
        setSupportMultipleWindows={false} // a new window would ask nobody
        allowsFullscreenVideo
        onLoad={onLoad}
        onError={onFail}
        onContentProcessDidTerminate={beginAnew}
        onRenderProcessGone={beginAnew}
      />
    </View>
  );
}
