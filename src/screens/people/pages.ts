/*
 * Gathers the people pages under the names they are looked up by; each goes by its component's own
 * name except FollowersList, which FollowFollowingList draws.
 */
import { FollowFollowingList } from './FollowFollowingList';
import { InviteContacts } from './InviteContacts';
import { ListPostActivityUsers } from './ListPostActivityUsers';
import { NewTeammate } from './NewTeammate';
import { PostDetails } from './PostDetails';
import { Search } from './Search';
import { Teammates } from './Teammates';

export const peoplePages = {
  FollowersList: FollowFollowingList,
  InviteContacts,
  ListPostActivityUsers,
  NewTeammate,
  PostDetails,
  Search,
  Teammates,
};
