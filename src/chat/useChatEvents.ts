import { useEffect, useRef } from 'react';

import { listen } from '../services/chatService';
import type { ChatEvents, ChatListener, MemberChange } from '../types/chat';

/**
 * Hears what the chat service tells for as long as the component stands. The name is a prefix such as
 * "message_", by which a listener can be found in the log.
 */
export function useChatEvents(name: string, listener: ChatListener) {
  const latest = useRef(listener);
  useEffect(() => void (latest.current = listener));
  useEffect(() => listen(name, () => latest.current), [name]);
}

type MemberEvent = {
  [Event in keyof ChatEvents]: ChatEvents[Event] extends MemberChange ? Event : never;
}[keyof ChatEvents];

/** For whom it's all the same what has happened to a member: one listener for the seven events. */
export const onMemberChange = (hear: (change: MemberChange) => void) =>
  ({
    onGroupMemberScopeChanged: hear,
    onGroupMemberKicked: hear,
    onGroupMemberBanned: hear,
    onGroupMemberUnbanned: hear,
    onMemberAddedToGroup: hear,
    onGroupMemberLeft: hear,
    onGroupMemberJoined: hear,
  }) satisfies Record<MemberEvent, unknown>;
