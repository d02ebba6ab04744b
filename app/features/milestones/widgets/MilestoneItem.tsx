import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { isTablet } from '../../../platform/device';
import { DefaultIcon, DefaultText } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';

interface MilestoneItemProps {
  title: string;
  subTitle: string;
  onPress: () => void;
}

/** A group of milestones in a list. */
export const MilestoneItem = ({ title, subTitle, onPress }: MilestoneItemProps) => (
  <Touchable onPress={onPress} style={styles.item}>
    <View style={styles.texts}>
      <DefaultText title={title} style={styles.title} />
      <DefaultText title={subTitle} style={styles.subTitle} />
    </View>
    <View style={styles.arrow}>
      <DefaultIcon name="right" size={15} color={COLORS.subHeaderBlur} />
    </View>
  </Touchable>
);

/** A row that looks like a closed list of choices. */
export const MileStoneDropDown = ({ title, onPress }: Omit<MilestoneItemProps, 'subTitle'>) => (
  <Touchable onPress={onPress} style={styles.dropDown}>
    <DefaultText title={title} numberOfLines={1} style={styles.dropDownText} />
    <Icon name="chevron-down" size={30} color={COLORS.headerBlur} />
  </Touchable>
);

const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: isTablet ? 96 : 72,
    paddingVertical: 8,
    marginHorizontal: 10,
    marginBottom: 10,
    borderRadius: 6,
    backgroundColor: 'white',
    boxShadow: '0 3px 5px rgba(153,160,172,0.25)',
  },
  texts: { width: '80%', paddingLeft: 16, gap: 4 },
  title: { fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.titleSize, color: COLORS.headerBlur },
  subTitle: { fontSize: FONTSIZE.bodyText, color: COLORS.subHeaderBlur },
  arrow: { width: '20%', alignItems: 'center' },
  dropDown: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: COLORS.subSideHeader,
    backgroundColor: 'white',
  },
  dropDownText: { flexShrink: 1, fontSize: FONTSIZE.subTitleSize, color: COLORS.dropDownText },
});
