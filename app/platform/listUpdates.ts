/** Phones draw the rows of a long list without further ado. */
export const drawListsWithoutDelay = () => undefined;
