import { COLORS } from '../../config/constants';
import { TOUCH_SIZE } from '../Touchable';
import type { SeekBarProps } from './SeekBar.types';

/** The position in the film. */
export const SeekBar = ({ label, time, duration, onSeek }: SeekBarProps) => (
  <input
    type="range"
    aria-label={label}
    min={0}
    max={Math.max(Math.floor(duration), 1)}
    value={Math.floor(time)}
    onChange={(event) => onSeek(event.currentTarget.valueAsNumber)}
    style={{ flex: 1, minWidth: TOUCH_SIZE, height: TOUCH_SIZE, margin: 0, accentColor: COLORS.grossMotorTint }}
  />
);
