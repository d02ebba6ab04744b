import { StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { languageArray } from '../../../config/options';
import { strings } from '../../../config/strings';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { DefaultText } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';
import { onLanguageChange } from '../languageActions';

/** The language of the account. The app itself changes only when the form is saved. */
export function LanguageTabs() {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector((state) => state.user.language);
  return (
    <View style={styles.box}>
      <DefaultText title={strings('please_select_your_preferred_language')} style={styles.question} />
      <View style={styles.tabs} role="tablist">
        {languageArray.map(({ value, text }) => {
          const selected = value === chosen;
          return (
            <Touchable
              key={value}
              role="tab"
              aria-selected={selected}
              onPress={() => dispatch(onLanguageChange(value))}
              style={[styles.tab, selected && styles.selected]}
            >
              {selected && <Icon name="check" size={16} color={COLORS.whiteText} />}
              <DefaultText title={text} style={[styles.text, selected && styles.selectedText]} />
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginVertical: 14, gap: 10 },
  question: { fontSize: FONTSIZE.subTitleSize, color: COLORS.slateGray },
  tabs: { flexDirection: 'row', borderRadius: 22, borderWidth: 1, borderColor: COLORS.primary, overflow: 'hidden' },
  tab: { flex: 1, flexDirection: 'row', gap: 6, alignItems: 'center', justifyContent: 'center' },
  selected: { backgroundColor: COLORS.hamburgerBlue },
  text: { fontSize: FONTSIZE.titleSize, color: COLORS.hamburgerBlue },
  selectedText: { color: COLORS.whiteText },
});
