import { usePagedList } from '../../components/lists/usePagedList';
import { isLastPage } from '../../services/records';
import { useRequest, useUserId } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import type { Id, Postcard } from '../../types/records';
import type { useProfile } from './useProfile';

/** Whose posts: the person's, or those of the teammates, too. */
export const filters = [{ value: 'Own Posts' }, { value: 'All Posts' }] as const;
export type PostFilter = (typeof filters)[number]['value'];

const PER_PAGE = 10;
const NO_FAVOURITES = { Celebrity: [], Sport: [], Team: [] };

/** What somebody has posted. With the first page comes the profile, so that one "Try again" mends both. */
export function useTimeline(
  { user, profile, load }: ReturnType<typeof useProfile>,
  filter: PostFilter,
) {
  const ask = useRequest();
  const viewer = useUserId();

  const getPosts = async (owner: Id, page: number) => {
    const { result, permission } = await ask(lockerRoomActions.fetchUserTimeline, {
      user: owner,
      page,
      perPage: PER_PAGE,
      filter: filter === 'All Posts' ? 'all' : 'own',
      favourites: NO_FAVOURITES,
    });
    const rows = result.data;
    return { rows, last: isLastPage(rows, PER_PAGE), isLocked: !permission.timeline };
  };

  return usePagedList<Postcard>(
    async (page) => {
      if (!viewer) {
        if (user) await load();
        return { rows: [], last: true };
      }
      if (profile && page > 1) return getPosts(profile._id, page);
      const loading = load();
      // The posts are asked for by id, which a new face only brings with the profile.
      const posts = getPosts(profile?._id ?? (await loading), page);
      return (await Promise.all([posts, loading]))[0];
    },
    { filter, renewOnFocus: true },
  );
}
