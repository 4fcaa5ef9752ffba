import { shallowEqual } from 'react-redux';

import type { Id, Postcard, ProfilePermissions, UserProfile } from '../types/records';
import { useStore } from './hooks';
import type { LockerRoomAction } from './lockerRoom/slice';
import type { PostAction } from './postChanges';
import type { RelationsAction } from './relations';

/** The known fields of somebody: all that their page shows, or only those of a list or a post. */
export type KnownProfile = Partial<UserProfile> & {
  _id: Id;
  /** What the viewer may see. */
  permission?: ProfilePermissions;
};

type Profiles = Record<Id, KnownProfile>;

export function profilesReducer(
  profiles: Profiles = {},
  action: LockerRoomAction | PostAction | RelationsAction,
): Profiles {
  switch (action.type) {
    case 'FETCH_USER_PROFILE_SUCCESS': {
      const { userInfo, permission } = action;
      return { ...profiles, [userInfo._id]: { ...userInfo, permission } };
    }
    case 'UPDATE_LOGINED_USER_INFO': {
      const { _id } = action.params;
      return _id ? withNews(profiles, [{ ...action.params, _id }]) : profiles;
    }
    case 'PEOPLE_ARRIVED':
      return withNews(profiles, action.people.map(told));
    case 'POSTS_ARRIVED':
      return withNews(profiles, action.posts.map(authorOf).map(told));
    default:
      return profiles;
  }
}

/** A list or a post may lack fields that a page had: an empty text replaces nothing. */
const told = (person: KnownProfile) =>
  Object.fromEntries(Object.entries(person).filter(([, value]) => value !== '')) as KnownProfile;

/** Who is unchanged stays the same object: their page isn't drawn again. */
function withNews(profiles: Profiles, people: KnownProfile[]): Profiles {
  const known = people.map((news) => {
    const before = profiles[news._id];
    const now = { ...before, ...news };
    return [news._id, shallowEqual(before, now) ? before : now];
  });
  return { ...profiles, ...Object.fromEntries(known) };
}

const authorOf = (post: Postcard): KnownProfile => ({
  _id: post.user_id,
  username: post.username,
  display_name: post.user_display_name,
  name: post.user_fullname,
  picture: post.user_image,
});

/** The known profile of somebody, by user name. Without one it is the viewer's. */
export const useKnownProfile = (user: string | null) =>
  useStore(({ profiles, auth }) =>
    Object.values(profiles).find(({ _id, username }) =>
      user === null ? _id === auth.userId : username === user,
    ),
  );
