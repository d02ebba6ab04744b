import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoHandle {
  seek(seconds: number): void;
}

export interface VideoProps {
  address?: string;
  paused?: boolean;
  /** Begins again at its end, after `onEnd`. */
  repeat?: boolean;
  muted?: boolean;
  /** Position in seconds at which it begins. */
  startAt?: number;
  fit?: 'contain' | 'cover';
  /** It fills the screen. */
  isAlone?: boolean;
  /** What assistive technology calls the film. */
  label?: string;
  /** Twice a second while the film is shown. */
  onProgress?: (time: number, duration: number) => void;
  /** Also called when the system stops the film, or the browser does not let it start with sound. */
  onPlayingChange?: (playing: boolean) => void;
  onWaitingChange?: (waiting: boolean) => void;
  onEnd?: () => void;
  /** It cannot be loaded. */
  onFail?: () => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<VideoHandle>;
}
