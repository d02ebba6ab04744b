import type { ReactElement } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings, type TextKey } from '../../../config/strings';
import { useFrontSelector } from '../../../core/store/useFrontSelector';
import { DefaultText } from '../../../widgets';
import type { Report } from '../../children/rights';
import { areKidsKnown, selectedKid } from '../../children/selectors';
import { KidsAwaited } from '../../children/widgets/KidsAwaited';
import { isLocked } from '../selectors';

const LOCKED: Record<Report, TextKey> = {
  milestones: 'no_access_milestone_report',
  activities: 'no_access_activity_report',
  growth: 'no_access_vital_report',
};

interface ChildReportProps {
  report: Report;
  children: ReactElement;
}

/** A report on the selected child, if the user may see it. It counts nothing before the children are known. */
export function ChildReport({ report, children }: ChildReportProps) {
  const isClosed = useFrontSelector(isLocked(report));
  const isAwaited = useFrontSelector((state) => !selectedKid(state) && !areKidsKnown(state));
  if (isAwaited) {
    return (
      <View style={styles.cover}>
        <KidsAwaited />
      </View>
    );
  }
  if (!isClosed) return children;
  return (
    <View style={styles.cover}>
      <Image source={require('../../../../src/assets/images/v4/lockedGraphic.png')} style={styles.picture} />
      <DefaultText title={strings(LOCKED[report])} style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 13, backgroundColor: COLORS.background },
  picture: { width: 70, height: 70 },
  text: { textAlign: 'center', fontSize: FONTSIZE.titleSize, color: COLORS.dropDownText },
});
