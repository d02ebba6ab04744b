import 'react-native-gesture-handler/jestSetup';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { connect, sandboxForTests } from '../../test/openApp';
import { styleFaults } from '../../test/phoneStyles';
import { unheard } from '../../test/unheard';
import type { ParamsFor, RouteName } from '../core/navigation/service';

// The whole app as it runs on a phone: its navigators, and each module that a browser has another one for.

const mockServer = { url: '' };
jest.mock('../config/settings', () => {
  const settings = jest.requireActual('../config/settings');
  const at = (path: string) => ({ get: () => `${mockServer.url}/${path}`, enumerable: true });
  return Object.defineProperties(
    { ...settings },
    {
      BASE_URL: at('v4.8'),
      APP_URL: at('media/'),
      OUTSIDE_URL: at('outside'),
      ANALYTICS_URL: at('outside/analytics'),
      PROBE_URL: at('outside/ping'),
    },
  );
});

// What is not written in JavaScript.
jest.mock('@react-native-community/datetimepicker', () => 'DateTimePicker');
jest.mock('@react-native-picker/picker', () => {
  const { createElement } = jest.requireActual('react');
  const Picker = (props: object) => createElement('Picker', props);
  return { Picker: Object.assign(Picker, { Item: 'PickerItem' }) };
});
jest.mock('react-native-share', () => ({}));
jest.mock('react-native-webview', () => 'WebView');
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'));
jest.mock('../platform/identityBrowser', () => ({}));
jest.mock('../platform/push', () => ({
  push: {
    deviceToken: async () => 'token',
    launchMessage: async () => undefined,
    onOpened: () => () => undefined,
    onNewToken: () => undefined,
    permission: async () => 'granted',
  },
}));
jest.mock('../widgets/video/Video', () => ({ Video: 'Video' }));
Object.assign(globalThis, { requestIdleCallback: setTimeout, cancelIdleCallback: clearTimeout });

let mockFollow = (_link: string): void => undefined;
jest.mock('../platform/links', () => ({
  launchLink: async () => null,
  onLink(listener: typeof mockFollow) {
    mockFollow = listener;
    return () => undefined;
  },
}));

// The whole app beside other heavy work may not get to an answer that has long been there.
jest.mock('../config/constants', () => ({ ...jest.requireActual('../config/constants'), ANSWERS_WITHIN: 600_000 }));

const sandbox = sandboxForTests();

type Drawn = ReturnType<typeof screen.toJSON> | string;

/** Text that has no `Text` around it stops a phone. */
function looseTexts(drawn: Drawn, around = ''): string[] {
  if (drawn === null) return [];
  if (typeof drawn === 'string') return /Text|TSpan/.test(around) ? [] : [drawn];
  if (Array.isArray(drawn)) return drawn.flatMap((part) => looseTexts(part, around));
  return (drawn.children ?? []).flatMap((part) => looseTexts(part, drawn.type));
}

/** A look through the whole app takes a while: without a pause in between little else would be done. */
const PATIENCE = { timeout: 180_000, interval: 1000 };
const sees = (text: string | RegExp) => waitFor(() => screen.getAllByText(text), PATIENCE);
const press = (role: 'button' | 'tab', name: string | RegExp) => {
  const [control] = screen.getAllByRole(role, { name });
  if (control) fireEvent.press(control);
};

it('shows its screens', async () => {
  mockServer.url = sandbox.url;
  jest.spyOn(console, 'warn').mockImplementation(() => undefined); // of modules that miss their native half
  const errors = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const { App } = require('./App') as typeof import('./App');
  const { navigate } = require('../core/navigation/service') as typeof import('../core/navigation/service');
  const { leaveLayers } = require('../core/layers') as typeof import('../core/layers');
  connect({});
  render(<App />);

  await sees(/already/i);
  press('button', /already/i);
  await sees(/^next$/i);
  fireEvent.changeText(screen.getByLabelText(/email/i), 'family@example.test');
  press('button', /^next$/i);
  fireEvent.changeText(await waitFor(() => screen.getByLabelText(/password/i), PATIENCE), 'test1234');
  press('button', /^login$/i);
  await sees('Learn');

  const open =
    <Name extends RouteName>(route: Name, ...params: ParamsFor<Name>) =>
    () =>
      navigate(route, ...params);
  const settings = (tab: 'Profile' | 'Reminders') =>
    open('FamilyShare', { screen: 'FamilyShare', params: { screen: tab } });
  const follow = (path: string) => () => mockFollow(`https://web.example.test/${path}`);
  const ways: [way: () => void, text: string | RegExp][] = [
    [() => press('tab', 'Activities'), 'By Category'],
    [() => press('tab', 'By Milestone'), 'Milestones'],
    [() => press('tab', 'By Place'), 'At Home'],
    [() => press('tab', 'History'), 'Recently Completed'],
    [() => press('tab', 'Milestones'), /reached\?/],
    [() => press('tab', 'Learn'), 'Our favorites'],
    [() => press('tab', 'Articles'), 'Browse Articles'],
    [() => press('tab', 'My Child'), 'Progress Summary'],
    [() => press('tab', 'Vitals'), 'Growth Tracker'],
    [follow('classes/13'), 'Show Dates'],
    [follow('classes/browse/9'), 'Better nights for everybody'],
    [follow('events/classes/default/92'), 'EXPLORE CLASSES'],
    [follow('articles.php?article_id=812'), 'What is fine'],
    [follow('classes/myclasses'), 'Live Classes'],
    [follow('tab/familysharing'), 'Share Child'],
    [settings('Reminders'), 'Add New'],
    [() => press('button', 'Add New'), 'Save'],
    [settings('Profile'), 'Edit Child'],
    [() => press('button', 'Add Photo'), 'Take Photo'],
    [follow('ai_chat'), /Zuvi/],
    [open('AccountManagement', { isAccountEdit: true }), 'CHANGE PASSWORD'],
    [() => press('button', /change password/i), 'Change password'],
    [open('PrivacyPolicy'), 'Privacy Policy'],
    [open('AboutUs'), /^Version/],
    [open('AllActivities', { isDrawerMenu: true }), 'By Age'],
    [open('MaterialsAndProductsStack'), 'Want to Plan Ahead?'],
    [open('MeetOurInstructor'), 'Meet Our Experts'],
    [open('Questionnaires'), 'Select one'],
    [open('UserFeedback'), 'Not really'],
    [open('DeleteAccountFeedback'), /^Reason for deleting/],
    [open('ResetPassword', { email: 'family@example.test', token: 't' }), /^reset password$/i],
  ];
  for (const [go, text] of ways) {
    act(leaveLayers);
    await act(async () => go());
    await sees(text);
    expect(looseTexts(screen.toJSON())).toEqual([]);
    const drawn = [screen.toJSON()].flat().filter((part) => part !== null);
    expect(drawn.flatMap(styleFaults)).toEqual([]);
    expect(drawn.flatMap(unheard)).toEqual([]);
  }

  // the system ends the app while the camera is open
  act(open('FamilyShareAddChild'));
  const name = () => waitFor(() => screen.getByLabelText(/nickname/i), PATIENCE);
  fireEvent.changeText(await name(), 'Mia');
  const watching = (AppState.addEventListener as jest.Mock).mock.calls;
  act(() => {
    for (const [event, listener] of watching) if (event === 'change') listener('background');
  });
  screen.unmount();
  render(<App />);
  expect((await name()).props.value).toBe('Mia');
  expect(errors.mock.calls).toEqual([]);
}, 600_000);
