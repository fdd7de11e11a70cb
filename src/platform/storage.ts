import * as SecureStore from 'expo-secure-store';

/** Texts that survive a restart, in the phone's encrypted storage. */
export const storage = {
  get: (key: string) => SecureStore.getItemAsync(key),
  set: (key: string, text: string) => SecureStore.setItemAsync(key, text),
  remove: (key: string) => SecureStore.deleteItemAsync(key),
};
