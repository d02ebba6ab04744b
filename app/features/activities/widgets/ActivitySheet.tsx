import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '../../../config/strings';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { BottomSheet } from '../../../widgets/BottomSheet';
import { NextPage } from '../../../widgets/NextPage';
import { IconButton } from '../../../widgets/Touchable';
import { setVideoThumbnailImages } from '../../program/setVideoThumbnailImages';
import { setActivityDetailsPage } from '../../sharing/invitationsActions';
import { ActivityDetails, type ActivityDetailsProps } from './ActivityDetails';

interface ActivitySheetProps extends ActivityDetailsProps {
  visible: boolean;
  /** The user's way out; a link takes `closeWithoutPopup`. */
  onClose: () => void;
}

const AFTER_THE_SCREEN = 500;

/** The details of the open activity in a sheet over the screen that opened it. */
export function ActivitySheet({ visible, onClose, ...details }: ActivitySheetProps) {
  const dispatch = useAppDispatch();
  const language = useAppSelector((state) => state.language.language);
  const activity = useAppSelector((state) => state.exercises.activity);
  // While the sheet is open, the app does not ask about invitations. That ends with the sheet, however it is closed.
  useEffect(() => {
    if (!visible) return;
    dispatch(setActivityDetailsPage(true));
    return () => {
      dispatch(setActivityDetailsPage(false));
    };
  }, [visible, dispatch]);
  // The table of pictures is large. Read now, it does not hold up the first opening.
  useEffect(() => {
    const timer = setTimeout(() => setVideoThumbnailImages(undefined), AFTER_THE_SCREEN);
    return () => clearTimeout(timer);
  }, []);
  return (
    <BottomSheet
      full
      visible={visible}
      label={activity.id ? (language === 'es' ? activity.title_es : activity.title) : strings('activities')}
      onClose={onClose}
      onLeave={details.closeWithoutPopup}
      header={
        <View style={styles.header}>
          <IconButton name="close" label={strings('close')} onPress={onClose} />
        </View>
      }
    >
      <NextPage>
        <ActivityDetails {...details} />
      </NextPage>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ header: { alignItems: 'flex-end', paddingRight: 6, marginTop: -16 } });
