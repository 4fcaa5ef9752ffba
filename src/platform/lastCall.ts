import AsyncStorage from '@react-native-async-storage/async-storage';

import { log } from './log';

const LAST_CALL = 'LAST_CALL';

/** The call that the app was in when it ended. */
export const readLastCall = async () =>
  (await AsyncStorage.getItem(LAST_CALL).catch(() => undefined)) ?? '';

export const saveLastCall = (call: string) =>
  AsyncStorage.setItem(LAST_CALL, call).catch((failure) =>
    log('The call was not stored:', failure),
  );
