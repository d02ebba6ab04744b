import { useEffect } from 'react';
import type { BarProps } from '../../core/navigation/bars';
import { useAppSelector } from '../../core/store/hooks';
import { inOrder } from '../../data/order';
import { whenUntouched } from '../../platform/touches';
import { type TabName, tabRoute } from './tabItems';

/** These take a while to draw for the first time, and need nothing from the server. */
const AHEAD: TabName[] = ['activities', 'milestones', 'myChild'];

/**
 * Somebody who has not touched the screen for this time is reading, and will not tap just while a page is being drawn.
 */
const READING = 5000;

/**
 * Draws other tabs ahead, one by one, while a parent reads the first one, nothing is loading and the screen is not
 * being touched.
 */
export function useTabsAhead(navigation: BarProps['navigation'], tabs: TabName[], isOlder: boolean) {
  const wanted = AHEAD.filter((tab) => tabs.includes(tab)).join(); // as a text it stays the same
  const isFirstEvening = useAppSelector(({ sync }) => !sync.syncCompleted); // what they show is still on its way
  useEffect(() => {
    if (isFirstEvening) return;
    let isHere = true;
    const draw = async () => {
      for (const tab of AHEAD.filter((tab) => wanted.split(',').includes(tab))) {
        await inOrder(
          () => 'last',
          async () => undefined,
        );
        await whenUntouched(READING);
        if (!isHere) return;
        navigation.preload(tabRoute(tab, isOlder));
      }
    };
    draw();
    return () => {
      isHere = false;
    };
  }, [navigation, wanted, isOlder, isFirstEvening]);
}
