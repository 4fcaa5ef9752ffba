import { useRef } from 'react';

import { createFanzoneGroupChat, FanChatManager } from '../../../api/chat';
import { useAsyncAction } from '../../../components/useAsyncAction';
import { openPage } from '../../../services/navigation';
import { mustAccept } from '../../../store/request';
import type { FanZone } from '../../../types/records';

const createGroup = mustAccept(createFanzoneGroupChat);

/** Opens the chat of a fan zone's members. The first of them to come founds the group. */
export function useZoneChat(zone: FanZone) {
  const { run, isRunning } = useAsyncAction();
  const isOpening = useRef(false);

  const openChat = async () => {
    // A second press would found a second group.
    if (isOpening.current) return;
    isOpening.current = true;
    await run(async () => {
      const group = zone.chat_info ?? (await createGroup(zone)).data.data;
      const user = await FanChatManager.getLoggedInUser();
      const scope = user && user.uid === group.owner ? 'admin' : 'participant';
      const open = () => openPage('FanChatMessages', { type: 'group', item: { ...group, scope } });
      return { here: open };
    });
    isOpening.current = false;
  };
  return { openChat, isOpening: isRunning };
}
