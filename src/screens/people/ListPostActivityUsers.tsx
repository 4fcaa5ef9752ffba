/*
 * Pages through the people behind one kind of activity on a post and hands them to `PeopleList`.
 * The route's `type` picks the request, its `title` goes into the header, and what `usePeople`
 * gathers is spread into the list. Each row but the viewer's own ends in a button that opens the
 * sheet of `PeopleList`.
 */
import { useLayoutEffect } from 'react';

import { SvgImage } from '../../components/SvgImage';
import { Pressable } from '../../platform/pressable';
import { isLastPage } from '../../services/records';
import { useRequest, useUserId } from '../../store/hooks';
import { postCardActions } from '../../store/postCard';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import type { ScreenProps } from '../../types/screens';
import { PeopleList } from './PeopleList';
import { usePeople } from './usePeople';

/**
 * Keyed by the route's `type`: a further kind needs its request here, or `ask` is handed
 * `undefined`.
 */
const usersWho = {
  like: postCardActions.fetchLikedUser,
  dislike: postCardActions.fetchDisLikedUser,
  hottake: postCardActions.fetchHotakeUser,
  share: postCardActions.fetchSharedUser,
};

/** Who reacted to a post, or shared it. */
export function ListPostActivityUsers({ route, navigation }: ScreenProps<'ListPostActivityUsers'>) {
  const { type, title, postcard } = route.params;
  const ask = useRequest();
  const viewer = useUserId();
  const users = usePeople(async (page) => {
    const rows = await ask(usersWho[type], { postcard, page });
    // The request names no page size, so the 10 has to match the pages that come back.
    return { rows, last: isLastPage(rows, 10) };
  });
  // A layout effect runs before painting, so the header doesn't show another title first.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  return (
    <PeopleList
      {...users}
      nobody={Strings.noPeople}
      renderEnd={(user, openSheet) =>
        user._id !== viewer && (
          <Pressable role="button" aria-label="Teammate options" onPress={openSheet}>
            <SvgImage icon="dotMenu" width={25} height={15} color={colors.black} />
          </Pressable>
        )
      }
    />
  );
}
