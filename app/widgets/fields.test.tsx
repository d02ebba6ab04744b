/*
 * Checks the form fields from the outside, by what they show and what they store. Bound plays the
 * form where a value has to come back to the field after a change; elsewhere the test passes the
 * value itself and renders again to act as a form that changes.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { DatePickerWrapper } from './DatePickerWrapper';
import { Bound } from './gallery/Bound';
import { InputValidator } from './InputValidator';
import { LayerHost } from './layers/LayerHost';
import { MaterialDesignTextInput } from './MaterialDesignTextInput';

/**
 * 40 characters, so that cutting after 28 leaves something out.
 */
const NAME = 'Maximiliana Alexandra Theodora Josephine';

it('shortens a long text only while nobody edits it', () => {
  const onStored = jest.fn();
  render(
    <Bound start={NAME} onStored={onStored}>
      {(field) => <MaterialDesignTextInput {...field} placeholder="Name" showLimitedText />}
    </Bound>,
  );
  const field = screen.getByLabelText('Name');
  // A function, because the screen has to be searched anew after each event. Hidden elements are
  // included, as the query would otherwise pass over text that is kept from assistive technology.
  const short = () => screen.queryByText(`${NAME.slice(0, 28)}...`, { includeHiddenElements: true });
  expect(short()).toBeTruthy();

  fireEvent(field, 'focus');
  expect(short()).toBeNull();
  fireEvent.changeText(field, `${NAME}!`);
  fireEvent(field, 'blur');
  expect(short()).toBeTruthy();
  expect(field.props.value).toBe(`${NAME}!`); // whole, whatever is shown
  // A single call: gaining and losing the focus store nothing, and the shortened text never
  // reaches the form.
  expect(onStored.mock.calls).toEqual([[`${NAME}!`]]);
});

it('follows its form except while it is typed in', () => {
  const field = (value: string) => (
    <InputValidator input={{ value, onChange: jest.fn() }} meta={{}} placeholder="Answer" />
  );
  const { rerender } = render(field('old'));
  rerender(field('loaded'));
  expect(screen.getByLabelText('Answer').props.value).toBe('loaded');

  // The mocked onChange keeps nothing and the form still says otherwise, so "typed" can only come
  // from the field's own text.
  fireEvent(screen.getByLabelText('Answer'), 'focus');
  fireEvent.changeText(screen.getByLabelText('Answer'), 'typed');
  rerender(field('loaded again'));
  expect(screen.getByLabelText('Answer').props.value).toBe('typed');
});

it('shows its error after the form has been submitted', () => {
  // Value and error are the same in both renders; touched alone decides whether the message shows.
  const field = (touched: boolean) => (
    <InputValidator input={{ value: '', onChange: jest.fn() }} meta={{ touched, error: 'Required' }} />
  );
  const { rerender } = render(field(false));
  expect(screen.queryByText('Required')).toBeNull();
  rerender(field(true));
  expect(screen.getByText('Required')).toBeTruthy();
});

it.each([
  ['en', 'March 5th, 2021'],
  ['es', 'Marzo 5, 2021'],
])('writes a date out in the language "%s", and stores the day', (language, shown) => {
  // The form holds the day as year, month and day, whatever the language on the screen.
  const kept = '2021-03-05';
  const onStored = jest.fn();
  render(
    <Bound start={kept} onStored={onStored}>
      {(field) => <DatePickerWrapper {...field} language={language} />}
    </Bound>,
    { wrapper: LayerHost },
  );
  expect(screen.getByText(shown)).toBeTruthy();

  // The picker begins at the stored date; confirming it as it is stores the same day.
  fireEvent.press(screen.getByText(shown));
  // Nothing is chosen before confirming, so a shift by a time zone on the way into the picker and
  // back would show as another day.
  fireEvent.press(screen.getByText('Confirm'));
  expect(onStored).toHaveBeenCalledWith(kept);
});
