/** The browser's window decides. */
export const lockPortrait = () => undefined;
export const lockLandscape = () => undefined;
