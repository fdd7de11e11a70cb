/**
 * Keeps texts in the browser's local storage; being async, the functions reject where it throws.
 */
export const storage = {
  get: async (key: string) => localStorage.getItem(key),
  set: async (key: string, text: string) => localStorage.setItem(key, text),
  remove: async (key: string) => localStorage.removeItem(key),
};
