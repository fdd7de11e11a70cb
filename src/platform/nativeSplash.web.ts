/**
 * Does nothing, because a browser page has no native splash to hide.
 */
export const hideNativeSplash = () => {};
