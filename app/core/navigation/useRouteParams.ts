import { useRoute } from '@react-navigation/native';

/** What the screen was opened with; any of it may be missing. */
export const useRouteParams = <P extends object>(): Partial<P> => (useRoute().params ?? {}) as Partial<P>;
