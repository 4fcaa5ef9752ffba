import { openPage } from '../../services/navigation';
import { sayWhy } from '../../services/snackbar';
import type { MainPages } from '../../types/routes';

/** Tells whoever has left the page where they wrote that it failed, and leads back to the words. */
export const sayUnsent = (failure: unknown, page: MainPages['AddPost'], reopen: () => void) =>
  sayWhy(failure, 'It is kept for another try.', {
    what: 'Your post wasn’t sent.',
    action: {
      title: 'Open',
      onPress: () => {
        reopen();
        openPage('AddPost', page);
      },
    },
  });

/** What an errand ends with that sent a post in vain. */
export const unsent = (...left: Parameters<typeof sayUnsent>) => ({
  here: () => void sayWhy(left[0]),
  elsewhere: () => void sayUnsent(...left),
});
