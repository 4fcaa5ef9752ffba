/*
 * Turns the suggestions that come with the newest message into answers to tap, and sends the
 * chosen one as a text. Where there is nothing to suggest, it gives undefined.
 */
import type { Partner } from '../../types/chat';
import { useMe } from '../FanChatContext';
import { checkMessageForExtensionsData } from '../extensions';
import { useFeature } from '../features';
import { canTakePart, isBy } from '../partner';
import { FanChatSmartReplyPreview } from './FanChatSmartReplyPreview';
import type { LiveConversation } from './useConversation';

/** The answers that the service suggests to the newest message, until somebody writes another one. */
export function useSmartReplies(partner: Partner, { messages, send }: LiveConversation) {
  const me = useMe();
  const isOn = useFeature('isSmartRepliesEnabled');
  // Lines of another category, such as 'action', are passed over, so they don't take the
  // suggestions away.
  const newest = messages.findLast(({ category }) => category === 'message');
  if (!isOn || !canTakePart(partner)) return undefined;
  if (!newest || newest.deletedAt || isBy(newest, me)) return undefined;

  const suggested = checkMessageForExtensionsData(newest, 'smart-reply');
  // Whatever is missing becomes empty and is filtered out: with a neutral reply alone, one option
  // is left.
  const { reply_positive = '', reply_neutral = '', reply_negative = '' } = suggested ?? {};
  const options = [reply_positive, reply_neutral, reply_negative].filter((text) => text);
  if (options.length === 0) return undefined;
  const answer = (text: string) => send({ category: 'message', type: 'text', text });
  return <FanChatSmartReplyPreview options={options} clicked={answer} />;
}
