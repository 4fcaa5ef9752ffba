import { chatEnums } from '../../config/chatNames';
import type { ChatMessage } from '../../types/chat';
import { timeOfDay } from '../timeOfDay';

/** What a row says of the last message in its conversation. */

const words: Record<string, Record<string, string>> = {
  message: {
    image: '📷 Image ',
    file: '📁 File',
    video: '🎥 Video',
    audio: '🎵 Audio',
    media: 'Media message',
    custom: 'Custom message',
  },
  call: { video: 'Video call', audio: 'Audio call' },
  custom: {
    [chatEnums.CUSTOM_TYPE_POLL]: 'Poll',
    [chatEnums.CUSTOM_TYPE_STICKER]: 'Sticker',
    [chatEnums.CUSTOM_TYPE_MEETING]: 'Video Call',
  },
};

/** Nothing for what the list keeps quiet about. */
export function summaryOf(message: ChatMessage, uid: string, hidesDeleted: boolean) {
  const { category, type, text, sender, parentMessageId } = message;
  if ('deletedAt' in message) {
    if (hidesDeleted) return undefined;
    return sender?.uid === uid ? '⚠ You deleted this message.' : '⚠ This message was deleted.';
  }
  if (category === 'action') return message.message;
  const summary = category === 'message' && type === 'text' ? text : words[category]?.[type];
  const isReply = category === 'message' && parentMessageId !== undefined;
  return summary && isReply ? `In a thread : ${summary}` : summary;
}

const DAY = 24 * 3600 * 1000;

/** For a time in seconds. Hours are counted, not days of the calendar. */
export function timeOf(sentAt: number) {
  const time = new Date(sentAt * 1000);
  const ago = Date.now() - time.getTime();
  if (ago < DAY) return timeOfDay(time);
  if (ago < 2 * DAY) return 'Yesterday';
  return time.toLocaleDateString('en-US', { year: '2-digit', month: '2-digit', day: '2-digit' });
}
