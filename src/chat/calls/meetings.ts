import { eventEmitter } from '../../services/eventEmitter';
import type { ChatMessage } from '../../types/chat';

/** "Join" on a message that invites to a meeting. */
export const meetings = eventEmitter<ChatMessage>();
