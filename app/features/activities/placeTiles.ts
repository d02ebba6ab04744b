import type { ImageSourcePropType } from 'react-native';
import type { Language } from '../../config/strings';

/** The pictures of the place carousel, with the place's name in them. */
export const placeTiles: Record<`key_${string}`, Record<Language, ImageSourcePropType>> = {
  key_home: {
    en: require('../../../src/assets/images/v4/home.png'),
    es: require('../../../src/assets/images/v4/home-es.png'),
  },
  key_table: {
    en: require('../../../src/assets/images/v4/table.png'),
    es: require('../../../src/assets/images/v4/table-es.png'),
  },
  key_outside: {
    en: require('../../../src/assets/images/v4/outside.png'),
    es: require('../../../src/assets/images/v4/outside-es.png'),
  },
  key_mealtime: {
    en: require('../../../src/assets/images/v4/meal-time.png'),
    es: require('../../../src/assets/images/v4/meal-time-es.png'),
  },
  key_social: {
    en: require('../../../src/assets/images/v4/social-gather.png'),
    es: require('../../../src/assets/images/v4/social-gather-es.png'),
  },
  key_car: {
    en: require('../../../src/assets/images/v4/car.png'),
    es: require('../../../src/assets/images/v4/car-es.png'),
  },
};
