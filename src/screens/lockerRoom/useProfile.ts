import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { isGone } from '../../services/failures';
import { getOwnPage, getUserName } from '../../services/session';
import { CANCELLED, useRequest, useReduxStore, useUserId } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import { useKeepOwnProfile } from '../../store/ownProfile';
import { useKnownProfile, type KnownProfile } from '../../store/profiles';
import { useExpectPeople } from '../../store/relations';
import type { Id } from '../../types/records';

/** Whose page it is, as far as anybody knows by now. Without a name it is the viewer's own. */
export function useProfile(user: string | null) {
  const ask = useRequest();
  const navigation = useNavigation();
  const expectPeople = useExpectPeople();
  const keepOwn = useKeepOwnProfile();
  const { getState } = useReduxStore();
  const viewer = useUserId();
  const [hasLeft, setHasLeft] = useState(false);

  const known = useKnownProfile(user);
  const remembered = useRememberedPage();
  const isAwaited = user === null && !known?.permission;
  const profile = isAwaited && remembered ? { ...remembered, ...known } : known;

  const isInFront = () => navigation.isFocused() && getState().auth.userId === viewer;
  const newest = useRef<object>(undefined);
  const load = async (): Promise<Id> => {
    const request = (newest.current = {});
    const arrive = expectPeople();
    const name = user ?? (await getUserName());
    try {
      const answer = await ask(lockerRoomActions.fetchProfileInfo, name);
      const person = answer.result.user;
      arrive([person]);
      if (person._id === viewer) keepOwn(person);
      setHasLeft(false);
      return person._id;
    } catch (failure) {
      if (failure !== CANCELLED) setHasLeft(isGone(failure));
      // Another page has asked for the same.
      else if (newest.current === request && isInFront()) return load();
      throw failure;
    }
  };

  /** A list or a post tells less than the page shows. */
  const isWhole = Boolean(profile?.permission) || profile?.cover_photo !== undefined;
  const isOwn = viewer !== '' && (user === null || profile?._id === viewer);
  return { user, profile, isWhole, isOwn, hasLeft, load };
}

/** The own page as it was in the last run: it shows without a network, too. */
function useRememberedPage() {
  const viewer = useUserId();
  const [page, setPage] = useState<Partial<KnownProfile>>();
  useEffect(() => void getOwnPage().then(setPage, () => {}), []);
  return page?._id === viewer ? (page as KnownProfile) : undefined;
}
