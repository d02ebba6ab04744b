/** Newer versions of the app in its store. */
export interface AppUpdates {
  /** Whether the store has a version for this device that is newer than the running one. */
  isOffered(): Promise<boolean>;
  /** Android installs it at once and restarts the app; elsewhere the page in the store opens. */
  start(): Promise<void>;
}
