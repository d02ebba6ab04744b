import { fireEvent, render, screen } from '@testing-library/react-native';
import { PickerWrapper } from './PickerWrapper';

jest.mock('../platform/device', () => ({ ...jest.requireActual('../platform/device'), isIOS: false }));

const options = [
  { value: 1, text: 'Mother' },
  { value: 2, text: 'Father' },
  { value: 3, text: 'Aunt' },
];

it('takes a choice at once on Android', () => {
  const onDone = jest.fn();
  render(<PickerWrapper label="Relationship" options={options} selectedOption={1} onDone={onDone} />);
  const choose = (at: number) =>
    fireEvent(screen.getByLabelText('Relationship'), 'change', {
      nativeEvent: { newValue: options[at]?.value, newIndex: at },
    });
  choose(2);
  expect(onDone.mock.calls).toEqual([[3]]);
  choose(0);
  expect(onDone).toHaveBeenCalledTimes(1);
});
