export interface SeekBarProps {
  label: string;
  /** Both in seconds. */
  time: number;
  duration: number;
  onSeek: (seconds: number) => void;
}
