/*
 * Plays popups and the loader on one host through opening, following each other and closing, by
 * button, back button, link or a tap beside them. Animations do not run here: each start leaves
 * its end in `moving`, and a layer stays half opened or half closed until a test calls `movesEnd`.
 * Between these calls the tests read with `seen` which of the known texts are on screen.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ContextType, useState } from 'react';
import { Animated } from 'react-native';
import { closeTopLayer, leaveLayers } from '../../core/layers';
import { whenLayersRest } from '../../platform/layersAtRest';
import { Loader } from '../Loader';
import { Popup } from '../Popup';
import { Text } from '../texts';
import { LayerHost } from './LayerHost';

/** Ends what is moving. */
let moving: (() => void)[] = [];
const movesEnd = () =>
  act(async () => {
    // The list is emptied before the ends run, so a move that starts from one of them waits for
    // the next call.
    for (const end of moving.splice(0)) end();
  });
jest.spyOn(Animated, 'timing').mockImplementation((value, { toValue }) => {
  let isStopped = false;
  const start = (onEnd?: Animated.EndCallback) => {
    moving.push(() => {
      // A stopped move neither sets its value nor calls `onEnd`.
      if (isStopped) return;
      (value as Animated.Value).setValue(toValue as number);
      onEnd?.({ finished: true });
    });
  };
  const stop = () => {
    isStopped = true;
  };
  return { start, stop, reset: stop };
});
beforeEach(() => {
  moving = [];
});

/**
 * The result follows the order of this array, not the order on screen.
 */
const seen = () => ['First', 'Second', 'Loading...'].filter((text) => screen.queryByText(text));

/** The first popup leads to the second, which only its own button would end. */
function Two({ onLeading }: { onLeading?: () => void }) {
  const [open, setOpen] = useState<1 | 2 | undefined>(1);
  const close = () => setOpen(undefined);
  const lead = () => {
    // Runs before the state changes, so a wait that begins here must also cover the change made
    // right after it.
    onLeading?.();
    setOpen(2);
  };
  return (
    <>
      <Popup visible={open === 1} label="1" onClose={close}>
        <Text onPress={lead}>First</Text>
      </Popup>
      <Popup visible={open === 2} label="2" onLeave={close}>
        <Text>Second</Text>
      </Popup>
      <Text onPress={() => setOpen(1)}>Again</Text>
    </>
  );
}

const page = (loading: boolean) => (
  <>
    <Two />
    <Loader loading={loading} />
  </>
);

it('lets the next one come when the one before is gone, then the sheets of the system', async () => {
  const openShareSheet = jest.fn();
  render(<Two onLeading={() => whenLayersRest().then(openShareSheet)} />, { wrapper: LayerHost });
  await movesEnd();
  fireEvent.press(screen.getByText('First'));
  // The second is already asked for, but the first is still closing and holds its place.
  expect(seen()).toEqual(['First']);
  await movesEnd();
  expect(seen()).toEqual(['Second']);
  // The second is in view but still opening, so the layers are not at rest yet.
  expect(openShareSheet).not.toHaveBeenCalled();
  await movesEnd();
  expect(openShareSheet).toHaveBeenCalledTimes(1);
});

it('ends all for a link, whatever its own way to end', async () => {
  const { rerender } = render(page(false), { wrapper: LayerHost });
  await movesEnd();
  fireEvent.press(screen.getByText('First'));
  await movesEnd();
  rerender(page(true));
  await movesEnd();
  expect(seen()).toEqual(['Loading...']); // the other lies below it

  // The second popup has no `onClose`, only `onLeave`, and still has to go.
  act(leaveLayers);
  await movesEnd();
  expect(seen()).toEqual([]);
  fireEvent.press(screen.getByText('Again'));
  expect(seen()).toEqual(['First']);
  // The loader was ended while `loading` was still true. The prop goes to false and back to true,
  // which brings the loader up again, over the first popup.
  rerender(page(false));
  rerender(page(true));
  expect(seen()).toEqual(['Loading...']);
});

it('takes the back button for the topmost alone', async () => {
  const back = () => {
    let isUsedUp = false;
    act(() => {
      isUsedUp = closeTopLayer();
    });
    return isUsedUp;
  };
  const { rerender } = render(page(true), { wrapper: LayerHost });
  // The loader uses the press up without closing, and the popup below does not get it.
  expect(back()).toBe(true);
  expect(seen()).toEqual(['Loading...']);
  rerender(page(false));
  await movesEnd();
  expect(seen()).toEqual(['First']);
  expect(back()).toBe(true);
  await movesEnd();
  expect(seen()).toEqual([]);
  // With no layer left, the press is not used up.
  expect(back()).toBe(false);
});

/**
 * The backdrop is hidden from accessibility queries, so the search has to include hidden elements.
 */
const tapBeside = () => fireEvent(screen.getByTestId('backdrop', { includeHiddenElements: true }), 'responderRelease');

it('is closed by a tap beside it, but not by the second tap on what has opened it', async () => {
  const close = jest.fn();
  const now = jest.spyOn(performance, 'now').mockReturnValue(1000);
  render(
    <Popup visible label="Level" onClose={close}>
      <Text>First</Text>
    </Popup>,
    { wrapper: LayerHost },
  );
  // The popup opened at 1000, so this tap comes 250 ms later and is ignored; the one at 1600 comes
  // after 600 ms and closes it.
  now.mockReturnValue(1250);
  tapBeside();
  expect(close).not.toHaveBeenCalled();
  now.mockReturnValue(1600);
  tapBeside();
  expect(close).toHaveBeenCalledTimes(1);
  now.mockRestore();
});

it('ends a firm one by back, not by a tap beside it', async () => {
  const close = jest.fn();
  const now = jest.spyOn(performance, 'now');
  const openedAt = performance.now();
  render(
    <Popup visible firm label="Level" onClose={close}>
      <Text>First</Text>
    </Popup>,
    { wrapper: LayerHost },
  );
  await movesEnd();
  // Ten seconds on, the tap can no longer pass for a second tap on the opener, so only `firm` can
  // keep the popup open.
  now.mockReturnValue(openedAt + 10_000);
  tapBeside();
  now.mockRestore();
  expect(close).not.toHaveBeenCalled();
  act(() => {
    closeTopLayer();
  });
  expect(close).toHaveBeenCalledTimes(1);
});

it('comes up over its own screen only', async () => {
  let inView = false;
  const arrivals = new Set<() => void>();
  const navigation = {
    isFocused: () => inView,
    // The name of the event is ignored: whatever is listened for is called on arrival.
    addListener: (_: string, listener: () => void) => {
      arrivals.add(listener);
      return () => arrivals.delete(listener);
    },
  } as unknown as ContextType<typeof NavigationContext>;
  render(
    <NavigationContext value={navigation}>
      <Two />
    </NavigationContext>,
    { wrapper: LayerHost },
  );
  expect(seen()).toEqual([]);
  inView = true;
  act(() => {
    for (const arrive of arrivals) arrive();
  });
  expect(seen()).toEqual(['First']);
});
