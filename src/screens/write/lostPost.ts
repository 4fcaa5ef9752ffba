import { openPage } from '../../services/navigation';
import type { MainPages } from '../../types/routes';

/** What is said of a post that was sent in vain, and the way back to its words. */
export const lostPost = (page: MainPages['AddPost'], reopen: () => void) =>
  [
    'Your post wasn’t sent.',
    () => {
      reopen();
      openPage('AddPost', page);
    },
  ] as const;
