import { StyleSheet, View } from 'react-native';
import { COLORS } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { fullName } from '../../classCatalogue/cardRules';
import { ClassPicture } from '../../classCatalogue/widgets/classParts';
import { TeacherPortrait } from '../../classCatalogue/widgets/TeacherPortrait';
import type { HeldClass } from '../records';
import type { ChatKind } from './chats';

interface ChatPictureProps {
  selectedClass: HeldClass;
  kind: ChatKind;
  size: number;
}

/** The class's picture for the talk of all, the instructor's for the talk of two. */
export const ChatPicture = ({ selectedClass, kind, size }: ChatPictureProps) =>
  kind === '1on1' ? (
    <TeacherPortrait teacher={selectedClass.teacher ?? {}} size={size} />
  ) : (
    <View style={[styles.round, { width: size, height: size, borderRadius: size / 2 }]}>
      <ClassPicture classObj={selectedClass} />
    </View>
  );

export const chatTitle = ({ teacher }: HeldClass, kind: ChatKind): string =>
  kind === '1on1' ? fullName(teacher ?? {}) : strings('chat_group');

const styles = StyleSheet.create({ round: { overflow: 'hidden', backgroundColor: COLORS.articleBg } });
