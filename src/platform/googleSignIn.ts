import {
  GoogleSignin,
  isErrorWithCode,
  statusCodes,
} from '@react-native-google-signin/google-signin';
import { Platform } from 'react-native';

import { iosClientId_live, webClientId_live } from '../config/settings';
import type { SocialSignIn } from '../types/requests';
import { log } from './log';

/** On an iPhone the library ends the app if the second id is missing. */
export const isGoogleSetUp = Boolean(
  webClientId_live && (Platform.OS !== 'ios' || iosClientId_live),
);

export const signInWithGoogle: SocialSignIn = async () => {
  try {
    GoogleSignin.configure({
      webClientId: webClientId_live,
      iosClientId: iosClientId_live,
      offlineAccess: true,
      scopes: ['email'],
    });
    await GoogleSignin.hasPlayServices();
    const { data } = await GoogleSignin.signIn();
    if (!data) return 'cancelled';
    forgetChoice();
    const { email, givenName } = data.user;
    return { email, name: givenName ?? '', socialToken: data.idToken ?? '' };
  } catch (failure) {
    const code = isErrorWithCode(failure) && failure.code;
    // The phone has its own words for missing services.
    if (code === statusCodes.PLAY_SERVICES_NOT_AVAILABLE) return 'cancelled';
    if (code === statusCodes.IN_PROGRESS) return 'in progress';
    throw failure;
  }
};

/** The next sign-in asks for the account again. */
const forgetChoice = () =>
  GoogleSignin.revokeAccess()
    .then(() => GoogleSignin.signOut())
    .catch((failure) => log('Google still remembers the account:', failure));
