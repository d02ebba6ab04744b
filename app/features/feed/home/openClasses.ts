import { commonProperties, sendToAll } from '../../../core/analytics/events';
import { navigate } from '../../../core/navigation/service';
import type { AppThunk } from '../../../core/store/types';
import { rewardClicked } from '../../classCatalogue/learnActions';

const openExploreTab = () => navigate('Learn', { screen: 'ExploreClasses' });

/** From the card that announces the classes. */
export const openClasses = (): AppThunk => (_, getState) => {
  sendToAll('wl_feed_classes_gv2_click', commonProperties(getState()));
  openExploreTab();
};

/** From the banner about attended classes, which the explore tab explains. */
export const openReward = (): AppThunk => (dispatch) => {
  dispatch(rewardClicked(true));
  openExploreTab();
};
