import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FONTS, FONTSIZE } from '../../../config/constants';
import { DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';

interface InvitingCardProps {
  title: string;
  colors: [string, string];
  /** Stands in a white circle. */
  badge: ReactNode;
  children: ReactNode;
  onPress: () => void;
}

/** Invites to keep the child's records up to date. */
export const InvitingCard = ({ title, colors, badge, children, onPress }: InvitingCardProps) => (
  <Touchable onPress={onPress}>
    <LinearGradient colors={colors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.card}>
      <DefaultText title={title} style={styles.title} />
      <View style={styles.row}>
        <View style={styles.badge}>{badge}</View>
        <View style={styles.line} />
        <View style={styles.content}>{children}</View>
      </View>
    </LinearGradient>
  </Touchable>
);

interface InvitationProps {
  title: string;
  text: string;
  fontScaling?: boolean;
}

export const Invitation = ({ title, text, fontScaling }: InvitationProps) => (
  <>
    <DefaultText title={title} fontScaling={fontScaling} style={styles.invitation} />
    <DefaultText title={text} fontScaling={fontScaling} style={styles.text} />
  </>
);

const styles = StyleSheet.create({
  card: { minHeight: 130, borderRadius: 10, padding: 12, gap: 6 },
  title: { color: 'white', fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.subTitleSize },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: {
    width: 68,
    height: 68,
    borderRadius: 34,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
  line: { width: 1, height: 60, backgroundColor: 'white' },
  content: { flex: 1, gap: 4 },
  invitation: {
    color: 'white',
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: FONTSIZE.subTitleSize,
    lineHeight: FONTSIZE.subTitleSize * 1.3,
  },
  text: { color: 'white', fontSize: FONTSIZE.bodyText },
});
