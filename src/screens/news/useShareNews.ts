import { useNavigation } from '@react-navigation/native';

import { unsent, useAsyncAction } from '../../components/useAsyncAction';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { breakingNewsActions } from '../../store/breakingNews';
import { useRequest, useDispatch } from '../../store/hooks';
import { onNotifyNewPostcard } from '../../store/postCard';
import type { NewsShare } from '../../types/requests';

/** Those that go along are kept until they have arrived. */
type Words = { send: (work: () => Promise<void>) => Promise<void>; reopen: () => void };

/** Shares news and leaves the page. If it fails, the page stays as it is, and one can try again. */
export function useShareNews(success: string) {
  const { goBack } = useNavigation();
  const ask = useRequest();
  const dispatch = useDispatch();
  const { run, isRunning } = useAsyncAction();

  const share = (sent: NewsShare, words?: Words) =>
    run(async () => {
      const work = async () => {
        const { message, data } = await ask(breakingNewsActions.shareBreakingNews, sent);
        if (!message && !data) throw new Error('The answer is empty.');
      };
      try {
        await (words ? words.send(work) : work());
      } catch (failure) {
        if (!words) throw failure;
        return unsent(failure, 'The news wasn’t shared.', words.reopen);
      }
      showSnackbar(success, { duration: SNACKBAR.long });
      // The home plate brings it in.
      if (sent.shareId.includes('homeplate')) dispatch(onNotifyNewPostcard({ message: success }));
      return goBack;
    });
  return { share, isSharing: isRunning };
}
