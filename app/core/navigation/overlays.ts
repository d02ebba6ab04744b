// Dialogs and sheets lie above every screen. What leads elsewhere from outside closes them first.

const closers = new Set<() => void>();

/** @returns what to call once the dialog is closed */
export function onCloseOverlays(close: () => void): () => void {
  closers.add(close);
  return () => {
    closers.delete(close);
  };
}

/** Closes all that the user can close, the topmost first. */
export function closeOverlays() {
  for (const close of [...closers].reverse()) close();
}
