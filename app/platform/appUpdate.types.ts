/** Newer versions of the app in its store. */
export interface AppUpdates {
  /** Whether the store has a version for this device that is newer than the running one. */
  isOffered(): Promise<boolean>;
  /** Android installs it at once and starts the app anew; elsewhere the store's page opens. */
  start(): Promise<void>;
}
