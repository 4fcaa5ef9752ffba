import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, useRef, useState } from 'react';

import { getUserId } from '../../services/session';
import { useReact, useStore } from '../../store/hooks';
import type { Id, Postcard, Reaction } from '../../types/records';

/** What all post cards of a page share: who looks at them, and who is told of a tap. */
export type CardHost = {
  /** Empty for guests. */
  viewer: Id;
  /** Only guests have it: it takes the place of what they may not do. */
  askToLogIn?: () => void;
  react: (post: Postcard, tapped: Reaction) => void;
  openMenu: (post: Postcard) => void;
  openUser: (username: string) => void;
  /** Fan zones have a flag in place of the share button: everybody may see a post's reports. */
  openReports?: (post: Postcard) => void;
  /** Runs after a post was shared. */
  refreshPage?: () => void;
};

type Page = Pick<CardHost, 'openMenu' | 'openReports' | 'refreshPage'> & {
  askToLogIn: () => void;
  /** Given the post after the tap, for a page that keeps its posts itself. */
  onReact?: (post: Postcard, tapped: Reaction) => void;
  /** Without it the person's locker room opens. */
  openUser?: (username: string) => void;
};

/** The host stays the same while its page redraws: a new one would redraw every card. */
export function useCardHost(page: Page): CardHost {
  const token = useStore(({ auth }) => auth.userToken);
  const [viewer, setViewer] = useState<Id>('');
  const react = useReact();
  const navigation = useNavigation();

  useEffect(() => {
    getUserId().then(setViewer);
  }, [token]);

  const latest = useRef(page);
  useEffect(() => void (latest.current = page));

  const isGuest = !token;
  const hasReports = Boolean(page.openReports);
  return useMemo(() => {
    const askToLogIn = () => latest.current.askToLogIn();
    const openUser = (username: string) =>
      latest.current.openUser
        ? latest.current.openUser(username)
        : navigation.dispatch(
            StackActions.push('LockerRoom', { user: username, enableBack: true }),
          );
    return {
      viewer,
      askToLogIn: isGuest ? askToLogIn : undefined,
      react: (post, tapped) => {
        const next = react(post, tapped);
        latest.current.onReact?.(next, tapped);
      },
      openMenu: (post) => latest.current.openMenu(post),
      openUser: isGuest ? askToLogIn : openUser,
      openReports: hasReports ? (post) => latest.current.openReports?.(post) : undefined,
      refreshPage: () => latest.current.refreshPage?.(),
    };
  }, [viewer, isGuest, hasReports, react, navigation]);
}
