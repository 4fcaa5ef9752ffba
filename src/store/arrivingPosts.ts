import type { Store } from '.';
import type { Postcard } from '../types/records';
import { postChanges } from './postChanges';
import { asWished } from './wishes';

/**
 * For posts on their way from the server, whichever page has asked. They get the taps that it can't
 * know of yet, and their counts go to all other pages that show them.
 */
export const expectPosts =
  ({ dispatch, getState }: Pick<Store, 'dispatch' | 'getState'>) =>
  () => {
    const askedAt = Date.now();
    const viewer = getState().auth.userId;
    return (arrived: Postcard[]) => {
      // Whoever has signed in meanwhile has reactions of their own.
      if (getState().auth.userId !== viewer) return arrived;
      const posts = arrived.map((post) => asWished(post, askedAt));
      dispatch(postChanges.postsArrived(posts));
      return posts;
    };
  };
