/*
 * Joins a dialog with the wait for a closing sheet. The page must render `question`: without it
 * the ref stays null, and asking does nothing.
 */
import { useRef } from 'react';

import { BetaAlertView, type BetaAlertHandle, type BetaIcon } from './BetaAlertView';
import { redCancel } from './cancelButtons';
import type { DialogButton } from './Dialog';
import { useAfterSheet } from './useAfterSheet';

/** Asks before a weighty step that was chosen in a sheet. The sheet closes first. */
export function useQuestion() {
  const dialog = useRef<BetaAlertHandle>(null);
  const { afterSheet, cancel } = useAfterSheet();

  // The ref is read when the wait ends, not when the question is asked.
  const askLater = (title: string, words: string, buttons: DialogButton[], icon?: BetaIcon) =>
    afterSheet(() => dialog.current?.setValues('danger', title, words, buttons, icon));

  // Only OK runs `onPress`; cancelling just closes the dialog.
  const askWhether = (words: string, onPress: () => void) =>
    askLater('Alert', words, [{ title: 'OK', onPress }, redCancel]);

  return { question: <BetaAlertView ref={dialog} />, askLater, askWhether, afterSheet, cancel };
}
