import { shallowEqual } from 'react-redux';

import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { CANCELLED, useRequest, useDispatch, useReduxStore } from '../../store/hooks';
import { lockerRoomActions as requests } from '../../store/lockerRoom';
import { relationChanged, teammateStep, type TeammateStep } from '../../store/relations';
import type { ApiEnvelope } from '../../types/api';
import type { Id, RelationFlags, UserRow } from '../../types/records';

type Ask = ReturnType<typeof useRequest>;

const steps: Record<TeammateStep, (ask: Ask, id: Id) => Promise<ApiEnvelope>> = {
  add: (ask, user) => ask(requests.addTeammateReq, { user }),
  cancel: (ask, userId) => ask(requests.cancelTeammateReq, { userId }),
  accept: (ask, user) => ask(requests.acceptTeammateReq, { user }),
  reject: (ask, user) => ask(requests.rejectTeammateReq, { user }),
  remove: (ask, user) => ask(requests.removeTeammate, { user }),
};

/** What is different between the two afterwards. */
const outcomes: Record<TeammateStep, RelationFlags> = {
  add: { is_teammate_request_sent: true },
  cancel: { is_teammate_request_sent: false },
  accept: { is_teammate: true, is_teammate_request_received: false },
  reject: { is_teammate_request_received: false },
  remove: { is_teammate: false },
};

/** What is said where neither the page nor the server has words for it. */
const done: Record<TeammateStep, string> = {
  add: 'Teammate request sent to',
  cancel: 'You cancelled the teammate request',
  accept: 'You and {name} are teammates',
  reject: 'You rejected the teammate request',
  remove: 'You and {name} are no longer teammates',
};

/** Whom a step concerns. */
type Somebody = Pick<UserRow, '_id' | 'username' | 'display_name'>;

/** Takes a step and says how it went: in the server's words, or in the page's own. */
export function useTeammate() {
  const ask = useRequest();
  const dispatch = useDispatch();
  const { getState } = useReduxStore();

  const lookUp = async ({ _id, username }: Somebody) => {
    const askedAt = Date.now();
    const { is_teammate, is_teammate_request_sent, is_teammate_request_received } = await ask(
      requests.fetchRelation,
      username,
    );
    // No more than the step is about: news of a favorite loads the live scores anew.
    const flags = { is_teammate, is_teammate_request_sent, is_teammate_request_received };
    dispatch(relationChanged(_id, flags, askedAt));
  };

  return async (step: TeammateStep, person: Somebody, words?: string) => {
    const { _id, display_name: name } = person;
    const known = () => getState().relations[_id]?.flags;
    dispatch(teammateStep(_id, step));
    const before = known();
    let mustLookUp = true;
    try {
      const { message = done[step] } = await steps[step](ask, _id);
      mustLookUp = !shallowEqual(known(), before);
      dispatch(relationChanged(_id, outcomes[step]));
      // Only the words for a new request leave the name to be added.
      const told = step === 'add' ? `${message} ${name}` : message.replace('{name}', () => name);
      showSnackbar(words ?? told, { duration: SNACKBAR.long });
    } catch (failure) {
      // Whoever has logged out has nothing more to ask.
      mustLookUp = failure !== CANCELLED;
      throw failure;
    } finally {
      // After a refusal, or when more has changed meanwhile, only the server knows how the two stand.
      if (mustLookUp) await lookUp(person).catch(() => {});
      dispatch(teammateStep(_id));
    }
  };
}
