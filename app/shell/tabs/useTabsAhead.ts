import { useEffect } from 'react';
import type { BarProps } from '../../core/navigation/bars';
import { useAppSelector } from '../../core/store/hooks';
import { inOrder } from '../../data/order';
import { whenUntouched } from '../../platform/touches';
import { type TabName, tabRoute } from './tabItems';

/** Their first drawing takes a moment, and what they show lies on the device. */
const AHEAD: TabName[] = ['activities', 'milestones', 'myChild'];

/** Who has not touched the screen for so long reads, and will not press something just while a page is drawn. */
const READING = 5000;

/** While a parent reads the first tab, others are drawn one by one, when nothing loads and nobody touches the screen. */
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
