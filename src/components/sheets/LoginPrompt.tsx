import { useEffect, useRef } from 'react';

import { navigationRef, openPage } from '../../services/navigation';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import type { ReturnTo } from '../../types/routes';
import { AlertView, type AlertHandle } from './AlertView';

let show: (returnTo: ReturnTo) => void = () => {};

/** Asks a guest to log in. Unless told otherwise, that leads back to the page in front, as it is. */
export function askToLogIn(returnTo?: ReturnTo) {
  const page = navigationRef.getCurrentRoute();
  show(returnTo ?? { from: page?.name, fromParams: page?.params });
}

/** Stands once, at the root of the app. */
export function LoginPrompt() {
  const dialog = useRef<AlertHandle>(null);
  useEffect(() => {
    show = (returnTo) =>
      dialog.current?.setValues('alert', '', Strings.loginAlert, [
        { title: Strings.cancel },
        {
          title: Strings.login,
          backgroundColor: colors.chatRed,
          textColor: colors.white,
          onPress: () => openPage('Login', returnTo),
        },
      ]);
  }, []);
  return <AlertView ref={dialog} renderVarnoLogo />;
}
