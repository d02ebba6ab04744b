import type { MyClassesView } from '../enrolledClasses';

export type SubTab = 'live' | 'onDemand';

const isFilled = (list: object | undefined) => Object.keys(list ?? {}).length > 0;

/** There are only tabs for kinds of classes that the user has. */
export const subTabsOf = ({ active, past, ondemand, watching }: MyClassesView): SubTab[] => [
  ...(isFilled(active) || isFilled(past) ? (['live'] as const) : []),
  ...(isFilled(ondemand) || isFilled(watching) ? (['onDemand'] as const) : []),
];

/** @param chosen the tab that the user has chosen since the list is in view */
export function subTabFor(view: MyClassesView, chosen?: SubTab): SubTab | undefined {
  const tabs = subTabsOf(view);
  return chosen && tabs.includes(chosen) ? chosen : tabs[0];
}
