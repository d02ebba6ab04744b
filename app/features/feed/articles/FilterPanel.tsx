import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { _wl_categories } from '../../../config/catalogue/categories';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { isTablet } from '../../../platform/device';
import { CategoryImage, DefaultText, Line } from '../../../widgets';
import { AutocompleteInput, FIELD_HEIGHT } from '../../../widgets/AutocompleteInput';
import { Icon } from '../../../widgets/icons/Icon';
import { LIST_LOOK, ModalDropdown } from '../../../widgets/ModalDropdown';
import { StatusText } from '../../../widgets/StatusText';
import { Touchable } from '../../../widgets/Touchable';
import { type ArticleTag, onChangeCategory } from '../category';
import { findKeyword, getCategory } from './filter';

interface FilterPanelProps {
  tag?: ArticleTag;
  onTag: (tag?: ArticleTag) => void;
}

/** Narrows the articles by category and keyword. */
export const FilterPanel = ({ tag, onTag }: FilterPanelProps) => (
  <View style={styles.panel}>
    <DefaultText title={strings('filter_by_without_colon')} style={styles.heading} />
    <CategoryChoice />
    <TagSearch tag={tag} onTag={onTag} />
  </View>
);

function CategoryChoice() {
  const dispatch = useAppDispatch();
  const language = useAppSelector((state) => state.language.language);
  const category = useAppSelector((state) => getCategory(state.category.category, language));
  return (
    <ModalDropdown
      renderCategory
      label={strings('filter_by_without_colon')}
      category={category}
      options={_wl_categories.map((entry) => ({ id: entry.id, name: entry.language[language] }))}
      onSelect={({ name }) => dispatch(onChangeCategory(name))}
      dropdownStyle={styles.options}
    >
      <View style={styles.choice}>
        <CategoryImage category={category} size={isTablet ? 20 : 15} />
        <DefaultText title={category} numberOfLines={1} style={styles.category} />
        <Icon name="chevron-down" size={28} color={COLORS.headerBlur} />
      </View>
    </ModalDropdown>
  );
}

/** Suggests tags while the parent types. Going back to the field drops the chosen one. */
function TagSearch({ tag, onTag }: FilterPanelProps) {
  const tags = useAppSelector((state) => state.category.tags);
  const [query, setQuery] = useState('');
  const change = (text: string) => {
    setQuery(text);
    if (text === '' && tag) onTag();
  };
  const choose = (chosen: ArticleTag) => {
    Keyboard.dismiss();
    setQuery(chosen.name);
    onTag(chosen);
  };
  const found = tag ? [] : findKeyword(query, tags);
  const isUnknown = !tag && tags.length > 0 && found.length === 0 && query.trim() !== '';
  return (
    <>
      <AutocompleteInput
        placeholder={strings('search_by_category')}
        autoCapitalize="none"
        autoCorrect={false}
        defaultValue={query}
        data={found}
        onChangeText={change}
        onFocus={() => change('')}
        _clearText={() => change('')}
        containerStyle={FIELD_HEIGHT}
        listStyle={styles.suggestions}
        renderItem={({ item }) => (
          <Touchable onPress={() => choose(item)}>
            <DefaultText title={item.name} style={styles.suggestion} />
            <Line />
          </Touchable>
        )}
      />
      <StatusText title={isUnknown ? strings('no_class_found') : undefined} style={styles.unknown} />
    </>
  );
}

const styles = StyleSheet.create({
  panel: { zIndex: 1, gap: 8, paddingTop: 12 },
  heading: { fontSize: FONTSIZE.subTitleSize, fontFamily: FONTS.SFUITextMedium, color: COLORS.headerBlur },
  choice: {
    height: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 12,
    paddingRight: 8,
    borderWidth: 1,
    borderColor: COLORS.borderColor,
    borderRadius: 4,
    backgroundColor: 'white',
  },
  category: { flex: 1, fontSize: FONTSIZE.subTitleSize, color: COLORS.titleText },
  options: { ...LIST_LOOK, left: 15, right: 15 },
  suggestions: { maxHeight: 300 },
  unknown: { fontSize: FONTSIZE.subTitleSize, color: COLORS.titleText },
  suggestion: { paddingHorizontal: 12, paddingVertical: 12, fontSize: FONTSIZE.subTitleSize },
});
