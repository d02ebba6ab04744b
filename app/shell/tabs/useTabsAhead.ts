import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { useAppSelector } from '../../core/store/hooks';
import { inOrder } from '../../data/order';
import { whenUntouched } from '../../platform/touches';
import { type TabName, tabRoute } from './tabItems';

/** Their first drawing takes a moment, and what they show lies on the device. */
const AHEAD: TabName[] = ['activities', 'milestones', 'myChild'];

/** Who has not touched the screen for so long reads, and will not press something just while a page is drawn. */
const READING = 5000;

/** While a parent reads the first tab, others are drawn one by one, when nothing loads and nobody touches the screen. */
export function useTabsAhead(navigation: BottomTabBarProps['navigation'], tabs: TabName[], isOlder: boolean) {
  const routes = AHEAD.filter((tab) => tabs.includes(tab)).map((tab) => tabRoute(tab, isOlder));
  const wanted = routes.join();
  const isFirstEvening = useAppSelector(({ sync }) => !sync.syncCompleted); // what they show is still on its way
  useEffect(() => {
    if (isFirstEvening) return;
    let isHere = true;
    const draw = async () => {
      for (const route of wanted.split(',')) {
        await inOrder(
          () => 'last',
          async () => undefined,
        );
        await whenUntouched(READING);
        if (!isHere) return;
        navigation.preload(route);
      }
    };
    draw();
    return () => {
      isHere = false;
    };
  }, [navigation, wanted, isFirstEvening]);
}
