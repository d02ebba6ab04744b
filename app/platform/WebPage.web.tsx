import { useEffect, useRef } from 'react';
import type { WebPageProps } from './WebPage.types';

/** A page of the web inside the app. */
export function WebPage({ address, title, onLoad, onFail }: WebPageProps) {
  const fail = useRef(onFail);
  fail.current = onFail;
  // A frame does not report that its page could not be loaded.
  useEffect(() => {
    const asking = new AbortController();
    fetch(address, { method: 'HEAD', mode: 'no-cors', signal: asking.signal }).catch(
      () => !asking.signal.aborted && fail.current?.(),
    );
    return () => asking.abort();
  }, [address]);
  return <iframe src={address} title={title} onLoad={onLoad} style={{ flex: 1, border: 0 }} />;
}
