/** A browser keeps its page while the user chooses a file. */
export const newestPickedFile = (_since: number): string | undefined => undefined;
