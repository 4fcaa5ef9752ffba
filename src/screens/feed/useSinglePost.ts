import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { getPostCardDetails } from '../../api/posts';
import { askToLogIn } from '../../components/sheets/LoginPrompt';
import { useTimeouts } from '../../components/useTimeouts';
import { useOnReconnect } from '../../components/useOnReconnect';
import { isGone } from '../../services/failures';
import { useIsSignedIn, useReduxStore } from '../../store/hooks';
import { usePostChanges } from '../../store/postChanges';
import { result } from '../../store/request';
import type { HttpFailure } from '../../types/api';
import type { Id, Postcard } from '../../types/records';
import { useSayGone } from './useSayGone';

/** How long a word may be read before its page goes, and a reaction may travel, in milliseconds. */
const PAUSE = 1000;

/** A post that fills a page. It is read anew whenever the page comes to the front. */
export function useSinglePost(id: Id | undefined, handed?: Partial<Postcard>) {
  const navigation = useNavigation();
  const isSignedIn = useIsSignedIn();
  const { getState } = useReduxStore();
  const { after, cancel } = useTimeouts();
  const sayGone = useSayGone();
  const [isOutOfReach, setIsOutOfReach] = useState(false);

  // Nobody waits for what the feed or the last page has shown already.
  const [post, setPost] = useState(
    () =>
      getState().homeplate.listFeeds.find(({ _id }) => _id === id) ??
      (handed && 'user_id' in handed ? (handed as Postcard) : undefined),
  );
  usePostChanges((change) => setPost((now) => now && (change([now])[0] ?? now)));

  /** The answer that leads to it may find the person elsewhere. */
  const soon = useCallback(
    (step: () => void) => {
      if (navigation.isFocused()) after(PAUSE, step);
    },
    [after, navigation],
  );

  const newest = useRef<object>(undefined);
  const closeSoon = useCallback(() => {
    newest.current = undefined;
    cancel();
    soon(navigation.goBack);
  }, [cancel, soon, navigation]);

  const load = useCallback(async () => {
    if (!id) return navigation.goBack();
    const request = (newest.current = {});
    const answer = await read(id, isSignedIn);
    if (newest.current !== request) return;
    setIsOutOfReach(answer === 'out of reach');
    if (typeof answer === 'object') return setPost(answer);
    if (!navigation.isFocused()) return;
    if (answer === 'for members') {
      askToLogIn();
      navigation.goBack();
    }
    if (answer === 'gone') {
      sayGone(id);
      closeSoon();
    }
  }, [id, isSignedIn, navigation, sayGone, closeSoon]);
  useFocusEffect(useCallback(() => void load(), [load]));
  useOnReconnect(isOutOfReach, load);

  return { post, isOutOfReach, load, loadSoon: () => soon(load), closeSoon };
}

/** The post, or what is known of it. */
async function read(id: Id, isSignedIn: boolean) {
  try {
    return result(await getPostCardDetails(id)) ?? 'gone';
  } catch (failure) {
    const { response } = failure as HttpFailure;
    if (response?.status === 401 && !isSignedIn) return 'for members';
    return isGone(failure) ? 'gone' : 'out of reach';
  }
}
