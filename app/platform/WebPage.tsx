import { useEffect, useReducer, useRef } from 'react';
import { View } from 'react-native';
import WebView from 'react-native-webview';
import { WEB_SITE } from '../config/settings';
import { isWebPage, openLink } from './openLink';
import { onReturn } from './returns';
import type { WebPageProps } from './WebPage.types';

/** For so many milliseconds after a touch, what the page asks for counts as the wish of the user. */
const TAP = 1000;
const EVERY_ADDRESS = ['*'];

/**
 * A web page inside the app. An address that is not in the list of origins would be handed to whatever app takes it,
 * and any script in the page can open one. So all origins are in the list, and only web pages are loaded.
 */
export function WebPage({ address, isEmbedded = false, onLoad, onFail }: WebPageProps) {
  const touchedAt = useRef(0);
  /** A phone short of memory ends the process that draws the page, mostly while another app is in front. */
  const [times, beginAnew] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    if (!isEmbedded) return;
    // else a film goes on by itself, even hours later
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
        setSupportMultipleWindows={false} // a page in a new window would not be checked
        allowsFullscreenVideo
        onLoad={onLoad}
        onError={onFail}
        onContentProcessDidTerminate={beginAnew}
        onRenderProcessGone={beginAnew}
      />
    </View>
  );
}
