import { useEffect, useEffectEvent } from 'react';

import { log } from '../../platform/log';
import { retryOnce } from '../../services/retry';
import type { ArrivedMessage, ChatMessage, Partner } from '../../types/chat';
import { useChatEvents } from '../useChatEvents';
import { findMessage } from './findMessage';
import { useLiveRecord } from './useLiveRecord';

/** The message that a thread hangs on, as the service knows it now. Whoever opens the thread may know less. */
export function useParentMessage(partner: Partner, opened: ArrivedMessage) {
  const { record: parent, change, beginFetch } = useLiveRecord(opened);

  // A photo just sent is still the one on this phone.
  const asShown = (news: ChatMessage) => ({ ...(news as ArrivedMessage), data: opened.data });
  const hear = (news: ChatMessage) => {
    if (news.id === opened.id) change(() => asShown(news));
  };
  const read = () => {
    const show = beginFetch();
    return retryOnce(() => findMessage(partner, opened)).then(
      (found) => found && show(asShown(found)),
      (failure) => log('Nothing new about the thread:', failure),
    );
  };
  const readFirst = useEffectEvent(read);
  useEffect(() => void readFirst(), []);
  useChatEvents('threadmessage_', {
    // What happened to it while the line was down, nobody was told.
    onConnected: read,
    onMessageEdited: hear,
    onMessageDeleted: hear,
  });
  return parent;
}
