/*
 * Gives its parent a handle whose one call, `askToLogIn`, opens a dialog with a cancel and a
 * log-in button; the latter leads to the log-in page.
 */
import { useRoute } from '@react-navigation/native';
import { useImperativeHandle, useRef, type Ref } from 'react';

import { openPage } from '../services/navigation';
import { colors } from '../theme/colors';
import { Strings } from '../theme/strings';
import type { ReturnTo } from '../types/routes';
import { AlertView, type AlertHandle } from './AlertView';

export type LoginPromptHandle = { askToLogIn: () => void };

type LoginPromptProps = { ref: Ref<LoginPromptHandle>; returnTo?: ReturnTo };

/** Asks a guest to log in. Unless told otherwise, that leads back to the page that asked, as it was. */
export function LoginPrompt({ ref, returnTo }: LoginPromptProps) {
  const { name: from, params: fromParams } = useRoute();
  const dialog = useRef<AlertHandle>(null);

  // There is no dependency list, so the handle is made anew at each render and uses the current
  // route and `returnTo`.
  useImperativeHandle(ref, () => ({
    askToLogIn: () =>
      dialog.current?.setValues('alert', '', Strings.loginAlert, [
        { title: Strings.cancel },
        {
          title: Strings.login,
          backgroundColor: colors.chatRed,
          textColor: colors.white,
          // A given `returnTo` replaces the page and its params together; the two sources are not
          // mixed.
          onPress: () => openPage('Login', returnTo ?? { from, fromParams }),
        },
      ]),
  }));

  return <AlertView ref={dialog} renderVarnoLogo />;
}
