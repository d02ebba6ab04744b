import { createContext, type ReactNode, useCallback, useContext, useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewProps, View, type ViewStyle } from 'react-native';
import { PicturesWanted } from '../../data/usePicture';
import { isWeb, windowSize } from '../../platform/device';

/** Tells the rows of a page that they may have moved. */
function createMoves() {
  const listeners = new Set<() => void>();
  return {
    tell() {
      for (const listener of listeners) listener();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}

const Moves = createContext<ReturnType<typeof createMoves> | undefined>(undefined);

/** A long page in which each `ReachRow` loads its pictures when it comes near. */
export function ReachScroll({ children, ...props }: ScrollViewProps) {
  const [moves] = useState(createMoves);
  return (
    <ScrollView
      {...props}
      contentContainerStyle={[props.contentContainerStyle, IN_BROWSER]}
      scrollEventThrottle={100}
      onScroll={moves.tell}
      onLayout={moves.tell}
      onContentSizeChange={moves.tell}
    >
      <Moves.Provider value={moves}>{children}</Moves.Provider>
    </ScrollView>
  );
}

/** Browsers would also scroll a page sideways to what is wider than it. */
const IN_BROWSER = isWeb && ({ overflow: 'clip' } as unknown as ViewStyle);

/** Loads its pictures when it is in view or comes next. */
export function ReachRow({ children }: { children: ReactNode }) {
  const moves = useContext(Moves);
  const row = useRef<View>(null);
  const [isNear, setNear] = useState(!moves);
  const look = useCallback(() => {
    row.current?.measureInWindow((_x, y, width) => setNear(width > 0 && y < 1.5 * windowSize().height));
  }, []);
  useEffect(() => moves?.subscribe(look), [moves, look]);
  return (
    <View ref={row} onLayout={moves && look}>
      <PicturesWanted value={isNear}>{children}</PicturesWanted>
    </View>
  );
}
