export interface KeyboardState {
  /** The height of the part of the window that it covers. */
  height: number;
  /** A pad of digits. */
  isPad: boolean;
}
