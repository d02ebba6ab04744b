import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { COLORS, FONTS } from '../../../config/constants';
import type { GlyphName } from '../../../config/glyphs';
import { isTablet } from '../../../platform/device';
import { DefaultText, PopUpCard } from '../../../widgets';

interface BadgeCardProps {
  title: string;
  titleColor?: string;
  /** The badge over the upper edge: a category's own, or a glyph on a colour. */
  badge: { category: string | undefined } | { name: GlyphName; color: string };
  _onClose: () => void;
  children: ReactNode;
}

/** A popup's card with a round badge and a heading. Its popup takes `BADGE_SPACE`. */
export const BadgeCard = ({ title, titleColor = COLORS.titleText, badge, _onClose, children }: BadgeCardProps) => (
  <PopUpCard
    close
    onPressClose={_onClose}
    header
    customHeader
    isCustom={'name' in badge}
    top={-ABOVE}
    style={styles.card}
    {...badge}
  >
    <DefaultText role="heading" aria-level={2} title={title} style={[styles.title, { color: titleColor }]} />
    {children}
  </PopUpCard>
);

const ABOVE = isTablet ? 62 : 44;

export const BADGE_SPACE: ViewStyle = { paddingTop: ABOVE };

const styles = StyleSheet.create({
  card: { flexShrink: 1 },
  title: { marginTop: isTablet ? 24 : 12, marginBottom: 12, textAlign: 'center', fontFamily: FONTS.SFUITextSemiBold },
});
