import { type ReactElement, useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS, FONTSIZE } from '../config/constants';
import { strings } from '../config/strings';
import { useAppDispatch, useAppSelector } from '../core/store/hooks';
import type { Body, ContentKind } from '../data/sync/contentKind';
import { loadKind } from '../data/sync/loadKind';
import { useRetry } from '../data/useRetry';
import { Spinner } from './Spinner';
import { StatusText } from './StatusText';
import { TryAgain } from './TryAgain';

interface ContentAwaitedProps<B extends Body> {
  kind: ContentKind<B>;
  /** Shown while it is being loaded. */
  children?: ReactElement;
}

/** Stands where content is missing. It loads the content, and says so if that is not possible. */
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
    // everything, though the store may think that it has it
    const outcome = await dispatch(loadKind(kind, { everything: true }));
    const isStored = outcome === 'stored';
    setMissing(!isStored || wasStored.current); // new content takes a moment to appear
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
