/*
 * Puts a question before a favourite is dropped: the caller hands over the dialog, the account and
 * the removal, which waits for a press on OK.
 */
import { type BetaAlertHandle } from '../../components/sheets/BetaAlertView';
import { blueCancel, redCancel } from '../../components/sheets/cancelButtons';
import type { Player, Team } from '../../types/records';

/** Asks whether a team or a player shall be no favourite any more. */
export function askToRemove(
  dialog: BetaAlertHandle | null,
  { role, name }: Team | Player,
  remove: () => unknown,
) {
  const ok = { title: 'OK', onPress: () => void remove() };
  const [question, answers] =
    role === 'team'
      ? [`Are you sure you want to remove ${name} from your favorite teams?`, [ok, redCancel]]
      : [`Are you sure to remove ${name} from your Favorite celebrities?`, [blueCancel, ok]];
  // Without a dialog nothing is asked, and nothing is removed.
  dialog?.setValues('danger', 'Alert', question, answers);
}
