export interface DateTimeModalProps {
  isVisible: boolean;
  mode?: 'date' | 'time';
  /** Where the picker begins; today or now without one. */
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
