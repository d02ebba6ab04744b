import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { AutocompleteInput, FIELD_HEIGHT } from '../../../widgets/AutocompleteInput';
import { FieldError } from '../../../widgets/FieldError';
import { Touchable } from '../../../widgets/Touchable';
import { findPeople } from '../people';
import type { SharedUserRecord } from '../sharedUsers';
import { named, type ShareFlow } from '../shareFlow';

interface NameFieldProps {
  flow: ShareFlow;
  people: readonly SharedUserRecord[];
  locked: boolean;
  onChange: (flow: ShareFlow) => void;
  onPick: (person: SharedUserRecord) => void;
}

/** The person's name. While it is typed, people the user knows are offered. */
export function NameField({ flow, people, locked, onChange, onPick }: NameFieldProps) {
  const [focused, setFocused] = useState(false);
  return (
    <View style={[styles.above, locked && styles.locked]}>
      <AutocompleteInput
        familyShare
        editable={!locked}
        placeholder={strings('name_text')}
        defaultValue={flow.name}
        onChangeText={(text) => onChange(named(flow, text))}
        autoCapitalize="none"
        autoCorrect={false}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        data={flow.itemClick ? [] : findPeople(flow.name, people)}
        renderItem={({ item }) => (
          <Touchable onPress={() => onPick(item)} style={styles.suggestion}>
            <DefaultText title={item.name} numberOfLines={1} style={styles.suggestionText} />
          </Touchable>
        )}
        listStyle={styles.suggestions}
        containerStyle={FIELD_HEIGHT}
        inputContainerStyle={[styles.frame, focused && styles.focused]}
        customStyles={styles.text}
      />
      <FieldError error={flow.settingsError.name ? strings('invalid_name_required') : undefined} background="white" />
    </View>
  );
}

const styles = StyleSheet.create({
  above: { zIndex: 1 },
  locked: { opacity: 0.3 },
  frame: { borderColor: COLORS.InputColor },
  focused: { borderColor: COLORS.primary },
  text: { height: 46, fontSize: 16 },
  suggestions: { maxHeight: 220 },
  suggestion: { paddingHorizontal: 12, borderBottomWidth: 1, borderColor: COLORS.separator },
  suggestionText: { fontSize: FONTSIZE.titleSizeHeading, color: COLORS.titleText },
});
