/*
 * Checks that alerts reach the system one at a time, in the order they were asked for.
 * `Alert.alert` is mocked, so its recorded calls tell what was shown, and `press` answers the
 * latest one.
 */
import { act, render } from '@testing-library/react-native';
import { Alert, type AlertButton } from 'react-native';
import { showAlert } from '../platform/alert';
import { AlertHost } from './AlertHost';

const system = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
const shown = () => system.mock.calls.map(([title]) => title);
const press = (text: string) => {
  const buttons = system.mock.lastCall?.[2] as AlertButton[];
  // Async, because the host waits for a promise before it shows the next alert.
  return act(async () => buttons.find((button) => button.text === text)?.onPress?.());
};

it('shows alerts one after the other, also those that an answer brings', async () => {
  render(<AlertHost />);
  await act(async () => {
    showAlert('Delete?', '', [{ text: 'No' }, { text: 'Yes', onPress: () => showAlert('Deleted') }]);
    showAlert('Offline');
  });
  expect(shown()).toEqual(['Delete?']);
  await press('Yes');
  expect(shown()).toEqual(['Delete?', 'Offline']);
  await press('OK');
  expect(shown()).toEqual(['Delete?', 'Offline', 'Deleted']);
});
