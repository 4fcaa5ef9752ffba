import { useRef } from 'react';

import { useDelayedStep } from '../useDelayedStep';
import { isAnySheetDrawn } from './ActionSheet';
import { BetaAlertView, type BetaAlertHandle, type BetaIcon } from './BetaAlertView';
import { redCancel } from './cancelButtons';
import type { DialogButton } from './Dialog';

/** A sheet needs this long to be gone, in milliseconds. Then the next thing may come. */
const GONE_AFTER = 500;
/** A busy phone needs longer: so often it is looked after, in milliseconds. */
const LOOK_AGAIN = 50;

/** Asks before a weighty step that was chosen in a sheet. The sheet closes first. */
export function useQuestion() {
  const dialog = useRef<BetaAlertHandle>(null);
  const { after, cancel } = useDelayedStep();

  const afterSheet = (step: () => void) => {
    const takeStep = () => (isAnySheetDrawn() ? after(LOOK_AGAIN, takeStep) : step());
    after(GONE_AFTER, takeStep);
  };

  const askLater = (title: string, words: string, buttons: DialogButton[], icon?: BetaIcon) =>
    afterSheet(() => dialog.current?.setValues('danger', title, words, buttons, icon));

  const askWhether = (words: string, onPress: () => void) =>
    askLater('Alert', words, [{ title: 'OK', onPress }, redCancel]);

  return { question: <BetaAlertView ref={dialog} />, askLater, askWhether, afterSheet, cancel };
}
