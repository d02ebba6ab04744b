import { StyleSheet, View } from 'react-native';
import { strings } from '../../../config/strings';
import { BottomSheet } from '../../../widgets/BottomSheet';
import { IconButton } from '../../../widgets/Touchable';
import { ActivityDetails, type ActivityDetailsProps } from './ActivityDetails';

interface ActivitySheetProps extends ActivityDetailsProps {
  visible: boolean;
  onClose: () => void;
}

/** The details of the open activity in a sheet over the screen that opened it. */
export const ActivitySheet = ({ visible, onClose, ...details }: ActivitySheetProps) => (
  <BottomSheet
    full
    visible={visible}
    label={strings('activities')}
    onClose={onClose}
    header={
      <View style={styles.header}>
        <IconButton name="close" label={strings('close')} onPress={onClose} />
      </View>
    }
  >
    <ActivityDetails {...details} />
  </BottomSheet>
);

const styles = StyleSheet.create({ header: { alignItems: 'flex-end', paddingRight: 6, marginTop: -16 } });
