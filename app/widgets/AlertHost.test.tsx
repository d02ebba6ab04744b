import { act, render } from '@testing-library/react-native';
import { Alert, type AlertButton } from 'react-native';
import { showAlert } from '../platform/alert';
import { AlertHost } from './AlertHost';

const system = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
const shown = () => system.mock.calls.map(([title]) => title);
const press = (text: string) => {
  const buttons = system.mock.lastCall?.[2] as AlertButton[];
  act(() => buttons.find((button) => button.text === text)?.onPress?.());
};

it('shows alerts one after the other, also those that an answer brings', () => {
  render(<AlertHost />);
  act(() => {
    showAlert('Delete?', '', [{ text: 'No' }, { text: 'Yes', onPress: () => showAlert('Deleted') }]);
    showAlert('Offline');
  });
  expect(shown()).toEqual(['Delete?']);
  press('Yes');
  expect(shown()).toEqual(['Delete?', 'Offline']);
  press('OK');
  expect(shown()).toEqual(['Delete?', 'Offline', 'Deleted']);
});
