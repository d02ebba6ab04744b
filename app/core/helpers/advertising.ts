import { Android_wiggleloom_A_A_1, iOS_wiggleloom_A_I_1 } from '../../config/constants';
import { IS_DEVELOPMENT_SERVER, TEST_AD_UNIT } from '../../config/settings';
import { isIOS } from '../../platform/device';

export function getNativeAdIds(): string {
  if (IS_DEVELOPMENT_SERVER) return TEST_AD_UNIT;
  return isIOS ? iOS_wiggleloom_A_I_1 : Android_wiggleloom_A_A_1;
}
