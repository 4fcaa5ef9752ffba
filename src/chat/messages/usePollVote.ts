/*
 * Lays the viewer's votes that the service has not told of yet over the counted results.
 */
import { useDelayedLoading } from '../../components/useDelayedLoading';
import type { ChatMessage } from '../../types/chat';
import { useMe } from '../FanChatContext';
import { choiceOf, pollOf, withVote } from './poll';
import { useOptimisticExtension } from './useOptimisticExtension';

/** The viewer's vote counts at once. */
export function usePollVote(message: ChatMessage) {
  const { uid } = useMe();
  const counted = pollOf(message)!;
  const { pending, ask } = useOptimisticExtension<number>(
    'polls',
    message,
    (choice) => choice === choiceOf(counted, uid),
  );
  const isLate = useDelayedLoading(pending.some(({ hasArrived }) => !hasArrived));
  // Applied in the order of the taps, so the last one holds: 2 and then 1 ends at 1.
  const poll = pending.reduce((before, { what }) => withVote(before, what, uid), counted);
  const chosen = choiceOf(poll, uid);

  const voteFor = (choice: number) => {
    // `chosen` includes what is pending, so a second tap on the same option sends nothing.
    if (choice === chosen) return;
    const body = { vote: choice, id: counted.id };
    ask(choice, { path: 'v2/vote', body }, 'Your vote was not counted. Please try again');
  };
  return { poll, chosen, isLate, voteFor };
}
