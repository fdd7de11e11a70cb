export { RefreshControl } from 'react-native';

/** The text that says how to load anew. */
export const refreshHint = 'hint';
