/** An iPhone lets a film go on by itself after a call, and a browser knows of none. */
export const onCallEnd =
  (_isOver: (since: number) => void): (() => void) =>
  () =>
    undefined;
