import { Linking } from 'react-native';

/** Opens the app's page in the phone's settings, with its permissions. */
export const openSettings = (): void => void Linking.openSettings().catch(() => {});
