/*
 * Signs a person in with Apple, through the system's dialog on iOS and through a web page
 * elsewhere. Both ways take the same attempt and give the same kind of answer, so the checks and
 * the result are shared. A cancelled sign-in is a result of its own, while other failures are
 * thrown on to the caller.
 */
import { appleAuth, appleAuthAndroid } from '@invertase/react-native-apple-authentication';
import { randomUUID } from 'expo-crypto';
import { jwtDecode } from 'jwt-decode';
import { Platform } from 'react-native';

import { APPLE_REDIRECT_URL, APPLE_SERVICE_ID, PAID_APPLE_ACCOUNT } from '../config/settings';
import type { SocialSignIn } from '../types/requests';

type Attempt = { nonce: string; state: string };
type Answer = {
  email?: string | null;
  name?: string | null;
  token?: string | null;
  state?: string | null;
};

/**
 * iOS needs no service ID or redirect address, as only the web page is configured with them.
 */
export const isAppleSetUp =
  Platform.OS === 'ios' ? PAID_APPLE_ACCOUNT : Boolean(APPLE_SERVICE_ID && APPLE_REDIRECT_URL);

export const signInWithApple: SocialSignIn = async () => {
  // Made anew for each sign-in: the state must come back unchanged, which ties the answer to this
  // attempt.
  const attempt = { nonce: randomUUID(), state: randomUUID() };
  try {
    const { email, name, token, state } = await (Platform.OS === 'ios' ? askPhone : askWebPage)(
      attempt,
    );
    if (state !== attempt.state) throw new Error('This answer belongs to another sign-in.');
    if (!token) throw new Error('Apple gave no token.');
    // An empty address counts as missing too, and is then read from the token. A missing name
    // becomes an empty text.
    return {
      // Apple tells address and name only the first time. The token always knows the address.
      email: email || jwtDecode<{ email?: string }>(token).email,
      name: name ?? '',
      socialToken: token,
    };
  } catch (failure) {
    // The checks above throw plain errors, which don't match a cancel and so reach the caller.
    if (isCancel(failure)) return 'cancelled';
    throw failure;
  }
};

/** iOS has a dialog of its own. */
async function askPhone(attempt: Attempt): Promise<Answer> {
  const { email, fullName, identityToken, state } = await appleAuth.performRequest({
    requestedOperation: appleAuth.Operation.LOGIN,
    requestedScopes: [appleAuth.Scope.FULL_NAME, appleAuth.Scope.EMAIL],
    ...attempt,
  });
  return { email, name: fullName?.givenName, token: identityToken, state };
}

async function askWebPage(attempt: Attempt): Promise<Answer> {
  // Must come before `signIn`, which takes no arguments and works with what is set here.
  appleAuthAndroid.configure({
    clientId: APPLE_SERVICE_ID,
    redirectUri: APPLE_REDIRECT_URL,
    responseType: appleAuthAndroid.ResponseType.ALL,
    scope: appleAuthAndroid.Scope.ALL,
    ...attempt,
  });
  const { user, id_token, state } = await appleAuthAndroid.signIn();
  return { email: user?.email, name: user?.name?.firstName, token: id_token, state };
}

/**
 * The two ways report a cancel differently: iOS by its code, the other by a constant that may
 * stand in the code or in the message.
 */
function isCancel(failure: unknown) {
  const { code, message } = failure as { code?: string; message?: string };
  if (Platform.OS === 'ios') return code === appleAuth.Error.CANCELED;
  return [code, message].includes(appleAuthAndroid.Error.SIGNIN_CANCELLED);
}
