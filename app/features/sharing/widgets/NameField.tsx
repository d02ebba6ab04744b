import { useEffect, useState } from 'react';
import { type BlurEvent, StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { onBackAction } from '../../../platform/backAction';
import { isWeb } from '../../../platform/device';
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
  const [isInUse, setInUse] = useState(false); // the list of people lies over the next field
  const offered = !flow.itemClick && isInUse ? findPeople(flow.name, people) : [];
  const isOpen = offered.length > 0;
  useEffect(() => {
    if (!isOpen) return;
    return onBackAction(() => {
      setInUse(false);
      return true;
    });
  }, [isOpen]);
  return (
    <View
      style={[styles.above, locked && styles.locked]}
      onFocus={() => setInUse(true)}
      onBlur={(event) => setInUse(staysInside(event))}
    >
      <AutocompleteInput
        familyShare
        editable={!locked}
        placeholder={strings('name_text')}
        defaultValue={flow.name}
        onChangeText={(text) => {
          setInUse(true);
          onChange(named(flow, text));
        }}
        autoCapitalize="none"
        autoCorrect={false}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        data={offered}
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

/** In a browser the people offered can have the focus, too. */
const staysInside = ({ currentTarget, relatedTarget }: BlurEvent & { relatedTarget?: unknown }) =>
  isWeb && (currentTarget as unknown as Node).contains(relatedTarget as Node | null);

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
