import { useEffect } from 'react';
import { Alert } from 'react-native';
import { endAlert, useCurrentAlert } from '../platform/alert';
import { whenLayersRest } from '../platform/layersAtRest';

/** Gives the alerts to the system, one after the other. The root component contains it once. */
export function AlertHost() {
  const alert = useCurrentAlert();
  useEffect(() => {
    if (!alert) return;
    const { id, title, message, buttons, cancelable } = alert;
    whenLayersRest().then(() =>
      Alert.alert(
        title,
        message,
        buttons.map((button) => ({ ...button, onPress: () => endAlert(id, button) })),
        { cancelable, onDismiss: () => endAlert(id) },
      ),
    );
  }, [alert]);
  return null;
}
