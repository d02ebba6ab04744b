/** Nothing to do: browsers follow the time zone. */
export const followTimeZone = () => undefined;
