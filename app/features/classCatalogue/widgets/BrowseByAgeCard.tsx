import { StyleSheet } from 'react-native';
import { ageBandName, getBrowseByAge } from '../../../config/classTopics';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { plural } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { capitalize } from '../../../widgets/capitalize';
import { Touchable } from '../../../widgets/Touchable';
import type { AgeEntry } from '../records';
import { useLanguage } from '../useClassLook';

/** Band 1 is the time before birth. */
const ageRange = ({ id }: AgeEntry) => `${getBrowseByAge(id)} ${plural(id === 1 ? 'weeks' : 'browse_years')}`;

interface BrowseByAgeCardProps {
  item: AgeEntry;
  onPress: (item: AgeEntry) => void;
  /** The larger form of the page of one age. */
  isDetailScreen?: boolean;
}

/** A band of ages that classes are made for. */
export function BrowseByAgeCard({ item, onPress, isDetailScreen = false }: BrowseByAgeCardProps) {
  const language = useLanguage();
  return (
    <Touchable onPress={() => onPress(item)} style={[styles.card, isDetailScreen && styles.largeCard]}>
      <DefaultText
        title={capitalize(ageBandName(item, language))}
        fontScaling={false}
        style={[styles.name, isDetailScreen && styles.largeName]}
      />
      <DefaultText title={ageRange(item)} style={[styles.range, isDetailScreen && styles.largeRange]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 2,
    marginTop: 10,
    marginRight: 10,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 6,
    backgroundColor: 'white',
  },
  largeCard: {
    width: 200,
    height: 80,
    marginBottom: 10,
    borderRadius: 8,
    boxShadow: '0 2px 5px rgba(153,160,172,0.3)',
  },
  name: { color: COLORS.titleText, fontSize: FONTSIZE.bodyText, fontFamily: FONTS.SFUITextSemiBold },
  largeName: { fontSize: FONTSIZE.titleSize },
  range: { color: COLORS.gray_text_color, fontSize: FONTSIZE.categorySubText },
  largeRange: { fontSize: FONTSIZE.bodyText },
});
