import type { ChatMessage, Poll } from '../../types/chat';
import { checkMessageForExtensionsData } from '../extensions';

/** What a poll has come to. One that is still new to the service has only been asked. */
export function pollOf(message: ChatMessage): Poll | undefined {
  const counted = checkMessageForExtensionsData(message, 'polls');
  const { question, options } = (message.data?.customData ?? {}) as Partial<Poll>;
  if (counted) return { ...counted, results: withAllCounts(counted.results) };
  if (!question || !options) return undefined;
  const none = options.map((text, index) => [index + 1, { text, count: 0 }]);
  const results = { total: 0, options: Object.fromEntries(none) };
  return { id: Number(message.id), question, options, results };
}

/** What nobody has chosen may come without a count. */
const withAllCounts = ({ total = 0, options = {} }: Partial<Poll['results']> = {}) => ({
  total,
  options: Object.fromEntries(
    Object.entries(options).map(([key, option]) => [key, { ...option, count: option.count ?? 0 }]),
  ),
});

/** The number of the option that somebody has chosen, from 1 on. */
export const choiceOf = ({ results }: Poll, uid: string) =>
  1 + Object.values(results.options).findIndex(({ voters }) => voters && uid in voters);

/** Everybody has one vote, which may move. */
export function withVote(poll: Poll, choice: number, uid: string): Poll {
  const before = choiceOf(poll, uid);
  if (before === choice) return poll;
  const options = Object.entries(poll.results.options).map(([key, option], index) => {
    const { [uid]: _own, ...voters } = option.voters ?? {};
    if (index + 1 === choice) voters[uid] = true;
    const change = Number(index + 1 === choice) - Number(index + 1 === before);
    return [key, { ...option, count: option.count + change, voters }];
  });
  const total = poll.results.total + Number(before === 0);
  return { ...poll, results: { total, options: Object.fromEntries(options) } };
}
