import { StyleSheet, View } from 'react-native';
import { ProgressSpinner } from '../ProgressSpinner';
import { SkeletonCard } from '../Skeleton';
import { Sample } from './Sample';

export const Indicators = () => (
  <>
    <Sample name="ProgressSpinner">
      <View style={styles.row}>
        <ProgressSpinner valueString="0%" />
        <ProgressSpinner value={40} valueString="40%" />
        <ProgressSpinner value={100} valueString="100%" radius={40} borderWidth={6} progressColor="#0493CC" />
      </View>
    </Sample>
    <Sample name="SkeletonCard">
      <SkeletonCard />
    </Sample>
  </>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 16 } });
