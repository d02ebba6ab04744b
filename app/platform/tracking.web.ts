/** A browser has no such permission to give. */
export const askForTracking = async (): Promise<boolean> => false;

export const getAdvertisingId = async (): Promise<string> => '';
