import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { stops } from '../../../../test/stops';
import type { ShownClass } from '../cardRules';
import { ExploreClassCards } from './ExploreClassCards';
import { RecommendedClassCard } from './RecommendedClassCard';
import { UpcomingClassCard } from './UpcomingClassCard';

jest.mock('expo-video', () => ({}));
jest.mock('react-native-webview', () => ({}));

const { makeStore } = jest.requireActual<typeof import('../../../shell/store')>('../../../shell/store');

const start = '2026-03-10 18:00:00';
const classObj = {
  id: 13,
  title: 'Gentle <b>Sleep</b>',
  type: 'live',
  age_start: 0,
  age_end: 12,
  avg_rating: 4.5,
  total_reviews_count: 12,
  class_size_max: 10,
  teacher: { first_name: 'Emily', last_name: 'Carter' },
  utc_date_time: start,
  schedules: [{ classes_schedule_id: 1, utc_date_time: start, enrolledCount: 10 }],
  class_session_count: 3,
} as unknown as ShownClass;

const REST = 'Class Full, Newborn - 12 months, 4.5 / 5, 12 reviews, Emily Carter';
const on = { onPress: jest.fn(), updateBookmark: jest.fn() };

it.each([
  ['in a row', <ExploreClassCards key="" classObj={classObj} cardType="upcoming" {...on} />, 'Mar 10'],
  ['in a list', <UpcomingClassCard key="" classObj={classObj} {...on} />, 'Mar 10'],
  ['of an instructor', <RecommendedClassCard key="" classObj={classObj} {...on} />, 'Mar 10, 3 Sessions'],
])('a card %s is one stop that says all, and one for its button', (_, card, facts) => {
  render(<Provider store={makeStore()}>{card}</Provider>);
  expect(stops()).toEqual([`Gentle Sleep, ${facts}, Live Class, ${REST}`, 'My List: Gentle Sleep']);
});
