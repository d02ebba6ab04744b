let rest: () => Promise<void> = async () => undefined;

/** Whoever draws the app's own layers tells how to wait for them. */
export const provideLayersAtRest = (wait: () => Promise<void>) => {
  rest = wait;
};

/**
 * Until no dialog, sheet or other layer of the app is on its way in or out. Whatever the system shows over the app
 * (share sheet, camera, gallery, calendar, mail, web browser, alert) opens after it.
 */
export const whenLayersRest = (): Promise<void> => rest();
