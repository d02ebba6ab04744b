import { report } from '../../../core/analytics/report';
import { navigate } from '../../../core/navigation/service';
import type { AppThunk } from '../../../core/store/types';
import { rewardClicked } from '../../classCatalogue/learnActions';

const openExploreTab = () => navigate('Learn', { screen: 'ExploreClasses' });

/** From the card that announces the classes. */
export const openClasses = (): AppThunk => (dispatch) => {
  dispatch(report('wl_feed_classes_gv2_click'));
  openExploreTab();
};

/** From the banner about attended classes, which the explore tab explains. */
export const openReward = (): AppThunk => (dispatch) => {
  dispatch(rewardClicked(true));
  openExploreTab();
};
