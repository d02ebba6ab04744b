/** Nothing to do: an iPhone resumes a film after a call by itself, and a browser has no calls. */
export const onCallEnd =
  (_isOver: (since: number) => void): (() => void) =>
  () =>
    undefined;
