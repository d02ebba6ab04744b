import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { IconButton } from '../../../widgets/Touchable';
import { TextInput } from '../../../widgets/texts';
import type { ClassSearch } from './useClassSearch';

export function SearchBar({ search }: { search: ClassSearch }) {
  const [isFocused, setFocused] = useState(false);
  return (
    <View style={[styles.bar, isFocused && styles.focused]}>
      <TextInput
        value={search.text}
        onChangeText={search.setText}
        onSubmitEditing={search.submit}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        placeholder={isFocused ? undefined : strings('search_text')}
        placeholderTextColor={COLORS.gray_text_color}
        aria-label={strings('search_text')}
        returnKeyType="search"
        autoCorrect={false}
        style={styles.field}
      />
      <IconButton
        name={search.isOpen ? 'close' : 'magnify'}
        size={22}
        color={COLORS.hamburgerBlue}
        label={strings(search.isOpen ? 'close' : 'search_text')}
        onPress={search.toggle}
        hitSlop={{ top: 10, bottom: 10, right: 14 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    marginTop: 12,
    borderWidth: 1,
    borderColor: COLORS.InputColor,
    borderRadius: 8,
    backgroundColor: 'white',
  },
  focused: { borderColor: COLORS.primary },
  field: {
    flex: 1,
    minWidth: 0, // browsers give it a width of its own
    minHeight: 42,
    paddingHorizontal: 12,
    color: COLORS.inputTextColor,
    fontSize: Math.max(FONTSIZE.titleSize, 16), // browsers zoom into fields with smaller texts
    fontFamily: FONTS.SFUITextRegular,
  },
});
