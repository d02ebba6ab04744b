/**
 * For a page that lies below another one in a browser. As on phones it keeps its layout: taken out of the document,
 * everything in it would measure 0, and lists would lose the reader's place.
 */
export const COVERED = { contentVisibility: 'hidden', visibility: 'hidden' } as object;
