export interface OptionWheelProps {
  label: string;
  options: readonly { value: number | string; label: string }[];
  value?: number | string;
  onChange: (value: number | string) => void;
}
