/** A browser keeps its page while the user chooses a file. */
export const newestPickedFile = (_since: number): string | undefined => undefined;
/** And no copy of it. */
export const forgetPickedFiles = () => undefined;
