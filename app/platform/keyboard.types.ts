export interface KeyboardState {
  /** How much of the window's lower end it covers. */
  height: number;
  /** A pad of digits. */
  isPad: boolean;
}
