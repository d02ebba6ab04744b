/** The font file behind each family name of `FONTS`, and the icon font. */
export const FONT_FILES = {
  'Inter-Light': require('../../src/assets/fonts/Inter-Light.ttf'),
  'Inter-Regular': require('../../src/assets/fonts/Inter-Regular.ttf'),
  'Inter-LightItalic': require('../../src/assets/fonts/Inter-LightItalic.ttf'),
  'Inter-Medium': require('../../src/assets/fonts/Inter-Medium.ttf'),
  'Inter-SemiBold': require('../../src/assets/fonts/Inter-SemiBold.ttf'),
  'Inter-Bold': require('../../src/assets/fonts/Inter-Bold.ttf'),
  'OpenSans-Light': require('../../src/assets/fonts/OpenSans-Light.ttf'),
  'OpenSans-Regular': require('../../src/assets/fonts/OpenSans-Regular.ttf'),
  'OpenSans-SemiBold': require('../../src/assets/fonts/OpenSans-SemiBold.ttf'),
  'OpenSans-Bold': require('../../src/assets/fonts/OpenSans-Bold.ttf'),
  'Montserrat-Bold': require('../../src/assets/fonts/Montserrat-Bold.ttf'),
  'Fredoka-SemiBold': require('../../src/assets/fonts/Fredoka-SemiBold.ttf'),
  icomoon: require('../../src/assets/fonts/icomoon.ttf'),
};
