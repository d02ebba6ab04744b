import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { DefaultText } from '../../../widgets';
import { BackButton } from '../../../widgets/BackButton';
import type { HeldClass } from '../records';
import { ChatPicture, chatTitle } from './chatLook';
import type { ChatKind } from './chats';

interface ChatHeaderProps {
  selectedClass: HeldClass;
  kind: ChatKind;
  onBack: () => void;
}

export function ChatHeader({ selectedClass, kind, onBack }: ChatHeaderProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: top + 10 }]}>
      <BackButton onPress={onBack} />
      <ChatPicture selectedClass={selectedClass} kind={kind} size={40} />
      <DefaultText
        role="heading"
        aria-level={1}
        title={chatTitle(selectedClass, kind)}
        numberOfLines={1}
        style={styles.title}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingBottom: 10,
    paddingHorizontal: 12,
    backgroundColor: COLORS.primary,
  },
  title: { flex: 1, color: 'white', fontSize: FONTSIZE.titleSizeHeading, fontFamily: FONTS.SFUITextBold },
});
