/** Browsers tell each date by the time zone of the moment. */
export const followTimeZone = () => undefined;
