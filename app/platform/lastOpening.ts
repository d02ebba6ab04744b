let at = 0;

/** To be called when a link or push message has brought the app to the front. */
export const noteOpening = () => {
  at = Date.now();
};

export const wasOpenedWithin = (ms: number) => Date.now() - at < ms;
