import { StyleSheet, View } from 'react-native';
import { COLORS } from '../../../config/constants';
import { Card } from '../../../widgets';
import { Skeleton } from '../../../widgets/Skeleton';
import { getDynamicHeight, getDynamicWidth, getImageHeight } from './cardSizes';
import type { CardType } from './ExploreClassCards';

// As large as the content, so that nothing moves when it comes.

export const ClassShimmerPlaceholder = ({ cardType }: { cardType: CardType }) => (
  <View style={[styles.card, { width: getDynamicWidth(cardType), height: getDynamicHeight(cardType) }]}>
    <Skeleton style={{ height: getImageHeight(cardType), borderBottomLeftRadius: 0, borderBottomRightRadius: 0 }} />
    <View style={styles.texts}>
      <View style={styles.row}>
        <View style={styles.half} />
        <View style={styles.half} />
      </View>
      <View style={styles.title} />
    </View>
    <View style={[styles.row, styles.foot]}>
      <View style={styles.face} />
      <View style={styles.half} />
    </View>
  </View>
);

export const TopicShimmerPlaceholder = () => (
  <View style={styles.topic}>
    <Skeleton style={styles.title} />
  </View>
);

export const ExpertShimmerPlaceholder = () => (
  <Card style={styles.expert}>
    <Skeleton style={styles.portrait} />
    <View style={styles.name} />
    <View style={styles.button} />
  </Card>
);

// Only the largest shape of each is animated: a whole page of them would keep the phone busy while it loads.
const shape = { backgroundColor: COLORS.tabMenuInactive, borderRadius: 6 };

const styles = StyleSheet.create({
  card: { borderRadius: 10, overflow: 'hidden', backgroundColor: 'white' },
  texts: { padding: 10, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  half: { ...shape, flex: 1, height: 15 },
  title: { ...shape, height: 20 },
  foot: { position: 'absolute', left: 10, right: 10, bottom: 8 },
  face: { ...shape, width: 30, height: 30, borderRadius: 15 },
  topic: { width: 130, height: 50, padding: 15, borderRadius: 6, backgroundColor: 'white' },
  expert: { width: 160, height: 205, alignItems: 'center', gap: 15 },
  portrait: { width: 90, height: 90, borderRadius: 45 },
  name: { ...shape, width: 130, height: 20 },
  button: { ...shape, width: 130, height: 30, borderRadius: 15 },
});
