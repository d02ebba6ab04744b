import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { BodyText, DefaultText } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';
import { ProgramCard } from './ProgramCard';

interface NoProgramCardProps {
  /** Why there is no program. */
  message?: string;
  onPressTitle: () => void;
  /** Offers to add a child. */
  onAddChild?: () => void;
  children?: ReactNode;
}

/** Takes the program's place while no child is selected, or while the child is too young for it. */
export const NoProgramCard = ({ message, onPressTitle, onAddChild, children }: NoProgramCardProps) => (
  <ProgramCard title={strings('119')} onPressTitle={onPressTitle}>
    <View style={styles.middle}>
      {message !== undefined && <BodyText title={message} style={styles.message} />}
      {children}
      {onAddChild && (
        <Touchable style={styles.add} onPress={onAddChild}>
          <Icon name="plus-circle-outline" size={24} color={COLORS.grossMotorTint} />
          <DefaultText title={strings('add_baby')} style={styles.addLabel} />
        </Touchable>
      )}
    </View>
  </ProgramCard>
);

const styles = StyleSheet.create({
  middle: { height: 250, alignItems: 'center', justifyContent: 'center', gap: 12, paddingHorizontal: 16 },
  message: { textAlign: 'center', color: COLORS.sidetitle, fontSize: FONTSIZE.titleSize },
  add: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  addLabel: { color: COLORS.grossMotorTint },
});
