import { StyleSheet } from 'react-native';
import { COLORS, FONTS } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { TextInput } from '../../../widgets/texts';

interface MessageInputProps {
  textMessage: string;
  onChangeText: (text: string) => void;
  /** The keyboard's send key. */
  sendSubmit: () => void;
  onFocus: () => void;
}

export const MessageInput = ({ textMessage, onChangeText, sendSubmit, onFocus }: MessageInputProps) => (
  <TextInput
    value={textMessage}
    onChangeText={onChangeText}
    onSubmitEditing={sendSubmit}
    submitBehavior="submit" // the keyboard stays for the next message
    blurOnSubmit={false} // the same for browsers
    onFocus={onFocus}
    placeholder={strings('type_message')}
    placeholderTextColor={COLORS.gray_text_color}
    aria-label={strings('type_message')}
    returnKeyType="send"
    enterKeyHint="send"
    style={styles.field}
  />
);

const styles = StyleSheet.create({
  field: {
    minHeight: 44,
    maxHeight: 100,
    margin: 10,
    paddingHorizontal: 16,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: COLORS.InputBorder,
    backgroundColor: 'white',
    color: COLORS.titleText,
    fontSize: 16,
    fontFamily: FONTS.SFUITextRegular,
  },
});
