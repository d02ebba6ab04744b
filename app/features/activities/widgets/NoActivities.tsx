import { StyleSheet } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppSelector } from '../../../core/store/hooks';
import { ContentAwaited } from '../../../widgets/ContentAwaited';
import { StatusText } from '../../../widgets/StatusText';
import { activitiesKind } from '../../program/contentKinds';

/** Takes the place of an empty list. Until the first catalogue has come, that one is awaited. */
export function NoActivities() {
  const isAwaited = useAppSelector((state) => state.exercises.exercises.length === 0);
  if (isAwaited) return <ContentAwaited kind={activitiesKind} />;
  return <StatusText title={strings('no_activities')} style={styles.text} />;
}

const styles = StyleSheet.create({
  text: { margin: 32, textAlign: 'center', fontSize: FONTSIZE.titleSize, color: COLORS.slateGray },
});
