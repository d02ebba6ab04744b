import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppDispatch } from '../../../core/store/hooks';
import { Card, DefaultText, Line, ProgressSpinner } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { IconButton, Touchable } from '../../../widgets/Touchable';
import { updatedTdPgmExpTileShownDate } from '../../accounts/userActions';
import { DAILY_GOAL } from '../progress';

interface DailyProgramStickyCardProps {
  kidName: string;
  /** Today's completion in per cent of the goal. */
  value?: number;
  onStart: () => void;
  onInfoClick: () => void;
}

/** Invites to today's program, once a day, before its pages are shown. */
export function DailyProgramStickyCard({ kidName, value = 0, onStart, onInfoClick }: DailyProgramStickyCardProps) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(updatedTdPgmExpTileShownDate());
  }, [dispatch]);
  return (
    <Card style={styles.card}>
      <View style={styles.heading}>
        <DefaultText role="heading" aria-level={2} title={strings('daily_program_text')} style={styles.title} />
        <IconButton
          name="information-outline"
          size={20}
          color={COLORS.subHeaderBlur}
          label={strings('about')}
          onPress={onInfoClick}
        />
      </View>
      <Line />
      <DefaultText
        fontScaling={false}
        title={strings('today_play_activity', { name: kidName })}
        style={[styles.text, styles.play]}
      />
      <View style={styles.goal}>
        <DefaultText
          fontScaling={false}
          title={strings('complete_activity_per_day')}
          style={[styles.text, styles.goalText]}
        />
        <ProgressSpinner
          value={value}
          valueString={`${Math.round((value * DAILY_GOAL) / 100)}/${DAILY_GOAL}`}
          shadowColor="#C5D0E6"
          picture={require('../../../../src/assets/images/v4/progressGraphicActivity.png')}
          style={styles.count}
        />
      </View>
      <Touchable style={styles.start} onPress={onStart}>
        <DefaultText fontScaling={false} title={strings('start_text')} style={styles.startLabel} />
        <Icon name="chevron-down" color={COLORS.whiteText} size={24} />
      </Touchable>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 20, marginVertical: 12, padding: 0, borderRadius: 12, overflow: 'hidden' },
  heading: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  title: { fontFamily: FONTS.SFUITextBold, color: COLORS.primary, fontSize: FONTSIZE.titleSizeHeading },
  text: { color: COLORS.sidetitle, fontSize: FONTSIZE.categoryText },
  play: { margin: 16, marginBottom: 0, fontFamily: FONTS.SFUITextMedium },
  goal: { flexDirection: 'row', alignItems: 'center', padding: 16, gap: 12 },
  goalText: { flex: 1 },
  count: { padding: 0, fontSize: FONTSIZE.fontSize10 },
  start: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    backgroundColor: COLORS.grossMotorTint,
  },
  startLabel: { color: COLORS.whiteText, fontFamily: FONTS.SFUITextSemiBold },
});
