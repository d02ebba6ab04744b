import type { ImageSourcePropType } from 'react-native';
import type { TextKey } from '../../config/strings';
import type { TabRoutes } from '../routes';

export type TabName = 'today' | 'activities' | 'milestones' | 'learn' | 'articles' | 'myChild';

export interface TabLook {
  title: TextKey;
  selected: ImageSourcePropType;
  unselected: ImageSourcePropType;
}

const classes = {
  selected: require('../../../src/assets/images/classFill.png'),
  unselected: require('../../../src/assets/images/class.png'),
};

const looks: Record<Exclude<TabName, 'learn'>, TabLook> = {
  today: {
    title: 'today',
    selected: require('../../../src/assets/images/feedFill.png'),
    unselected: require('../../../src/assets/images/feed.png'),
  },
  activities: {
    title: 'activities',
    selected: require('../../../src/assets/images/activityFill.png'),
    unselected: require('../../../src/assets/images/activity.png'),
  },
  milestones: {
    title: 'milestones',
    selected: require('../../../src/assets/images/milestoneFill.png'),
    unselected: require('../../../src/assets/images/milestone.png'),
  },
  articles: {
    title: 'articles',
    selected: require('../../../src/assets/images/new_articles.png'),
    unselected: require('../../../src/assets/images/new_articles_disable.png'),
  },
  myChild: {
    title: 'my_child',
    selected: require('../../../src/assets/images/myBabyFill.png'),
    unselected: require('../../../src/assets/images/myBaby.png'),
  },
};

/** @param classTabIcon the remote configuration's value, which names the classes tab */
export function tabLook(tab: TabName, classTabIcon: string): TabLook {
  if (tab !== 'learn') return looks[tab];
  if (classTabIcon === 'class_new') return { title: 'tab_classes', ...classes };
  if (classTabIcon !== 'learn') return { title: 'learn', ...classes };
  return {
    title: 'learn',
    selected: require('../../../src/assets/images/articlesFill.png'),
    unselected: require('../../../src/assets/images/articles.png'),
  };
}

/** The tabs from left to right; a child who has outgrown the program begins with the classes. */
export function tabOrder(isOlder: boolean, withMyChild: boolean): TabName[] {
  const tabs: TabName[] = isOlder
    ? ['learn', 'articles', 'activities', 'milestones']
    : ['today', 'activities', 'milestones', 'learn', 'articles'];
  return withMyChild ? [...tabs, 'myChild'] : tabs;
}

/** The route during which a tab is selected. */
export function tabRoute(tab: TabName, isOlder: boolean): keyof TabRoutes {
  const routes: Record<TabName, keyof TabRoutes> = {
    today: 'My Feed',
    activities: 'Activities_Tab',
    milestones: 'MilestonesTab',
    learn: isOlder ? 'My Feed' : 'Learn', // an older child's feed shows the classes
    articles: 'Articles_Tab',
    myChild: 'My Child',
  };
  return routes[tab];
}
