import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { StoredTeacher } from '../../../data/database/teachers';
import { rewardClicked } from '../learnActions';
import type { ClassBrowseObject } from '../records';
import { AttendancePromotionPopup } from '../widgets/AttendancePromotionPopup';
import { LiveClassPromoInfoPopup } from '../widgets/LiveClassPromoInfoPopup';
import { rewardAnalytics } from './rewardAnalytics';

/**
 * The programme that rewards attended live classes: its banner, and where the banner leads.
 *
 * @param teachers undefined until they are loaded
 */
export function useLoyalty(teachers: StoredTeacher[] | undefined) {
  const dispatch = useAppDispatch();
  const lmsObj: Partial<ClassBrowseObject> = useAppSelector(({ learn }) => learn.lmsObj);
  const isClicked = useAppSelector(({ learn }) => learn.isRewardClicked);
  const isFocused = useIsFocused();
  const [isExplaining, setExplaining] = useState(false);
  const { classes_attended: attended, loyalty_total: total = 0 } = lmsObj;
  const hasReward = !!attended && attended >= total;

  const open = (origin: 'explore' | 'feed') => {
    dispatch(rewardAnalytics(origin));
    if (hasReward) navigate('LiveClassPromoExperts', { teachers });
    else setExplaining(true);
  };

  /** The home feed shows the banner, too; a tap there ends here. */
  const isContinued = isClicked && isFocused && (!hasReward || teachers !== undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each tap once
  useEffect(() => {
    if (!isContinued) return;
    dispatch(rewardClicked(false));
    open('feed');
  }, [isContinued]);

  return {
    banner: typeof attended === 'number' && total > 0 && (
      <AttendancePromotionPopup count={attended} loyalty_total={total} onPress={() => open('explore')} />
    ),
    explanation: <LiveClassPromoInfoPopup showLiveClassInfo={isExplaining} onClose={() => setExplaining(false)} />,
  };
}
