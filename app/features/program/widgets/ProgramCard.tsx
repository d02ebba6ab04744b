import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '../../../config/strings';
import { useAppSelector } from '../../../core/store/hooks';
import { LIVE } from '../../../platform/announce';
import { isTablet } from '../../../platform/device';
import { BodyText, Card, Line, TitleText } from '../../../widgets';
import HintCallout from '../../../widgets/HintCallout';
import { Touchable } from '../../../widgets/Touchable';
import { hasOutgrownProgram } from '../../children/ages';
import { selectedKid } from '../../children/selectors';

interface ProgramCardProps {
  title: string;
  subtitle?: string;
  /** Beside the title. */
  side?: ReactNode;
  minimized?: boolean;
  onPressTitle: () => void;
  children: ReactNode;
}

/** The frame of a page of the daily program: a title to tap for a hint, and the page's content. */
export function ProgramCard({ title, subtitle, side, minimized = false, onPressTitle, children }: ProgramCardProps) {
  return (
    <Card style={styles.card}>
      {/* The title is the control; a tap beside it, as on the day's circle, counts as well. */}
      <View style={styles.header} onStartShouldSetResponder={() => true} onResponderRelease={onPressTitle}>
        <Touchable style={[styles.title, { height: isTablet ? 90 : minimized ? 60 : 70 }]} onPress={onPressTitle}>
          <TitleText role="heading" aria-level={2} title={title} fontScaling={false} />
          {subtitle !== undefined && <BodyText title={subtitle} fontScaling={false} style={styles.subtitle} />}
        </Touchable>
        {side}
        <Callout />
      </View>
      <Line />
      {children}
    </Card>
  );
}

function Callout() {
  const { isVisiblePopover, isFeedExpanded } = useAppSelector((state) => state.kids);
  const kid = useAppSelector(selectedKid);
  return (
    <View style={isFeedExpanded ? styles.beside : styles.below} pointerEvents="none" {...LIVE}>
      {isVisiblePopover && (
        <HintCallout
          width={isFeedExpanded ? 220 : 180}
          arrowDirection={isFeedExpanded ? 'left' : 'up'}
          calloutText={strings(hasOutgrownProgram(kid) ? 'callout_text_older_kid' : 'callout_text')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, paddingVertical: 0, paddingHorizontal: 14 },
  header: { flexDirection: 'row', alignItems: 'center', zIndex: 1 },
  title: { flex: 1 },
  subtitle: { paddingHorizontal: 0 },
  beside: { position: 'absolute', top: 0, right: 45 },
  below: { position: 'absolute', top: 60, right: 0 },
});
