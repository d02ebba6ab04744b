import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { reportPage } from '../../../core/analytics/report';
import { useAppDispatch } from '../../../core/store/hooks';
import { isTablet } from '../../../platform/device';
import { DefaultText } from '../../../widgets';
import { Popup } from '../../../widgets/Popup';
import { IconButton } from '../../../widgets/Touchable';

interface ActivityHelperProps {
  activityLabel: string;
  showActivityHelper: boolean;
  _onClose: () => void;
}

/** Tells how long to do an activity, and how the daily program is meant. */
export const ActivityHelper = ({ activityLabel, showActivityHelper, _onClose }: ActivityHelperProps) => (
  <Popup visible={showActivityHelper} label={strings('136')} onClose={_onClose} dim={0.56} style={styles.card}>
    <IconButton
      name="close"
      size={isTablet ? 35 : 30}
      color={COLORS.grayColor}
      label={strings('close')}
      onPress={_onClose}
      style={styles.close}
    />
    <ScrollView tabIndex={0} contentContainerStyle={styles.texts}>
      <Texts activityLabel={activityLabel} />
    </ScrollView>
  </Popup>
);

function Texts({ activityLabel }: { activityLabel: string }) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(reportPage('wl_page_info'));
  }, [dispatch]);
  return (
    <>
      <DefaultText role="heading" aria-level={1} title={strings('136')} style={styles.heading} />
      {[activityLabel, strings('138'), strings('139'), strings('140')].filter(Boolean).map((text) => (
        <DefaultText key={text} title={text} style={styles.text} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  card: { width: isTablet ? 480 : 340, borderRadius: 8, backgroundColor: 'white' },
  close: { alignSelf: 'flex-end', margin: 4 },
  texts: { gap: 12, paddingHorizontal: 20, paddingBottom: 24 },
  heading: {
    textAlign: 'center',
    color: COLORS.reminder_text,
    fontFamily: FONTS.SFUITextBold,
    fontSize: isTablet ? FONTSIZE.fontSize20 : FONTSIZE.headerTitle,
  },
  text: { color: COLORS.black, fontSize: FONTSIZE.subTitleSize, lineHeight: FONTSIZE.subTitleSize * 1.4 },
});
