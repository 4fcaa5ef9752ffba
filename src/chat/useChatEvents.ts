import { useEffect, useRef } from 'react';

import { listen } from '../services/chatService';
import type { ChatListener } from '../types/chat';

/**
 * Hears what the chat service tells for as long as the component stands. The name is a prefix such as
 * "message_", by which a listener can be found in the log.
 */
export function useChatEvents(name: string, listener: ChatListener) {
  const latest = useRef(listener);
  useEffect(() => void (latest.current = listener));
  useEffect(() => listen(name, () => latest.current), [name]);
}
