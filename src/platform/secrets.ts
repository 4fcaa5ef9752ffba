import * as SecureStore from 'expo-secure-store';

/** Texts that the phone keeps encrypted. */
export const readSecret = (key: string) => SecureStore.getItemAsync(key);
export const writeSecret = (key: string, value: string) => SecureStore.setItemAsync(key, value);
export const removeSecret = (key: string) => SecureStore.deleteItemAsync(key);
