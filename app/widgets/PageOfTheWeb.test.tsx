import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { strings } from '../config/strings';
import { PageOfTheWeb } from './PageOfTheWeb';

// The library itself runs here; only the phone behind it is missing.
jest.mock('react-native-webview/lib/RNCWebViewNativeComponent', () => ({
  __esModule: true,
  default: 'RNCWebView',
  Commands: {},
}));
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({ __esModule: true, default: {} }));

const page = () => screen.UNSAFE_getByType('RNCWebView' as never).props;
const event = { persist: () => undefined, isDefaultPrevented: () => false, nativeEvent: { url: '', code: -1009 } };

it('offers another try when the page cannot be had', async () => {
  render(<PageOfTheWeb address="https://a.example" title="Help" />);
  // as Android reports it
  await act(async () => page().onLoadingFinish(event));
  await act(async () => page().onLoadingError(event));
  fireEvent.press(screen.getByText(strings('soryMessage')));
  expect(page()).toBeTruthy();
  expect(screen.queryByText(strings('soryMessage'))).toBeNull();
});
