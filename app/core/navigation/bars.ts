import type { DrawerActionHelpers, NavigationHelpers, NavigationState } from '@react-navigation/native';
import type { Routes } from './service';

/** What a navigator passes to our bars. The types of React Navigation would take any text as a route. */
export interface BarProps {
  state: NavigationState;
  navigation: Pick<
    NavigationHelpers<Routes>,
    'navigate' | 'preload' | 'getState' | 'canGoBack' | 'getParent' | 'dispatch'
  >;
}

export interface DrawerProps extends BarProps {
  navigation: BarProps['navigation'] & Pick<DrawerActionHelpers<Routes>, 'closeDrawer'>;
}
