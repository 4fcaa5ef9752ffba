/*
 * Asks for the one-message page that ends just before `id + 1`, deleted messages included.
 */
import { chat } from '../../services/chatService';
import type { ArrivedMessage, Partner } from '../../types/chat';
import { receiverOf } from '../partner';

/** A message as the service knows it now. */
export async function findMessage(
  partner: Partner,
  { id, category, parentMessageId }: ArrivedMessage,
) {
  const { rows } = await chat.messages({
    ...receiverOf(partner),
    parentMessageId,
    categories: [category],
    hideDeleted: false,
    limit: 1,
    after: id + 1,
  });
  // The page may hold an older message instead; then the result is undefined.
  return rows.find((message) => message.id === id);
}
