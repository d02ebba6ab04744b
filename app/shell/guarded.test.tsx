import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { hideLaunchImage } from '../platform/launchImage';
import { Text } from '../widgets/texts';
import { guarded } from './guarded';

const mockGoBack = jest.fn();
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({
    addListener: () => () => undefined,
    getState: () => ({ type: 'stack', index: 1 }),
    goBack: mockGoBack,
  }),
}));

jest.mock('../platform/launchImage', () => ({ hideLaunchImage: jest.fn() }));

let isBroken = true;

function Fragile() {
  if (isBroken) throw new Error('a list without its data');
  return <Text>All classes</Text>;
}

const Guarded = guarded({ Fragile: () => Fragile }).Fragile();

it('keeps the error of a screen to itself until it can be drawn again', () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  render(
    <View>
      <Text>Menu</Text>
      <Guarded />
    </View>,
  );
  const tryAgain = () => fireEvent.press(screen.getByText(/Please try again/));
  expect(screen.getByText('Menu')).toBeTruthy();
  expect(hideLaunchImage).toHaveBeenCalled(); // it would cover the way to try again
  fireEvent.press(screen.getByLabelText('Back'));
  expect(mockGoBack).toHaveBeenCalled();
  tryAgain();
  expect(screen.queryByText('All classes')).toBeNull();
  isBroken = false;
  tryAgain();
  expect(screen.getByText('All classes')).toBeTruthy();
});
