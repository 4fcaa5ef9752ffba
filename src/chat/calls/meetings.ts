import { grapevine } from '../../services/grapevine';
import type { ChatMessage } from '../../types/chat';

/** "Join" on a message that invites to a meeting. */
export const meetings = grapevine<ChatMessage>();
