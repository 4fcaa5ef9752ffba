import { useEffect, useState } from 'react';

import { useErrand } from '../../components/useErrand';
import { log } from '../../platform/log';
import { setNotificationBlockedStatus } from '../../services/session';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { DROPPED, useAsk } from '../../store/hooks';
import { settingsActions } from '../../store/settings';
import { Strings } from '../../theme/strings';

/** Whether the viewer wants no notifications. */
export function useBlocked() {
  const ask = useAsk();
  const { run, isRunning: isSaving } = useErrand();
  const [isBlocked, setIsBlocked] = useState<boolean>();

  useEffect(() => {
    ask(settingsActions.getNotificationStatus).then(
      // Whoever has decided meanwhile knows better.
      ({ result }) => setIsBlocked((decided) => decided ?? result.block),
      (failure) => log('Whether notifications are blocked is not known:', failure),
    );
  }, [ask]);

  const toggle = () =>
    run(async () => {
      const blockvalue = !isBlocked;
      setIsBlocked(blockvalue);
      try {
        await ask(settingsActions.blockNotification, { blockvalue });
      } catch (failure) {
        setIsBlocked(!blockvalue);
        if (failure === DROPPED) return;
        return showSnackbar(Strings.somethingWentWrong, { duration: SNACKBAR.long });
      }
      setNotificationBlockedStatus(blockvalue);
      const outcome = blockvalue ? 'Blocked' : 'Unblocked';
      showSnackbar(`Notification ${outcome} Successfully`, { duration: SNACKBAR.long });
    });

  return { isBlocked, toggle, isSaving };
}
