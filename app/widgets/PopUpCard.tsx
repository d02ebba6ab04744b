import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getMilestoneColor } from '../config/catalogue/categoryLooks';
import { COLORS } from '../config/constants';
import type { GlyphName } from '../config/glyphs';
import { strings } from '../config/strings';
import { isTablet } from '../platform/device';
import { Card } from './Card';
import { CategoryImage } from './CategoryImage';
import { DefaultIcon } from './icons/DefaultIcon';
import { IconButton, TOUCH_SIZE } from './Touchable';

interface PopUpCardProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  close?: boolean;
  onPressClose?: () => void;
  /** A badge over the card's top edge: round with `customHeader`, else the picture `headerImage`. */
  header?: boolean;
  customHeader?: boolean;
  headerImage?: ImageSourcePropType;
  /** With `customHeader`: the glyph `name` on `color` instead of the category's own. */
  isCustom?: boolean;
  name?: GlyphName;
  color?: string;
  category?: string;
  language?: string;
  top?: ViewStyle['top'];
}

export function PopUpCard({ children, style, close = false, onPressClose, header = false, ...badge }: PopUpCardProps) {
  return (
    <Card style={style}>
      <View style={styles.topRow}>
        {close && (
          <IconButton
            name="close"
            size={isTablet ? 35 : 30}
            color={COLORS.grayColor}
            label={strings('close')}
            onPress={onPressClose}
            hitSlop={{ top: 5, bottom: 12, left: 50, right: 5 }} // taps beside the card must not close it
            style={styles.close}
          />
        )}
      </View>
      {children}
      {header && (badge.customHeader ? <RoundBadge {...badge} /> : <Avatar picture={badge.headerImage} />)}
    </Card>
  );
}

type BadgeProps = Pick<PopUpCardProps, 'isCustom' | 'name' | 'color' | 'category' | 'top'>;

function RoundBadge({ isCustom = false, name, color, category, top = '-10%' }: BadgeProps) {
  return (
    <View style={[styles.badgePlace, { top }]} pointerEvents="none">
      <View style={styles.badge}>
        <View style={[styles.badgeColour, { backgroundColor: isCustom ? color : getMilestoneColor(category) }]}>
          {isCustom ? (
            name && <DefaultIcon name={name} size={40} color="white" />
          ) : (
            <CategoryImage category={category} size={25} color="white" />
          )}
        </View>
      </View>
    </View>
  );
}

const Avatar = ({ picture }: { picture?: ImageSourcePropType }) => (
  <View style={[styles.badgePlace, { top: isTablet ? '-5%' : '-10%' }]} pointerEvents="none">
    <Image source={picture} style={styles.avatar} resizeMode="cover" />
  </View>
);

const BADGE = isTablet ? 112 : 80;
const BADGE_COLOUR = isTablet ? 80 : 60;
const AVATAR = 89;

const styles = StyleSheet.create({
  topRow: { minHeight: TOUCH_SIZE - 15, alignItems: 'flex-end' },
  close: { marginTop: -10, marginRight: -10 },
  badgePlace: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  badge: {
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    backgroundColor: 'white',
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 2px 4px rgba(0,0,0,0.12)',
  },
  badgeColour: {
    width: BADGE_COLOUR,
    height: BADGE_COLOUR,
    borderRadius: BADGE_COLOUR / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  avatar: {
    width: AVATAR,
    height: AVATAR,
    borderRadius: AVATAR / 2,
    borderWidth: 7,
    borderColor: 'white',
    boxShadow: `0 1px 4px ${COLORS.borderColor}`,
  },
});
