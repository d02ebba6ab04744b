import { type ReactElement, useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS, FONTSIZE } from '../config/constants';
import { strings } from '../config/strings';
import { useAppDispatch, useAppSelector } from '../core/store/hooks';
import { bring } from '../data/sync/bring';
import type { Body, ContentKind } from '../data/sync/contentKind';
import { useRetry } from '../data/useRetry';
import { Spinner } from './Spinner';
import { StatusText } from './StatusText';
import { TryAgain } from './TryAgain';

interface ContentAwaitedProps<B extends Body> {
  kind: ContentKind<B>;
  /** What holds its place while it is on its way. */
  children?: ReactElement;
}

/** In the place of content that the app does not hold yet. Asks for it, and says so when it cannot be had. */
export function ContentAwaited<B extends Body>({
  kind,
  children = <Spinner style={styles.place} />,
}: ContentAwaitedProps<B>) {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector((state) => state.network.isConnected);
  const language = useAppSelector((state) => state.language.language);
  const [isAsking, setAsking] = useState(true);
  const [isMissing, setMissing] = useState(false);
  const wasStored = useRef(false);
  const ask = useCallback(async () => {
    setAsking(true);
    const outcome = await dispatch(bring(kind, { everything: true })); // whatever the store says that it holds
    const isStored = outcome === 'stored';
    setMissing(!isStored || wasStored.current); // what has just been stored takes a moment to show
    wasStored.current = isStored;
    setAsking(false);
  }, [dispatch, kind]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: an answer in another language is of no use
  useEffect(() => {
    wasStored.current = false;
    ask();
  }, [ask, language]);
  useRetry(!isAsking, ask);

  return (
    <>
      <StatusText title={isConnected ? undefined : strings('network_error')} style={styles.offline} />
      {isConnected && (isAsking || !isMissing ? children : <TryAgain onPress={ask} />)}
    </>
  );
}

const styles = StyleSheet.create({
  place: { margin: 40 },
  offline: { margin: 32, color: COLORS.reminder_text, fontSize: FONTSIZE.titleSize, textAlign: 'center' },
});
