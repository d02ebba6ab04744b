/*
 * Checks that a layer whose content throws while it is drawn is taken away with a notice, while
 * the page that opened it stays and gets its state back.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { currentLayers } from '../../core/layers';
import { Text } from '../texts';
import { Layer } from './Layer';
import { LayerHost } from './LayerHost';

function Broken(): never {
  throw new Error('nothing to draw');
}

function Page() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Text onPress={() => setOpen(true)}>{isOpen ? 'Opening' : 'Open'}</Text>
      <Layer visible={isOpen} label="Review" onLeave={() => setOpen(false)}>
        {() => <Broken />}
      </Layer>
    </>
  );
}

it('closes a layer that cannot be drawn, and leaves the screen below it', () => {
  // React reports even a caught error on the console, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  render(<Page />, { wrapper: LayerHost });
  fireEvent.press(screen.getByText('Open'));
  // "Open" instead of "Opening" shows that `onLeave` has reset the page's state, not just that the
  // layer is gone.
  expect(screen.getByText('Open')).toBeTruthy();
  expect(screen.getByText('Something went wrong')).toBeTruthy();
  expect(currentLayers()).toEqual([]);
});
