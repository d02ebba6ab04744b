import { StyleSheet } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppSelector } from '../../../core/store/hooks';
import { DefaultText } from '../../../widgets';
import { Spinner } from '../../../widgets/Spinner';

/** Takes the place of an empty list. Until the first catalogue has come, it is on its way. */
export function NoActivities() {
  const isLoading = useAppSelector((state) => state.exercises.exercises.length === 0);
  if (isLoading) return <Spinner style={styles.spinner} />;
  return <DefaultText title={strings('no_activities')} style={styles.text} />;
}

const styles = StyleSheet.create({
  spinner: { margin: 40 },
  text: { margin: 32, textAlign: 'center', fontSize: FONTSIZE.titleSize, color: COLORS.slateGray },
});
