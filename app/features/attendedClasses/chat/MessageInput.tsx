import { StyleSheet } from 'react-native';
import { COLORS, FONTS } from '../../../config/constants';
import { TextInput } from '../../../widgets/texts';

interface MessageInputProps {
  textMessage: string;
  onChangeText: (text: string) => void;
  /** The keyboard's send key. */
  sendSubmit: () => void;
  onFocus: () => void;
}

const PLACEHOLDER = 'Type a message here...';

export const MessageInput = ({ textMessage, onChangeText, sendSubmit, onFocus }: MessageInputProps) => (
  <TextInput
    value={textMessage}
    onChangeText={onChangeText}
    onSubmitEditing={sendSubmit}
    submitBehavior="submit" // the keyboard stays for the next message
    blurOnSubmit={false} // the same for browsers
    onFocus={onFocus}
    placeholder={PLACEHOLDER}
    placeholderTextColor={COLORS.gray_text_color}
    aria-label={PLACEHOLDER}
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
