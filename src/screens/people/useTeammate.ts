import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { useAsk, useDispatch } from '../../store/hooks';
import { lockerRoomActions as requests } from '../../store/lockerRoom';
import { relationChanged } from '../../store/relations';
import type { ApiEnvelope } from '../../types/api';
import type { Id, RelationFlags, UserRow } from '../../types/records';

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

/** What is different between the two afterwards. */
const outcomes: Record<TeammateStep, RelationFlags> = {
  add: { is_teammate_request_sent: true },
  cancel: { is_teammate_request_sent: false },
  accept: { is_teammate: true, is_teammate_request_received: false },
  reject: { is_teammate_request_received: false },
  remove: { is_teammate: false },
};

/** Takes a step and says how it went: in the server's words, or in the page's own. */
export function useTeammate() {
  const ask = useAsk();
  const dispatch = useDispatch();
  return async (step: TeammateStep, { _id, display_name: name }: UserRow, words?: string) => {
    const { message } = await steps[step](ask, _id);
    dispatch(relationChanged(_id, outcomes[step]));
    // Only the words for a new request leave the name to be added.
    const told = step === 'add' ? `${message} ${name}` : message.replace('{name}', () => name);
    showSnackbar(words ?? told, { duration: SNACKBAR.long, lines: 5 });
  };
}
