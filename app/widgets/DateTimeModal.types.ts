export interface DateTimeModalProps {
  isVisible: boolean;
  mode?: 'date' | 'time';
  /** What the picker shows first; today or now if missing. */
  date?: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
  /** Shown by the iPhone and the browser; Android's own dialog has its own texts. */
  header: string;
  confirmText: string;
  cancelText: string;
}
