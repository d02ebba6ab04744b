let rest: () => Promise<void> = async () => undefined;

/** Set by the component that draws the app's own layers. */
export const provideLayersAtRest = (wait: () => Promise<void>) => {
  rest = wait;
};

/**
 * Waits until no dialog, sheet or other layer of the app is opening or closing. To be awaited before the system shows
 * something over the app: share sheet, camera, gallery, calendar, mail, browser, alert.
 */
export const whenLayersRest = (): Promise<void> => rest();
