import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { HistoryEntry } from '../../children/records';
import { isDoneOn } from '../../program/progress';
import { OutcomeMark } from './OutcomeMark';

interface ActivityRightViewProps {
  entry: HistoryEntry | undefined;
  /** The day that counts as done. */
  day: string;
  /** Stands there while nothing has been said. */
  otherwise?: ReactNode;
}

/** What the parent said about an activity. */
export function ActivityRightView({ entry, day, otherwise = null }: ActivityRightViewProps) {
  if (entry?.h === 1) return <OutcomeMark kind="advanced" />;
  const easy = entry?.a === 1;
  const done = isDoneOn(entry, day);
  if (!easy && !done) return otherwise;
  return (
    <View style={{ flexDirection: 'row' }}>
      {easy && <OutcomeMark kind="archived" />}
      {done && <OutcomeMark kind="completed" />}
    </View>
  );
}
