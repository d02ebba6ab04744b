import type { ImageSourcePropType } from 'react-native';
import { COLORS } from '../colours';
import type { GlyphName } from '../glyphs';

export interface CategoryTile {
  id: string;
  imageUrl: ImageSourcePropType;
  /** The category's name in the tile's language. */
  value: string;
  icon: GlyphName;
  iconColor: string;
}

const tile = (id: number, value: string, icon: GlyphName, iconColor: string, imageUrl: ImageSourcePropType) => ({
  id: String(id),
  value,
  icon,
  iconColor,
  imageUrl,
});

const { fineMotorTint, grossMotorTint, selfCareTint, sensoryTint, cognitiveTint, catSpeechTint, primary } = COLORS;

/** The pictures of the category carousel: eight in English, then the same in Spanish. */
export const categoryTiles: { data: readonly CategoryTile[] } = {
  data: [
    tile(1, 'Featured', 'featured', fineMotorTint, require('../../../src/assets/images/v4/featured.png')),
    tile(2, 'Gross Motor', 'gross-motor', grossMotorTint, require('../../../src/assets/images/v4/gross-motor.png')),
    tile(3, 'Fine Motor', 'fine-motors', fineMotorTint, require('../../../src/assets/images/v4/fine-motor.png')),
    tile(4, 'Self Care', 'self-care', selfCareTint, require('../../../src/assets/images/v4/self-care.png')),
    tile(5, 'Sensory', 'sensory', sensoryTint, require('../../../src/assets/images/v4/sensory.png')),
    tile(6, 'Social - Emotional', 'social', primary, require('../../../src/assets/images/v4/social-emotional.png')),
    tile(7, 'Cognitive', 'cognitive', cognitiveTint, require('../../../src/assets/images/v4/cognitive.png')),
    tile(8, 'Speech', 'speech', catSpeechTint, require('../../../src/assets/images/v4/speech.png')),
    tile(9, 'Destacado', 'featured', fineMotorTint, require('../../../src/assets/images/v4/featured-es.png')),
    tile(
      10,
      'Motricidad Gruesa',
      'gross-motor',
      grossMotorTint,
      require('../../../src/assets/images/v4/gross-motor-es.png'),
    ),
    tile(
      11,
      'Motricidad Fina',
      'fine-motors',
      fineMotorTint,
      require('../../../src/assets/images/v4/fine-motor-es.png'),
    ),
    tile(12, 'Autonomía', 'self-care', selfCareTint, require('../../../src/assets/images/v4/self-care-es.png')),
    tile(13, 'Sensorial', 'sensory', sensoryTint, require('../../../src/assets/images/v4/sensory-es.png')),
    tile(14, 'Socio-Afectivo', 'social', primary, require('../../../src/assets/images/v4/social-emotional-es.png')),
    tile(15, 'Cognición', 'cognitive', cognitiveTint, require('../../../src/assets/images/v4/cognitive-es.png')),
    tile(16, 'Lenguaje', 'speech', catSpeechTint, require('../../../src/assets/images/v4/speech-es.png')),
  ],
};

/** The tile of a category by its name in either language; some categories have none. */
export const tileOf = (category: string): CategoryTile | undefined =>
  categoryTiles.data.find(({ value }) => value === category);
