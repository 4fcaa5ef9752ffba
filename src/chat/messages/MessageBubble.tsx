/*
 * Chooses how one message of a conversation is drawn. Calls and actions go to their own lines
 * first; everything else is looked up in a table by its type, checked for what its bubble needs,
 * and handed to the bubble for one's own or for others' messages. A deleted message leaves the
 * table aside and gets the same treatment with an entry of its own. A new kind of message
 * therefore needs only a new entry here and a pair of bubbles.
 */
import { chatEnums } from '../../config/chatNames';
import type { ChatCall, ChatMessage } from '../../types/chat';
import { useMe } from '../FanChatContext';
import { isBy } from '../partner';
import { FanChatReceiverAudioMessageBubble, FanChatSenderAudioMessageBubble } from './audioBubbles';
import { bubblesWith, type Bubble } from './bubbles';
import { FanChatReceiverFileMessageBubble, FanChatSenderFileMessageBubble } from './fileBubbles';
import { ActionLine, FanChatActionMessageBubble, FanChatDeleteMessageBubble } from './lines';
import {
  FanChatReceiverImageMessageBubble,
  FanChatReceiverVideoMessageBubble,
  FanChatSenderImageMessageBubble,
  FanChatSenderVideoMessageBubble,
} from './mediaBubbles';
import { FanChatReceiverDirectCallBubble, FanChatSenderDirectCallBubble } from './meetingBubbles';
import { pollOf } from './poll';
import { FanChatReceiverPollMessageBubble, FanChatSenderPollMessageBubble } from './pollBubbles';
import {
  FanChatReceiverStickerMessageBubble,
  FanChatSenderStickerMessageBubble,
} from './stickerBubbles';
import { FanChatReceiverTextMessageBubble, FanChatSenderTextMessageBubble } from './textBubbles';

/**
 * The result of needs is only tested for truth, so an empty text counts as missing, just like
 * undefined. The pair has the order that bubblesWith returns: own first, then the others'.
 */
type Kind = { needs: (message: ChatMessage) => unknown; bubbles: [own: Bubble, others: Bubble] };

/** What a message of each type must hold to be drawn, and by which bubbles. */
const kinds: Record<string, Kind> = {
  text: {
    needs: ({ text }) => text,
    bubbles: [FanChatSenderTextMessageBubble, FanChatReceiverTextMessageBubble],
  },
  image: {
    needs: ({ data }) => data?.url,
    bubbles: [FanChatSenderImageMessageBubble, FanChatReceiverImageMessageBubble],
  },
  video: {
    needs: ({ data }) => data?.url,
    bubbles: [FanChatSenderVideoMessageBubble, FanChatReceiverVideoMessageBubble],
  },
  [chatEnums.CUSTOM_TYPE_POLL]: {
    needs: pollOf,
    bubbles: [FanChatSenderPollMessageBubble, FanChatReceiverPollMessageBubble],
  },
  [chatEnums.CUSTOM_TYPE_STICKER]: {
    needs: () => true,
    bubbles: [FanChatSenderStickerMessageBubble, FanChatReceiverStickerMessageBubble],
  },
  audio: {
    needs: ({ data }) => data?.url,
    bubbles: [FanChatSenderAudioMessageBubble, FanChatReceiverAudioMessageBubble],
  },
  file: {
    // An empty list has the length 0 and is not drawn, so the bubble can count on a first
    // attachment.
    needs: ({ data }) => data?.attachments?.length,
    bubbles: [FanChatSenderFileMessageBubble, FanChatReceiverFileMessageBubble],
  },
  [chatEnums.CUSTOM_TYPE_MEETING]: {
    // The bubble for others names the sender in its sentence, which would read "undefined" without
    // one.
    needs: ({ sender }) => sender,
    bubbles: [FanChatSenderDirectCallBubble, FanChatReceiverDirectCallBubble],
  },
};

// Some clients of the service call a text so.
kinds.message = kinds.text;

/**
 * Asks for nothing, since a deleted message has to leave its mark whatever it still holds.
 */
const deleted: Kind = { needs: () => true, bubbles: bubblesWith(FanChatDeleteMessageBubble) };

/** A message in a conversation, whatever kind it is of. One that can't be drawn shows nothing. */
export function MessageBubble({ message }: { message: ChatMessage }) {
  // Stands above the early returns because React needs the same hooks in the same order on each
  // render.
  const me = useMe();
  if (message.category === 'call') return <FanChatActionMessageBubble call={message as ChatCall} />;
  if (message.category === 'action')
    return message.message ? <ActionLine>{message.message}</ActionLine> : null;

  // The deletion is looked at before the type, or a deleted text that still has its words would be
  // shown. A type that the table lacks gives undefined in spite of the declared Record, hence the
  // question mark in the next line.
  const kind = message.deletedAt ? deleted : kinds[message.type];
  if (!kind?.needs(message)) return null;
  const [Own, Others] = kind.bubbles;
  return isBy(message, me) ? <Own message={message} /> : <Others message={message} />;
}
