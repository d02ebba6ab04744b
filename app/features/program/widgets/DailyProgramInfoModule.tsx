import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { EdgeBadge } from '../../../widgets/EdgeBadge';
import { Icon } from '../../../widgets/icons/Icon';
import { Popup } from '../../../widgets/Popup';
import { IconButton } from '../../../widgets/Touchable';
import { Text } from '../../../widgets/texts';

interface DailyProgramInfoModuleProps {
  showDailyProgramInfoModule: boolean;
  _onClose: () => void;
}

const FURTHER = [
  'daily_pgm_info_module_desc4',
  'daily_pgm_info_module_desc5',
  'daily_pgm_info_module_desc6',
  'daily_pgm_info_module_desc7',
] as const;

/** Explains the daily program. */
export const DailyProgramInfoModule = ({ showDailyProgramInfoModule, _onClose }: DailyProgramInfoModuleProps) => (
  <Popup visible={showDailyProgramInfoModule} label={strings('daily_program_text')} dim={0.56} firm onClose={_onClose}>
    <View style={styles.box}>
      <ScrollView tabIndex={0} contentContainerStyle={styles.texts}>
        <Text style={styles.text}>
          {strings('daily_pgm_info_module_desc1')}
          <Text style={styles.bold}> {strings('daily_pgm_info_module_desc2')} </Text>
          {strings('daily_pgm_info_module_desc3')}
        </Text>
        {FURTHER.map((key) => (
          <DefaultText key={key} title={strings(key)} style={styles.text} />
        ))}
      </ScrollView>
      <EdgeBadge size={BADGE} color={COLORS.primary}>
        <Icon name="information-outline" size={40} color={COLORS.whiteText} />
      </EdgeBadge>
      <IconButton
        name="close"
        size={24}
        color={COLORS.grayColor}
        label={strings('close')}
        hitSlop={{ top: 50, bottom: 50, left: 50, right: 100 }}
        onPress={_onClose}
        style={styles.close}
      />
    </View>
  </Popup>
);

const BADGE = 72;

const styles = StyleSheet.create({
  box: { flexShrink: 1, marginTop: BADGE / 2, maxWidth: 420, borderRadius: 14, backgroundColor: 'white' },
  texts: { paddingHorizontal: 25, paddingTop: 60, paddingBottom: 35, gap: 15 },
  text: { color: COLORS.sidetitle, fontFamily: FONTS.fontDefault, fontSize: FONTSIZE.categoryText, lineHeight: 24 },
  bold: { fontFamily: FONTS.SFUITextBold },
  close: { position: 'absolute', top: 0, right: 0 },
});
