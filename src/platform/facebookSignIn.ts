import { randomUUID } from 'expo-crypto';
import { AccessToken, LoginManager } from 'react-native-fbsdk-next';

import type { SocialSignIn } from '../types/requests';

const PROFILE = 'https://graph.facebook.com/v2.5/me';
const FIELDS = 'id,name,first_name,last_name,email,friends,events,picture';

export const signInWithFacebook: SocialSignIn = async (onAnswer) => {
  try {
    const { isCancelled } = await LoginManager.logInWithPermissions(
      ['public_profile', 'email'],
      'limited',
      randomUUID(),
    );
    if (isCancelled) return 'cancelled';
    onAnswer();
    const socialToken = (await AccessToken.getCurrentAccessToken())?.accessToken;
    if (!socialToken) throw new Error('Facebook gave no token.');
    const query = new URLSearchParams({ fields: FIELDS, access_token: socialToken });
    const reply = await fetch(`${PROFILE}?${query}`);
    const { email, name = '' } = await reply.json();
    return { email, name, socialToken };
  } finally {
    LoginManager.logOut();
  }
};
