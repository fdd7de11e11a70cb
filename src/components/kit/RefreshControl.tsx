export { RefreshControl } from 'react-native';

/** The key of the text that explains how to reload. */
export const refreshHint = 'hint';
