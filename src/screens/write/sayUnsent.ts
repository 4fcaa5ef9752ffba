import { openPage } from '../../services/navigation';
import { sayWhy } from '../../services/snackbar';
import type { MainPages } from '../../types/routes';

/** Tells whoever has left the page where they wrote that it failed, and leads back there. */
export const sayUnsent = (failure: unknown, page: MainPages['AddPost']) =>
  sayWhy(failure, 'It is kept for another try.', {
    what: 'Your post wasn’t sent.',
    action: { title: 'Open', onPress: () => openPage('AddPost', page) },
  });

/** What an errand ends with that sent a post in vain. */
export const unsent = (failure: unknown, page: MainPages['AddPost']) => ({
  here: () => void sayWhy(failure),
  elsewhere: () => void sayUnsent(failure, page),
});
