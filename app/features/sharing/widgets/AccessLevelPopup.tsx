import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText, PopUpCard } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { Popup } from '../../../widgets/Popup';
import { Touchable } from '../../../widgets/Touchable';
import { type ContentLevel, EDITOR, NO_ACCESS, VIEW_ONLY } from '../access';

const LEVELS = [
  { level: EDITOR, icon: 'pencil', key: 'editor' },
  { level: VIEW_ONLY, icon: 'eye-outline', key: 'view_only' },
  { level: NO_ACCESS, icon: 'lock-outline', key: 'no_access' },
] as const;

export const levelLabel = (level: ContentLevel): string =>
  strings(LEVELS.find((entry) => entry.level === level)?.key ?? 'no_access');

interface AccessLevelPopupProps {
  visible: boolean;
  title: string;
  description: string;
  level: ContentLevel;
  onChoose: (level: ContentLevel) => void;
  onClose: () => void;
}

/** Chooses one of three levels of access. */
export const AccessLevelPopup = ({ visible, title, description, level, onChoose, onClose }: AccessLevelPopupProps) => (
  <Popup visible={visible} label={title} entrance="drop" firm onClose={onClose}>
    <PopUpCard close onPressClose={onClose} style={styles.card}>
      <DefaultText title={title} role="heading" aria-level={1} style={styles.title} />
      <DefaultText title={description} style={styles.description} />
      <View role="radiogroup" aria-label={title} style={styles.cards}>
        {LEVELS.map((entry) => {
          const chosen = entry.level === level;
          const color = chosen ? COLORS.hamburgerBlue : COLORS.subtext;
          return (
            <Touchable
              key={entry.level}
              role="radio"
              label={strings(entry.key)}
              aria-checked={chosen}
              onPress={() => {
                onChoose(entry.level);
                onClose();
              }}
              style={[styles.level, chosen && styles.chosen]}
            >
              <Icon name={entry.icon} size={28} color={color} />
              <DefaultText title={strings(entry.key)} style={[styles.levelText, { color }]} />
            </Touchable>
          );
        })}
      </View>
    </PopUpCard>
  </Popup>
);

const styles = StyleSheet.create({
  card: { width: 420, maxWidth: '100%', borderRadius: 12 },
  title: {
    fontSize: FONTSIZE.fontSize18,
    fontFamily: FONTS.SFUITextSemiBold,
    color: COLORS.titleText,
    textAlign: 'center',
  },
  description: { marginVertical: 14, fontSize: FONTSIZE.subTitleSize, color: COLORS.slateGray, textAlign: 'center' },
  cards: { flexDirection: 'row', gap: 8, marginBottom: 8 },
  level: {
    flex: 1,
    minHeight: 92,
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    borderWidth: 1.5,
    borderColor: COLORS.separator,
    borderRadius: 10,
  },
  chosen: { borderColor: COLORS.primary, backgroundColor: COLORS.aliceBlue },
  levelText: { fontSize: FONTSIZE.categoryText, fontFamily: FONTS.SFUITextMedium, textAlign: 'center' },
});
