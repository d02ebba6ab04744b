import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';
import { type AccessChoice, type ContentLevel, isVitalsLocked, type UserType } from '../access';
import { AccessLevelPopup, levelLabel } from './AccessLevelPopup';

interface ContentSharingProps {
  type: UserType;
  choice: AccessChoice;
  onChange: (change: Partial<AccessChoice>) => void;
}

/** How far the person gets into the milestones and the growth entries. */
export function ContentSharing({ type, choice, onChange }: ContentSharingProps) {
  const [selected, setSelected] = useState<'access_content_milestones' | 'access_content_vitals'>(
    'access_content_milestones',
  );
  const [accessLevelPopup, setAccessLevelPopup] = useState(false);
  const open = (content: typeof selected) => {
    setSelected(content);
    setAccessLevelPopup(true);
  };
  const [title, description] =
    selected === 'access_content_milestones'
      ? [strings('milestone_access_popup_title'), strings('milestone_access_popup_desc')]
      : [strings('vital_access_popup_title'), strings('vital_access_popup_desc')];
  return (
    <View>
      <DefaultText title={strings('personalise_access')} style={styles.note} />
      <DefaultText title={strings('content_sharing')} role="heading" aria-level={3} style={styles.heading} />
      <ContentShareItems
        title={strings('milestones')}
        level={choice.access_content_milestones}
        onPress={() => open('access_content_milestones')}
      />
      <ContentShareItems
        title={strings('vitals_and_growth')}
        level={choice.access_content_vitals}
        locked={isVitalsLocked(type)}
        onPress={() => open('access_content_vitals')}
      />
      <AccessLevelPopup
        visible={accessLevelPopup}
        title={title}
        description={description}
        level={choice[selected]}
        onChoose={(level) => onChange({ [selected]: level })}
        onClose={() => setAccessLevelPopup(false)}
      />
    </View>
  );
}

interface ContentShareItemsProps {
  title: string;
  level: ContentLevel;
  locked?: boolean;
  onPress: () => void;
}

const ContentShareItems = ({ title, level, locked = false, onPress }: ContentShareItemsProps) => (
  <View style={[styles.row, locked && styles.locked]}>
    <DefaultText title={title} style={styles.title} />
    <Touchable label={`${title}, ${levelLabel(level)}`} disabled={locked} onPress={onPress} style={styles.level}>
      <DefaultText title={levelLabel(level)} style={styles.levelText} />
      <Icon name="chevron-down" size={20} color={COLORS.hamburgerBlue} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  note: {
    marginTop: 16,
    fontSize: FONTSIZE.subTitleSize,
    fontFamily: FONTS.fontDefaultItalic,
    color: COLORS.slateGray,
    textAlign: 'center',
  },
  heading: { marginTop: 16, fontSize: FONTSIZE.titleSizeHeading, fontFamily: FONTS.SFUITextSemiBold },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, borderBottomWidth: 1, borderColor: COLORS.separator },
  locked: { opacity: 0.4 },
  title: { flex: 1, fontSize: FONTSIZE.titleSize },
  level: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  levelText: { fontSize: FONTSIZE.titleSize, fontFamily: FONTS.SFUITextMedium, color: COLORS.hamburgerBlue },
});
