import { useState } from 'react';

import { chat } from '../../services/chatService';
import { sayWhy } from '../../services/snackbar';
import type { ChatMessage } from '../../types/chat';
import { inTurn } from '../outbox';

type Wish<What> = { what: What; hasArrived: boolean };
type Wishes<What> = { wishes: Wish<What>[]; before?: ChatMessage['metadata'] };

/**
 * What one has asked of the service's extensions about a message, in the order of the taps. Each wish
 * holds until the service tells of it: what somebody else does meanwhile changes nothing about it.
 */
export function useWishes<What>(
  { id, metadata: told }: ChatMessage,
  isToldOf: (what: What) => boolean,
) {
  const [{ wishes, before }, setWishes] = useState<Wishes<What>>({ wishes: [] });
  const isNews = told !== before;
  // Whatever is told after the answer is newer: one may have changed one's mind on another phone.
  const isOver = ({ what, hasArrived }: Wish<What>, place: number) =>
    (hasArrived && isNews) || (place === 0 && isToldOf(what));
  if (wishes.length > 0 && (isNews || wishes.some(isOver))) {
    setWishes({ before: told, wishes: wishes.filter((wish, place) => !isOver(wish, place)) });
  }

  type Request = Parameters<typeof chat.callExtension>[0];
  const ask = async (what: What, request: Request, regret: string) => {
    const wish = { what, hasArrived: false };
    const become = (...next: Wish<What>[]) =>
      setWishes((now) => ({
        ...now,
        wishes: now.wishes.flatMap((one) => (one === wish ? next : [one])),
      }));
    setWishes((now) => ({ before: told, wishes: [...now.wishes, wish] }));
    try {
      await inTurn(`${request.name} ${id}`, () => chat.callExtension(request));
      become({ what, hasArrived: true });
    } catch (failure) {
      become();
      sayWhy(failure, regret);
    }
  };
  return { wishes, ask };
}
