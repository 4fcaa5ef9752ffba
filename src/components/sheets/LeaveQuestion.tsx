/*
 * Stops a step away from the page while `isAsked` is true, and opens a dialog instead. Discard
 * dispatches the very action that was stopped, so it leads where the user was heading; cancelling
 * dispatches nothing.
 */
import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';

import { BetaAlertView, type BetaAlertHandle } from './BetaAlertView';
import { blueCancel } from './cancelButtons';

/** Asks before a form with typed texts closes, whichever way leads back. */
export function LeaveQuestion({ isAsked }: { isAsked: boolean }) {
  const navigation = useNavigation();
  const dialog = useRef<BetaAlertHandle>(null);
  usePreventRemove(isAsked, ({ data: { action } }) =>
    dialog.current?.setValues('danger', 'Are you sure?', 'Your changes aren’t saved yet.', [
      blueCancel,
      { title: 'Discard', onPress: () => navigation.dispatch(action) },
    ]),
  );
  return <BetaAlertView ref={dialog} />;
}
