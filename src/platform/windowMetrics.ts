import { initialWindowMetrics } from 'react-native-safe-area-context';

/** The size of the window and of the phone's system bars at start. */
export const windowMetrics = initialWindowMetrics;
