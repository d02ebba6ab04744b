import type { ImageSourcePropType } from 'react-native';
import type { Language } from './strings';

interface Topic {
  picture: ImageSourcePropType;
  /** The name that analytics know the topic by. */
  event: string;
}

// Two file names do not follow their topic: 2 is child safety, 7 is parenting.
const TOPICS: Record<string, Topic> = {
  1: { picture: require('../../src/assets/images/topicImages/babyCare.png'), event: 'BabyCare' },
  2: { picture: require('../../src/assets/images/topicImages/parenting.png'), event: 'ChildSafety' },
  3: { picture: require('../../src/assets/images/topicImages/emotionBehaviour.png'), event: 'Emotions' },
  4: { picture: require('../../src/assets/images/topicImages/feedNutrition.png'), event: 'Feeding' },
  5: { picture: require('../../src/assets/images/topicImages/forParent.png'), event: 'Parents' },
  6: { picture: require('../../src/assets/images/topicImages/mommyAndMe.png'), event: 'Mommy' },
  7: { picture: require('../../src/assets/images/topicImages/childSafety.png'), event: 'Parenting' },
  8: { picture: require('../../src/assets/images/topicImages/pottyTraining.png'), event: 'PottyTraining' },
  9: { picture: require('../../src/assets/images/topicImages/sleep.png'), event: 'Sleep' },
  10: { picture: require('../../src/assets/images/topicImages/supportDevelopment.png'), event: 'SupportingDev' },
  23: { picture: require('../../src/assets/images/topicImages/breastfeeding.jpg'), event: 'Breastfeeding' },
};

interface AgeBand {
  /** The server names a band in English. */
  es: string;
  /** Weeks of pregnancy in band 1, years in all others. */
  range: string;
  event: string;
}

const AGE_BANDS: Record<string, AgeBand> = {
  1: { es: 'Embarazo', range: '0 - 40', event: 'wl_classes_prenantal_click' },
  2: { es: 'Bebés', range: '0 - 1', event: 'wl_classes_babies_click' },
  3: { es: 'Niños pequeños', range: '1 - 3', event: 'wl_classes_toddler_click' },
  4: { es: 'Preescolar', range: '3 - 5', event: 'wl_classes_preschool_click' },
  5: { es: 'Primaria', range: '5 - 9', event: 'wl_classes_middle_school_click' },
  6: { es: 'Preadolescentes', range: '9 - 13', event: 'wl_classes_preteens_click' },
  7: { es: 'Adolescentes', range: '13 - 18', event: 'wl_classes_teenagers_click' },
};

type Id = number | string | null | undefined;

/** A topic's picture; none for a topic that the app does not know. */
export const setBrowseTopicImages = (topicId: Id): ImageSourcePropType | undefined => TOPICS[Number(topicId)]?.picture;

export function getBrowseTopicEvent(topicId: Id): string {
  const topic = TOPICS[Number(topicId)];
  return topic ? `wl_classes_${topic.event}_banner_click` : '';
}

export function getFeedBrowseTopicEvent(topicId: Id): string {
  const topic = TOPICS[Number(topicId)];
  return topic ? `wl_feed_classes_${topic.event}` : '';
}

export const ageBandName = ({ id, type }: { id: number; type: string }, language: Language): string =>
  (language === 'es' && AGE_BANDS[id]?.es) || type;
export const getBrowseByAge = (ageId: Id): string => AGE_BANDS[Number(ageId)]?.range ?? '';
export const getBrowseAgeClickEvent = (ageId: Id): string => AGE_BANDS[Number(ageId)]?.event ?? '';
