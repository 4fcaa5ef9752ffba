import { useCallback } from 'react';

import { CANCELLED, useRequest } from './hooks';
import { notificationActions } from './notifications';

let newest: Promise<unknown>;

/** Asks for the count on the bell. Whoever was overtaken by a newer question waits for the answer to that. */
export function useNotificationCount() {
  const ask = useRequest();
  return useCallback(() => {
    const answerOf = (question: Promise<unknown>): Promise<unknown> =>
      question.catch((failure) => {
        if (failure !== CANCELLED || question === newest) throw failure;
        return answerOf(newest);
      });
    return answerOf((newest = ask(notificationActions.getNotificationCount)));
  }, [ask]);
}
