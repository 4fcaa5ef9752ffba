import type { RefObject } from 'react';

import type { AlertHandle } from '../../components/sheets/AlertView';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import type { ApiEnvelope } from '../../types/api';

/**
 * What the server says to a request for an account: in the page's dialog, which leads on to the
 * log-in, or in passing to somebody who has left the page.
 */
export const outcomeOf = (
  { status, message }: ApiEnvelope,
  dialog: RefObject<AlertHandle | null>,
  openLogin: () => void,
) => ({
  here() {
    if (status !== 1) return dialog.current?.setValues('alert', 'Alert', message);
    dialog.current?.setValues('success', 'Success', message, [{ title: 'OK', onPress: openLogin }]);
  },
  elsewhere: () => showSnackbar(message, { duration: SNACKBAR.long }),
});
