let at = 0;

/** A link or message has brought the app to the front. */
export const noteCall = () => {
  at = Date.now();
};

export const wasCalledWithin = (ms: number) => Date.now() - at < ms;
