import {
  getBrowseAgeClickEvent,
  getBrowseByAge,
  getBrowseTopicEvent,
  getFeedBrowseTopicEvent,
  setBrowseTopicImages,
} from './classTopics';

it('finds topics and age bands by ids that came as text', () => {
  expect(getBrowseTopicEvent('7')).toBe('wl_classes_Parenting_banner_click');
  expect(getFeedBrowseTopicEvent('23')).toBe('wl_feed_classes_Breastfeeding');
  expect(setBrowseTopicImages('7')).toBe(require('../../src/assets/images/topicImages/childSafety.png'));
  expect(getBrowseByAge('3')).toBe('1 - 3');
});

it('knows nothing of other ids', () => {
  expect(setBrowseTopicImages(11)).toBeUndefined();
  expect([getBrowseTopicEvent(11), getFeedBrowseTopicEvent(null)]).toEqual(['', '']);
  expect([getBrowseByAge(0), getBrowseAgeClickEvent(8)]).toEqual(['', '']);
});
