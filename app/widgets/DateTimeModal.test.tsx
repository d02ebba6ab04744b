/*
 * Draws the Android dialog twice with different callbacks. It must be opened once only, and its
 * answer must reach the callback of the latest drawing.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { act, render } from '@testing-library/react-native';
import { DateTimeModal } from './DateTimeModal';

// Makes DateTimeModal choose its Android branch; the rest of the module stays real.
jest.mock('../platform/device', () => ({ ...jest.requireActual('../platform/device'), isIOS: false }));

it("leaves Android's dialog alone while the form below it is drawn anew", async () => {
  const open = jest.spyOn(DateTimePickerAndroid, 'open').mockImplementation(() => undefined);
  jest.spyOn(DateTimePickerAndroid, 'dismiss').mockResolvedValue(true);
  const answers: string[] = [];
  const dialog = (drawing: string) => (
    <DateTimeModal
      isVisible
      date={new Date(2024, 6, 14)}
      header=""
      confirmText=""
      cancelText=""
      onCancel={() => undefined}
      onConfirm={(date) => answers.push(`${drawing} ${date.getFullYear()}`)}
    />
  );
  const form = render(dialog('first'));
  // The dialog is not opened during the render itself, so pending work has to finish first.
  await act(async () => undefined);
  form.rerender(dialog('last'));
  await act(async () => undefined);
  expect(open).toHaveBeenCalledTimes(1);
  expect(open.mock.calls[0]?.[0].value).toEqual(new Date(2024, 6, 14, 12)); // its midnight may be another day's
  // Answers through the options of the first drawing, which must still lead to the last
  // `onConfirm`.
  open.mock.calls[0]?.[0].onValueChange?.({} as never, new Date(2025, 4, 6));
  expect(answers).toEqual(['last 2025']);
});
