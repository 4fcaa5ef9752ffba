import type { Postcard, SignedInUser, UserProfile } from '../src/types/records';

/** The sample world. It is the same at each start and after each reset. */

export type Person = UserProfile &
  Pick<SignedInUser, 'email' | 'country' | 'status' | 'first_time_login' | 'official_zone_id'> & {
    password: string;
    verified: number;
  };

export const people: Person[] = [];
export const posts: Postcard[] = [];

const person = (username: string, display_name: string, more: Partial<Person> = {}): Person => ({
  _id: `user-${username}`,
  username,
  display_name,
  name: display_name,
  email: `${username}@varno.test`,
  password: 'Varno1!',
  picture: '',
  country: 'USA',
  role: 'user',
  status: 1,
  first_time_login: 0,
  verified: 0,
  ...more,
});

export function resetWorld() {
  people.splice(
    0,
    Infinity,
    person('maya', 'Maya Brooks'),
    person('theo', 'Theo Lindqvist', { verified: 1 }),
    person('newcomer', '', { name: 'Nora Newcomer', first_time_login: 1 }),
    person('asleep', 'Sam Asleep', { status: 0 }),
    person('official', 'Harbor City Gulls', { role: 'zazarazoveriz', official_zone_id: 'zone-1' }),
  );
  posts.splice(0, Infinity, ...Array.from({ length: 24 }, (_, index) => postOf(index)));
}

function postOf(index: number): Postcard {
  const author = people[index % 2];
  return {
    _id: `post-${index + 1}`,
    user_id: author._id,
    username: author.username,
    user_display_name: author.display_name,
    user_fullname: author.name,
    user_image: author.picture,
    createdAt: new Date(Date.now() - index * 3_600_000).toISOString(),
    privacy: 'Public',
    text: index === 0 ? 'Game seven, here we come!' : `Post number ${index + 1}`,
    like_count: index,
    dislike_count: 0,
    hottake_count: 0,
    share_count: 0,
    comment_count: 0,
    is_liked: false,
    is_disliked: false,
    is_hottake: false,
  };
}

resetWorld();
