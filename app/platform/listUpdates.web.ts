import { InteractionManager } from 'react-native';

/** Milliseconds after which the work of lists lets others in. */
const SLICE = 20;

/**
 * react-native-web draws further rows of a list when the browser is idle, and on a busy page that moment never comes: a
 * feed that is scrolled right after a sign-in stayed blank. With a time slice it draws them in turn with all else.
 */
export const drawListsWithoutDelay = () => InteractionManager.setDeadline(SLICE);
