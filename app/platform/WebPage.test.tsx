import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { WebPage } from './WebPage';

// The library's own rules run here; only the phone behind them is missing.
jest.mock('react-native-webview/lib/RNCWebViewNativeComponent', () => ({
  __esModule: true,
  default: 'RNCWebView',
  Commands: {},
}));
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  __esModule: true,
  default: { shouldStartLoadWithLockIdentifier: jest.fn() },
}));
const decided = jest.requireMock('react-native-webview/lib/NativeRNCWebViewModule').default
  .shouldStartLoadWithLockIdentifier as jest.Mock;

const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);

it.each([
  ['https://other.example/film', false, true, false],
  ['about:blank', false, true, false],
  ['wiggleloom://resetpassword?token=1', false, false, false],
  ['wiggleloom://resetpassword?token=1', true, false, false],
  ['intent://x#Intent;end', true, false, false],
  ['mailto:help@a.example', false, false, false],
  ['mailto:help@a.example', true, false, true],
])('a page that asks for %j (tapped: %j): loads %j, opens %j', async (url, isTapped, loads, opens) => {
  opened.mockClear();
  render(<WebPage address="https://a.example" title="A page" />);
  const page = screen.UNSAFE_getByType('RNCWebView' as never);
  if (isTapped) fireEvent(page, 'touchEnd');
  await act(async () => page.props.onShouldStartLoadWithRequest({ nativeEvent: { url, lockIdentifier: 7 } }));
  expect(decided).toHaveBeenLastCalledWith(loads, 7);
  expect(opened).toHaveBeenCalledTimes(opens ? 1 : 0);
});
