import { useCallback } from 'react';

import { getUserName, saveUserProfileData } from '../services/session';
import type { UserProfile } from '../types/records';
import { useRequest, useDispatch, useReduxStore, useStore } from './hooks';
import { lockerRoomActions, updateLoginnedUserInfo } from './lockerRoom';
import { postChanges } from './postChanges';

/** The whole profile of who is signed in. A log-in tells a part of it only, which doesn't count. */
export const useOwnProfile = () =>
  useStore(({ auth, lockerRoom: { loginedUserInfo: own } }) =>
    own._id && own._id === auth.userId ? (own as UserProfile) : undefined,
  );

/** Call it with what the own profile is now: the menu, the composer and the posts of all pages follow. */
export function useKeepOwnProfile() {
  const dispatch = useDispatch();
  return useCallback(
    (profile: UserProfile) => {
      dispatch(updateLoginnedUserInfo(profile));
      dispatch(postChanges.authorChanged(profile));
      saveUserProfileData(profile);
    },
    [dispatch],
  );
}

/** Asks for the own profile and keeps it. Gives the whole answer, with what else it tells. */
export function useLoadOwnProfile() {
  const ask = useRequest();
  const keep = useKeepOwnProfile();
  return useCallback(async () => {
    const answer = await ask(lockerRoomActions.fetchProfileInfo, await getUserName());
    keep(answer.result.user);
    return answer;
  }, [ask, keep]);
}

/**
 * Changes some fields of the own profile, and leaves the others as they are by now. A load that is
 * still on its way would bring the old ones back: a newer one takes its place.
 */
export function useChangeOwnProfile() {
  const { getState } = useReduxStore();
  const keep = useKeepOwnProfile();
  const load = useLoadOwnProfile();
  return useCallback(
    (changes: Partial<UserProfile>) => {
      keep({ ...(getState().lockerRoom.loginedUserInfo as UserProfile), ...changes });
      load().catch(() => {});
    },
    [getState, keep, load],
  );
}
