import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { hasDynamicIsland, hasNotch } from '../../../platform/device';
import { DefaultText } from '../../../widgets';
import type { ChatKind } from '../../classCatalogue/chats';
import { BackButton } from '../../classEnrolment/widgets/BackButton';
import type { HeldClass } from '../records';
import { ChatPicture, chatTitle } from './chatLook';

interface ChatHeaderProps {
  selectedClass: HeldClass;
  kind: ChatKind;
  onBack: () => void;
}

export const ChatHeader = ({ selectedClass, kind, onBack }: ChatHeaderProps) => (
  <View style={styles.bar}>
    <BackButton onPress={onBack} />
    <ChatPicture selectedClass={selectedClass} kind={kind} size={40} />
    <DefaultText role="heading" title={chatTitle(selectedClass, kind)} numberOfLines={1} style={styles.title} />
  </View>
);

const NOTCH = hasDynamicIsland ? 59 : hasNotch ? 48 : 0;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: NOTCH + 10,
    paddingBottom: 10,
    paddingHorizontal: 12,
    backgroundColor: COLORS.primary,
  },
  title: { flex: 1, color: 'white', fontSize: FONTSIZE.titleSizeHeading, fontFamily: FONTS.SFUITextBold },
});
