import Constants from 'expo-constants';
import { randomUUID } from 'expo-crypto';
import { jwtDecode } from 'jwt-decode';
import { AccessToken, AuthenticationToken, LoginManager } from 'react-native-fbsdk-next';

import type { SocialIdentity, SocialSignIn } from '../types/requests';

const PROFILE = 'https://graph.facebook.com/v2.5/me';
const FIELDS = 'id,name,first_name,last_name,email,friends,events,picture';

export const isFacebookSetUp = Boolean(Constants.expoConfig?.extra?.hasFacebook);

export const signInWithFacebook: SocialSignIn = async (onAnswer) => {
  try {
    const { isCancelled } = await LoginManager.logInWithPermissions(
      ['public_profile', 'email'],
      'limited',
      randomUUID(),
    );
    if (isCancelled) return 'cancelled';
    onAnswer();
    return (await readIdentityToken()) ?? (await askForProfile());
  } finally {
    LoginManager.logOut();
  }
};

/** An iPhone gets no access to the profile, but a token in which name and address stand. */
async function readIdentityToken(): Promise<SocialIdentity | undefined> {
  const socialToken = (await AuthenticationToken.getAuthenticationTokenIOS())?.authenticationToken;
  if (!socialToken) return undefined;
  const { email, name = '' } = jwtDecode<{ email?: string; name?: string }>(socialToken);
  return { email, name, socialToken };
}

async function askForProfile(): Promise<SocialIdentity> {
  const socialToken = (await AccessToken.getCurrentAccessToken())?.accessToken;
  if (!socialToken) throw new Error('Facebook gave no token.');
  const query = new URLSearchParams({ fields: FIELDS, access_token: socialToken });
  const reply = await fetch(`${PROFILE}?${query}`);
  const { email, name = '' } = await reply.json();
  return { email, name, socialToken };
}
