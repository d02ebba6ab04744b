import { useState } from 'react';
import {
  Image,
  type NativeSyntheticEvent,
  StyleSheet,
  type TextInputKeyPressEventData,
  type TextStyle,
  View,
} from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { isWeb } from '../../../platform/device';
import { TOUCH_SIZE, Touchable } from '../../../widgets/Touchable';
import { TextInput } from '../../../widgets/texts';

const arrow = require('../../../../src/assets/images/v4/send.png');

interface MessageFieldProps {
  value: string;
  onChange: (text: string) => void;
  onSend: () => void;
}

/** Grows with the text. The return key sends. */
export function MessageField({ value, onChange, onSend }: MessageFieldProps) {
  const [focused, setFocused] = useState(false);
  /** Browsers put a new line into a field of several lines. */
  const sendByKey = (event: NativeSyntheticEvent<TextInputKeyPressEventData>) => {
    const { key, shiftKey, isComposing } = event.nativeEvent as unknown as KeyboardEvent;
    if (!isWeb || key !== 'Enter' || shiftKey || isComposing) return;
    event.preventDefault();
    onSend();
  };
  return (
    <View style={[styles.bar, focused && styles.focused]}>
      <TextInput
        value={value}
        onChangeText={onChange}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        onKeyPress={sendByKey}
        onSubmitEditing={onSend}
        submitBehavior="submit"
        returnKeyType="send"
        multiline
        numberOfLines={isWeb ? 1 : undefined} // on phones as many as it ever grows to
        placeholder={strings('start_typing')}
        placeholderTextColor={COLORS.slateGray}
        aria-label={strings('start_typing')}
        style={[styles.field, isWeb && GROWING]}
      />
      <Touchable label={strings('send')} onPress={onSend} style={styles.send}>
        <Image source={arrow} style={styles.arrow} resizeMode="contain" />
      </Touchable>
    </View>
  );
}

const GROWING = { fieldSizing: 'content' } as unknown as TextStyle;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    marginHorizontal: 12,
    marginVertical: 8,
    borderWidth: 1,
    borderColor: COLORS.InputBorder,
    borderRadius: 24,
    backgroundColor: COLORS.whiteText,
  },
  focused: { borderColor: COLORS.primary },
  field: {
    flex: 1,
    minWidth: 0,
    minHeight: TOUCH_SIZE,
    maxHeight: 120,
    paddingLeft: 18,
    paddingVertical: 12,
    color: COLORS.inputTextColor,
    fontFamily: FONTS.SFUITextRegular,
    fontSize: Math.max(FONTSIZE.subTitleSize, 16), // below, iPhones zoom the page in
    lineHeight: 20,
  },
  send: { alignItems: 'center', width: 52, height: TOUCH_SIZE },
  arrow: { width: 24, height: 24 },
});
