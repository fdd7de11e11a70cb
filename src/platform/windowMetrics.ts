import { initialWindowMetrics } from 'react-native-safe-area-context';

/** The window and the room that the phone's own bars take of it, as they are at start. */
export const windowMetrics = initialWindowMetrics;
