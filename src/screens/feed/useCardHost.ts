import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, useRef } from 'react';

import { askToLogIn } from '../../components/sheets/LoginPrompt';
import { useIsOfficial, useIsSignedIn, useUserId } from '../../store/hooks';
import { useToggleReaction } from '../../store/useToggleReaction';
import type { Id, Postcard, Reaction } from '../../types/records';
import { useOpenPerson } from '../people/useOpenPerson';

/** What all post cards of a page share: who looks at them, and who is told of a tap. */
type CardHost = {
  /** Empty for guests. */
  viewer: Id;
  /** Only guests have it: it takes the place of what they may not do. */
  askToLogIn?: () => void;
  /** An official account's app has no page that lists who reacted. */
  isOfficial: boolean;
  react: (post: Postcard, tapped: Reaction) => void;
  openMenu: (post: Postcard) => void;
  openUser?: (username: string) => void;
  /** Fan zones have a flag in place of the share button: everybody may see a post's reports. */
  openReports?: (post: Postcard) => void;
  /** The post has a page of its own, with room for the whole text. */
  isAlone?: boolean;
  /** Runs after a post was shared. */
  refreshPage: () => void;
};

/** What a card and each part of it are drawn from. */
export type CardProps = { post: Postcard; host: CardHost };

type Page = Pick<CardHost, 'openMenu' | 'openReports' | 'isAlone'> & {
  refreshPage?: () => void;
  /** The server's answer to a reaction. */
  onReactionSent?: (tapped: Reaction, isAccepted: boolean) => void;
  /** Without it the person's locker room opens. */
  openUser?: (username: string) => void;
};

/** The host stays the same while its page redraws: a new one would redraw every card. */
export function useCardHost(page: Page): CardHost {
  const navigation = useNavigation();
  const isGuest = !useIsSignedIn();
  const viewer = useUserId();
  const isOfficial = useIsOfficial();
  const openPerson = useOpenPerson();
  const react = useToggleReaction();

  const latest = useRef(page);
  useEffect(() => void (latest.current = page));

  const { isAlone } = page;
  const hasReports = Boolean(page.openReports);
  return useMemo(() => {
    const openUser =
      openPerson &&
      ((username: string) => {
        // A second tap, on a page that is slow to come, would open it twice.
        if (navigation.isFocused()) (latest.current.openUser ?? openPerson)(username);
      });

    return {
      viewer,
      isOfficial,
      askToLogIn: isGuest ? () => askToLogIn() : undefined,
      react(post, tapped) {
        const answer = (isAccepted: boolean) => () =>
          latest.current.onReactionSent?.(tapped, isAccepted);
        react(post, tapped, answer(true), answer(false));
      },
      openMenu: (post) => latest.current.openMenu(post),
      openUser: isGuest ? () => askToLogIn() : openUser,
      isAlone,
      openReports: hasReports ? (post) => latest.current.openReports?.(post) : undefined,
      refreshPage: () => latest.current.refreshPage?.(),
    };
  }, [viewer, isGuest, isOfficial, openPerson, isAlone, hasReports, react, navigation]);
}
