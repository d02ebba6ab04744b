import { ImageBackground, StyleSheet } from 'react-native';
import { COLORS, FONTS } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';

interface SeeAllTileProps {
  /** Of the row. */
  title: string;
  count: number;
  width?: number;
  height: number;
  onPress: () => void;
}

/** The end of a row: leads to the whole list. */
export const SeeAllTile = ({ title, count, width = 180, height, onPress }: SeeAllTileProps) => {
  const text = `${strings('see_all')} (${count})`;
  return (
    <Touchable label={`${text}: ${title}`} onPress={onPress}>
      <ImageBackground source={PICTURE} style={[styles.tile, { width, height }]} imageStyle={styles.picture}>
        <DefaultText title={text} fontScaling={false} style={styles.text} />
        <Icon name="chevron-right" size={20} color={COLORS.hamburgerBlue} />
      </ImageBackground>
    </Touchable>
  );
};

const PICTURE = require('../../../../src/assets/images/v4/seeAllTile.png');

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    padding: 12,
    borderRadius: 10,
    backgroundColor: '#D3E3EE',
  },
  picture: { borderRadius: 10 },
  text: { color: COLORS.hamburgerBlue, fontSize: 14, fontFamily: FONTS.SFUITextSemiBold },
});
