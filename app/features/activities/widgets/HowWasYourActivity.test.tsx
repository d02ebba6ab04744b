import { fireEvent, render, screen } from '@testing-library/react-native';
import { noMarks } from '../../children/marks';
import { HowWasYourActivity } from './HowWasYourActivity';

jest.mock('expo-video', () => ({}));

it('leaves an answer that the other parent has given meanwhile', () => {
  const [onAnswer, onClose] = [jest.fn(), jest.fn()];
  const entry = { ...noMarks(1, 7), a: 1 };
  render(<HowWasYourActivity kidName="Ada" entry={entry} day="2026-03-10" onAnswer={onAnswer} onClose={onClose} />);
  fireEvent.press(screen.getByLabelText('Too Easy'));
  expect([onAnswer.mock.calls, onClose.mock.calls.length]).toEqual([[], 1]);
  fireEvent.press(screen.getByLabelText('Too Difficult'));
  expect(onAnswer).toHaveBeenCalledWith('advanced', 1);
});
