import { Linking } from 'react-native';

/** Opens what the phone's settings say of the app, such as its permissions. */
export const openSettings = (): void => void Linking.openSettings().catch(() => {});
