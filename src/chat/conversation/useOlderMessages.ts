import { useEffect, useRef, useState } from 'react';

import { useOnReconnect } from '../../components/useOnReconnect';
import { log } from '../../platform/log';
import { PER_PAGE, type Conversation, type ConversationEvent, type GetPage } from './conversation';

/** A group's machine tells who came and went. So many such lines leave nothing to read on a page. */
const isNoise = (rows: { category: string; sender?: { uid: string } }[], isFirst: boolean) =>
  rows.filter(({ category, sender }) => category === 'action' && sender?.uid === 'app_system')
    .length > (isFirst ? 5 : PER_PAGE - 1);

/** Loads a conversation page by page, from its end back to its beginning. */
export function useOlderMessages(
  conversation: Conversation,
  getPage: GetPage,
  tell: (event: ConversationEvent) => void,
) {
  /** The page before this message was lost. */
  const [lost, setLost] = useState<{ start?: number }>();

  const isLoading = useRef(false);
  const loadOlder = async () => {
    if (isLoading.current || conversation.isWhole) return;
    isLoading.current = true;
    let { start } = conversation;
    try {
      let isFirst, page;
      do {
        isFirst = start === undefined;
        page = await getPage(start);
        tell(['messageFetched', { page, start }]);
        start = page.rows[0]?.id;
      } while (isNoise(page.rows, isFirst));
      setLost(undefined);
    } catch (failure) {
      log('A page of messages was lost:', failure);
      setLost({ start });
    }
    isLoading.current = false;
  };
  const loadFirst = useRef(loadOlder);
  useEffect(() => void loadFirst.current(), []);

  const isLost = lost !== undefined && lost.start === conversation.start && !conversation.isWhole;
  useOnReconnect(isLost, loadOlder);
  return { isLost, loadOlder };
}
