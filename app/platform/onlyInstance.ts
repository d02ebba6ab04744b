/** Whether this is the only running copy of the app. On phones it always is. */
export const isOnlyInstance = async (): Promise<boolean> => true;
