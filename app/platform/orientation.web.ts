// A page cannot turn the screen it stands on.
export const lockLandscape = async () => undefined;
export const restoreOrientation = async () => undefined;
