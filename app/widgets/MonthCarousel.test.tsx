/*
 * Checks that the carousel offers assistive technology a single adjustable control.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { stops } from '../../test/stops';
import { MonthCarousel } from './MonthCarousel';

// Timers take the place of the idle callbacks, set before anything renders.
Object.assign(globalThis, { requestIdleCallback: setTimeout, cancelIdleCallback: clearTimeout });

const ENTRIES = [{ label: '0' }, { label: '1' }, { label: 'All Ages', unit: '' }];

it('is one stop that goes on by steps, and says where it stands', () => {
  const onChange = jest.fn();
  render(<MonthCarousel entries={ENTRIES} index={1} onChange={onChange} />);
  expect(stops()).toEqual(['By Age']);
  const strip = screen.getByLabelText('By Age');
  expect(strip.props['aria-valuetext']).toBe('1 month');
  for (const actionName of ['increment', 'decrement']) {
    fireEvent(strip, 'accessibilityAction', { nativeEvent: { actionName } });
  }
  // Both steps start from 1, as the mock never changes `index`.
  expect(onChange.mock.calls).toEqual([[2], [0]]);
});
