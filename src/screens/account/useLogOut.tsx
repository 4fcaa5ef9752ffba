import { useRef } from 'react';

import { AlertView, type AlertHandle } from '../../components/sheets/AlertView';
import { useAuth } from '../../services/auth';
import { getDeviceToken, getUserId } from '../../services/session';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { authActions } from '../../store/auth';
import { CANCELLED, useRequest, useIsOfficial } from '../../store/hooks';
import { colors } from '../../theme/colors';

/**
 * Asks first. Then it logs out on the server, and then here: without the server's consent the person
 * stays signed in. `leave` runs as soon as the person has decided.
 */
export function useLogOut(leave?: () => void) {
  const dialog = useRef<AlertHandle>(null);
  const ask = useRequest();
  const { signOut } = useAuth();
  const isOfficial = useIsOfficial();

  const logOut = async () => {
    const user = await getUserId();
    // To which phones an official account's messages go is for the server alone to know.
    const token = (!isOfficial && (await getDeviceToken())) || undefined;
    try {
      await ask(authActions.onLogoutUser, { user, token });
    } catch (failure) {
      // An impatient second log-out has taken its place.
      if (failure === CANCELLED) return;
      const notice = 'Something went wrong, please try again';
      setTimeout(() => showSnackbar(notice, { duration: SNACKBAR.long }), 100);
      return;
    }
    await signOut();
  };

  const askToLogOut = () => {
    const { white, chatSecodary: blue, chatRed } = colors;
    const decide = () => {
      logOut();
      leave?.();
    };
    dialog.current?.setValues(
      'alert',
      'Logout',
      'Are you sure you want to logout?',
      [
        { title: 'Cancel', backgroundColor: white, textColor: blue, borderColor: blue },
        { title: 'Logout', backgroundColor: chatRed, textColor: white, onPress: decide },
      ],
      'logout',
    );
  };
  return { askToLogOut, question: <AlertView ref={dialog} svgSize={30} /> };
}
