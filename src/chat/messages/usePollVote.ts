import { useState } from 'react';

import { useIsLate } from '../../components/useIsLate';
import { chat } from '../../services/chatService';
import { sayWhy } from '../../services/snackbar';
import type { Poll } from '../../types/chat';
import { useMe } from '../FanChatContext';
import { inTurn } from '../outbox';
import { choiceOf, withVote } from './poll';

/** The viewer's vote counts at once, whatever the others' do meanwhile, until the service tells of it. */
export function usePollVote(counted: Poll) {
  const { uid } = useMe();
  const [cast, setCast] = useState<{ choice: number; hasArrived: boolean }>();
  const isLate = useIsLate(cast?.hasArrived === false);
  if (cast?.hasArrived && choiceOf(counted, uid) === cast.choice) setCast(undefined);
  const poll = cast ? withVote(counted, cast.choice, uid) : counted;
  const chosen = choiceOf(poll, uid);

  const voteFor = async (choice: number) => {
    if (choice === chosen) return;
    const vote = { choice, hasArrived: false };
    // Who has changed their mind meanwhile sees the later vote.
    const become = (next?: typeof vote) => setCast((now) => (now === vote ? next : now));
    setCast(vote);
    const body = { vote: choice, id: counted.id };
    try {
      const send = () => chat.callExtension({ name: 'polls', path: 'v2/vote', body });
      await inTurn(`poll ${counted.id}`, send);
      become({ choice, hasArrived: true });
    } catch (failure) {
      become(undefined);
      sayWhy(failure, 'Your vote was not counted. Please try again');
    }
  };
  return { poll, chosen, isLate, voteFor };
}
