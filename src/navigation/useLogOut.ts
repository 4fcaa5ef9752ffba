import { useAuth } from '../services/auth';
import { getDeviceToken, getUserId } from '../services/session';
import { SNACKBAR, showSnackbar } from '../services/snackbar';
import { authActions } from '../store/auth';
import { DROPPED, useAsk } from '../store/hooks';

/** Logs out on the server, then here. Without the server's consent the person stays signed in. */
export function useLogOut() {
  const ask = useAsk();
  const { signOut } = useAuth();

  return async () => {
    const user = await getUserId();
    const token = (await getDeviceToken()) || undefined;
    try {
      await ask(authActions.onLogoutUser, { user, token });
    } catch (failure) {
      // An impatient second log-out has taken its place.
      if (failure === DROPPED) return;
      const notice = 'Something went wrong, please try again';
      setTimeout(() => showSnackbar(notice, { duration: SNACKBAR.long }), 100);
      return;
    }
    await signOut();
  };
}
