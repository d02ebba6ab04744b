/** Only iPhones have such a permission to give. */
export const askForTracking = async (): Promise<boolean> => false;

/** Android wants a permission of its own for the id, and a browser has none. */
export const getAdvertisingId = async (): Promise<string> => '';
