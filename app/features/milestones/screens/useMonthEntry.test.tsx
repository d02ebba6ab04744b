import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { dayjs } from '../../../core/helpers/dates';
import { MONTH_ENTRIES } from '../months';
import { useMonthEntry } from './useMonthEntry';

const Tabs = createBottomTabNavigator();

const kidOf = (id: number, months: number) => ({ id, dob: dayjs().subtract(months, 'month').format('YYYY-MM-DD') });
const KIDS = { 1: kidOf(1, 5), 2: kidOf(2, 14) };

let entry: ReturnType<typeof useMonthEntry>;

function Checklist() {
  entry = useMonthEntry();
  return null;
}

const Feed = () => null;

function openTabs() {
  const selected = (_: object | undefined, action: { type: string; kid?: object }) => ({
    kids: { kid: action.kid ?? KIDS[1], _wl_kids: KIDS },
  });
  const store = createStore(selected);
  const navigation = createNavigationContainerRef<Record<string, object | undefined>>();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Tabs.Navigator tabBar={() => null}>
          <Tabs.Screen name="Feed" component={Feed} />
          <Tabs.Screen name="MilestonesTab" component={Checklist} />
        </Tabs.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return {
    open: (params?: object) => act(() => navigation.navigate('MilestonesTab', params)),
    leave: () => act(() => navigation.navigate('Feed')),
    select: (kid: object) => act(() => store.dispatch({ type: 'SELECT', kid })),
    move: (index: number) => act(() => entry.setIndex(index)),
    keepNext: () => entry.keepNext(),
    shown: () => MONTH_ENTRIES[entry.index]?.label,
  };
}

const push = (deepLinkData: number | null) => ({ isPushNotofication: true, deepLinkData });

it('opens on the selected child’s months each time, and follows another child', () => {
  const tabs = openTabs();
  tabs.open();
  expect(tabs.shown()).toBe('5');
  tabs.move(20);
  tabs.leave();
  tabs.open();
  expect(tabs.shown()).toBe('5');
  tabs.select(KIDS[2]);
  expect(tabs.shown()).toBe('14');
});

it('opens on the child of a push message for that opening only', () => {
  const tabs = openTabs();
  tabs.open(push(2));
  expect(tabs.shown()).toBe('14');
  tabs.leave();
  tabs.open();
  expect(tabs.shown()).toBe('5');
  tabs.open(push(2)); // while it is in front
  expect(tabs.shown()).toBe('14');
  tabs.leave();
  tabs.open(push(null));
  expect(tabs.shown()).toBe('0');
});

it('stays where it is at the first return after an activity was open', () => {
  const tabs = openTabs();
  tabs.open();
  tabs.move(20);
  tabs.keepNext();
  tabs.leave();
  tabs.open();
  expect(tabs.shown()).toBe('20');
  tabs.leave();
  tabs.open();
  expect(tabs.shown()).toBe('5');
});
