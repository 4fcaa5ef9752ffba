import { useNavigation } from '@react-navigation/native';

import { useErrand } from '../../components/useErrand';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { breakingNewsActions } from '../../store/breakingNews';
import { useAsk, useDispatch } from '../../store/hooks';
import { onNotifyNewPostcard } from '../../store/postCard';
import type { NewsShare } from '../../types/requests';

/** Shares news and leaves the page. If it fails, the page stays as it is, and one can try again. */
export function useShareNews(success: string) {
  const { goBack } = useNavigation();
  const ask = useAsk();
  const dispatch = useDispatch();
  const { run, isRunning } = useErrand();

  /** Words that go along have a `send` of their own. */
  const share = (sent: NewsShare, send = (work: () => Promise<void>) => work()) =>
    run(async () => {
      await send(async () => {
        const reply = await ask(breakingNewsActions.shareBreakingNews, sent);
        if (!reply) throw new Error('The reply is empty.');
      });
      showSnackbar(success, { duration: SNACKBAR.long });
      // The home plate brings it in.
      if (sent.shareId.includes('homeplate')) dispatch(onNotifyNewPostcard({ message: success }));
      return goBack;
    });
  return { share, isSharing: isRunning };
}
