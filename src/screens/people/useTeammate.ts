import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { useAsk } from '../../store/hooks';
import { lockerRoomActions as requests } from '../../store/lockerRoom';
import type { ApiEnvelope } from '../../types/api';
import type { Id, UserRow } from '../../types/records';

type Ask = ReturnType<typeof useAsk>;

/** What somebody can do about being another one's teammate. */
const steps = {
  add: (ask: Ask, user: Id) => ask(requests.addTeammateReq, { user }),
  cancel: (ask: Ask, userId: Id) => ask(requests.cancelTeammateReq, { userId }),
  accept: (ask: Ask, user: Id) => ask(requests.acceptTeammateReq, { user }),
  reject: (ask: Ask, user: Id) => ask(requests.rejectTeammateReq, { user }),
  remove: (ask: Ask, user: Id) => ask(requests.removeTeammate, { user }),
} satisfies Record<string, (ask: Ask, id: Id) => Promise<ApiEnvelope>>;

export type TeammateStep = keyof typeof steps;

/** Takes a step and says how it went: in the server's words, or in the page's own. */
export function useTeammate() {
  const ask = useAsk();
  return async (step: TeammateStep, { _id, display_name: name }: UserRow, words?: string) => {
    const { message } = await steps[step](ask, _id);
    // Only the words for a new request leave the name to be added.
    const told = step === 'add' ? `${message} ${name}` : message.replace('{name}', () => name);
    showSnackbar(words ?? told, { duration: SNACKBAR.long });
  };
}
