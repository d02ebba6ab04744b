/** Never needed: a browser does not close the page while the user chooses a file. */
export const newestPickedFile = (_since: number): string | undefined => undefined;
/** A browser keeps no copies. */
export const forgetPickedFiles = () => undefined;
