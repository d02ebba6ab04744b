import { act, renderHook } from '@testing-library/react-native';
import type { VideoPlayer } from 'expo-video';
import { useState } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { onCallEnd } from '../../platform/calls';
import { usePlayback } from './usePlayback';

jest.mock('../../platform/calls', () => ({ onCallEnd: jest.fn(() => () => undefined) }));

type Listener = (event: object) => void;

/** Speaks as players of both systems do: first how it is, then whether it plays. */
function phonePlayer() {
  const listeners = new Map<string, Set<Listener>>();
  let wanted = false;
  let loaded = true;
  let playing = false;
  const emit = (name: string, event: object = {}) => {
    for (const listener of listeners.get(name) ?? []) listener(event);
  };
  const settle = () => {
    if (playing === (wanted && loaded)) return;
    playing = !playing;
    emit('playingChange', { isPlaying: playing });
  };
  const want = (plays: boolean) => () => {
    wanted = plays;
    settle();
  };
  return {
    currentTime: 0,
    play: want(true),
    pause: want(false),
    replay: jest.fn(want(true)),
    addListener(name: string, listener: Listener) {
      listeners.set(name, (listeners.get(name) ?? new Set()).add(listener));
      return { remove: () => listeners.get(name)?.delete(listener) };
    },
    isPlaying: () => playing,
    load(enough: boolean) {
      loaded = enough;
      emit('statusChange', { status: enough ? 'readyToPlay' : 'loading' });
      settle();
    },
    end() {
      emit('playToEnd');
      wanted = false;
      settle();
    },
  };
}

/** As screens use it: what the film tells is what its button shows. */
function watch() {
  const player = phonePlayer();
  const { result } = renderHook(() => {
    const [paused, setPaused] = useState(false);
    usePlayback(player as unknown as VideoPlayer, { paused, repeat: false, onPlayingChange: (on) => setPaused(!on) });
    return { paused, setPaused };
  });
  return {
    player,
    press: () => act(() => result.current.setPaused((now) => !now)),
    /** Whether it plays, and whether it seems to. */
    state: () => [player.isPlaying(), !result.current.paused],
  };
}

it('goes on when a film that ran out of data has loaded more', () => {
  const { player, state } = watch();
  act(() => player.load(false));
  expect(state()).toEqual([false, true]);
  act(() => player.load(true));
  expect(state()).toEqual([true, true]);
});

it('stays paused when the user has paused it while it was loading', () => {
  const { player, press, state } = watch();
  act(() => player.load(false));
  press();
  act(() => player.load(true));
  expect(state()).toEqual([false, false]);
  press();
  expect(state()).toEqual([true, true]);
});

it('goes on when the app comes back, and shows when the system has stopped it meanwhile', () => {
  let appIs: (state: AppStateStatus) => void = () => undefined;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    appIs = (state) => {
      AppState.currentState = state;
      listener(state);
    };
    return { remove: () => undefined } as never;
  });
  AppState.currentState = 'active';
  const { player, state } = watch();
  act(() => appIs('background'));
  act(player.pause);
  expect(state()).toEqual([false, true]);
  act(() => appIs('active'));
  expect(state()).toEqual([true, true]);
  act(player.pause); // headphones are pulled out
  expect(state()).toEqual([false, false]);
});

it.each([
  ['goes on when the call is over that has stopped it', 0, true],
  ['stays paused when something else had stopped it before the call', 60_000, false],
])('%s', (_, earlier, goesOn) => {
  const { player, press, state } = watch();
  act(player.pause);
  expect(state()).toEqual([false, false]);
  const endCall = () => act(() => jest.mocked(onCallEnd).mock.lastCall?.[0](Date.now() + earlier));
  endCall();
  expect(state()).toEqual([goesOn, goesOn]);

  if (!goesOn) press();
  press(); // the user's own pause outlasts every call
  endCall();
  expect(state()).toEqual([false, false]);
});

it('begins anew when it is started at its end', () => {
  const { player, press, state } = watch();
  act(player.end);
  expect(state()).toEqual([false, false]);
  press();
  expect(player.replay).toHaveBeenCalledTimes(1);
  expect(state()).toEqual([true, true]);
});
