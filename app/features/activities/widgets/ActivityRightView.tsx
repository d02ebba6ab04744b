import type { ReactNode } from 'react';
import { View } from 'react-native';
import { COLORS } from '../../../config/constants';
import { DefaultIcon } from '../../../widgets';
import type { HistoryEntry } from '../../children/records';
import { isDoneOn } from '../../program/progress';

interface ActivityRightViewProps {
  entry: HistoryEntry | undefined;
  /** The day that counts as done. */
  day: string;
  /** Stands there while nothing has been said. */
  otherwise?: ReactNode;
}

/** What the parent said about an activity. */
export function ActivityRightView({ entry, day, otherwise = null }: ActivityRightViewProps) {
  if (entry?.h === 1) return <DefaultIcon name="ico-too-difficult-blue" size={20} color={COLORS.tooDifficult} />;
  const easy = entry?.a === 1;
  const done = isDoneOn(entry, day);
  if (!easy && !done) return otherwise;
  return (
    <View style={{ flexDirection: 'row' }}>
      {easy && <DefaultIcon name="ico-too-easy-blue" size={20} color={COLORS.primary} />}
      {done && <DefaultIcon name="ico-just-right-blue" size={20} color={COLORS.grossMotorTint} />}
    </View>
  );
}
