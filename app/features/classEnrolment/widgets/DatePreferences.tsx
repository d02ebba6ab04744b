import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { DefaultText } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';

interface DatePreferencesProps {
  title: string;
  /** Chosen. */
  preference: boolean;
  handleClick: () => void;
  /** What assistive technology calls the tile where its title is short. */
  label?: string;
}

/** A day or a time of day, to be chosen or not. */
export const DatePreferences = ({ title, preference, handleClick, label = title }: DatePreferencesProps) => (
  <Touchable role="checkbox" aria-checked={preference} label={label} onPress={handleClick} style={styles.tile}>
    <View style={[styles.band, preference && styles.chosenBand]}>
      <DefaultText
        title={title}
        numberOfLines={2}
        fontScaling={false}
        style={[styles.title, preference && styles.chosenTitle]}
      />
    </View>
    <Icon
      name={preference ? 'check-circle-outline' : 'radiobox-blank'}
      size={39}
      color={preference ? COLORS.tick_color : COLORS.un_tick_color}
      style={styles.mark}
    />
  </Touchable>
);

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    justifyContent: 'flex-start',
    borderRadius: 8,
    backgroundColor: 'white',
    boxShadow: '0 2px 5px rgba(153,160,172,0.3)',
  },
  band: {
    justifyContent: 'center',
    minHeight: 38,
    paddingHorizontal: 2,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: COLORS.hamburgerBackground,
  },
  chosenBand: { backgroundColor: COLORS.cerulean },
  title: {
    color: COLORS.cerulean,
    fontSize: FONTSIZE.categorySubText,
    fontFamily: FONTS.SFUITextSemiBold,
    textAlign: 'center',
  },
  chosenTitle: { color: 'white' },
  mark: { alignSelf: 'center', marginVertical: 8 },
});
