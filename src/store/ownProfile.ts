import { useCallback } from 'react';

import { getUserName, saveUserProfileData } from '../services/session';
import type { UserProfile } from '../types/records';
import { useRequest, useDispatch, useReduxStore, useStore } from './hooks';
import { lockerRoomActions, updateLoginnedUserInfo } from './lockerRoom';
import { postChanges } from './postChanges';

/** The whole profile of the signed-in person. That of a log-in is incomplete and doesn't count. */
export const useOwnProfile = () =>
  useStore(({ auth, lockerRoom: { loginedUserInfo: own } }) =>
    own._id && own._id === auth.userId ? (own as UserProfile) : undefined,
  );

/** Call it with the new profile: the menu, the composer and the posts on all pages follow. */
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

/** Loads the own profile and keeps it. Returns the whole answer, with all other fields. */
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
 * Changes some fields of the own profile, and leaves the others as they are by now. A load that is still on
 * its way would bring the old ones back, so a newer one replaces it.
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
