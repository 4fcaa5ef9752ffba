import { useEffect, useRef, useState } from 'react';

import { log } from '../../platform/log';
import { retryWhile } from '../../services/retry';
import type { ChatMessage } from '../../types/chat';
import type { Conversation, ConversationEvent, GetPage } from './conversation';

/** After an interruption of so many pages, a conversation begins anew. */
const LONG = 20;

/** Loads what was written and changed while the line was down. `heard` is the newest message of somebody else. */
export function useMissedMessages(
  { messages, start }: Conversation,
  heard: ChatMessage | undefined,
  getPage: GetPage,
  tell: (event: ConversationEvent) => void,
) {
  /** While messages are missing: when the last one before them was sent. */
  const [behindSince, setBehindSince] = useState<number>();

  /**
   * The newest messages, back to those that are shown, and what has changed among the rest since then, in
   * seconds: whoever reads up there keeps their place, and isn't given all of it anew.
   */
  const getMissed = async (since: number, isNewest: () => boolean) => {
    const getNewest: GetPage = async (...query) => {
      const page = await getPage(...query);
      // The next turn may have brought newer ones by now.
      if (!isNewest()) throw new Error('The line has broken once more.');
      return page;
    };
    let missed = await getNewest();
    const isGap = (first: number) =>
      first > Number(start) && !messages.some(({ id }) => id === first);
    for (let pages = 1; pages < LONG && isGap(missed.rows[0]?.id); pages += 1) {
      const { rows, next } = await getNewest(missed.rows[0].id);
      missed = { rows: [...rows, ...missed.rows], next };
    }
    tell(['messageFetchedAgain', missed]);

    let first = missed.rows[0]?.id;
    if (isGap(first)) return;
    while (first > Number(start)) {
      const { rows: changed } = await getNewest(first, since);
      tell(['changesFetched', changed]);
      first = changed[0]?.id;
    }
  };

  const catchUps = useRef(0);
  useEffect(() => () => void (catchUps.current += 1), []);
  const catchUp = () => {
    const turn = (catchUps.current += 1);
    const isNewest = () => turn === catchUps.current;
    // Only the line brings what others write: it has told of all that happened before the newest of that.
    const since = behindSince ?? heard?.sentAt ?? 0;
    setBehindSince(since);
    retryWhile(() => getMissed(since, isNewest), isNewest).then(
      () => setBehindSince(undefined),
      (failure) => log('Missed messages are still missing:', failure),
    );
  };
  return { isBehind: behindSince !== undefined, catchUp };
}
