import { useNavigation } from '@react-navigation/native';

import { useErrand } from '../../components/useErrand';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { breakingNewsActions } from '../../store/breakingNews';
import { useAsk, useDispatch } from '../../store/hooks';
import { onNotifyNewPostcard } from '../../store/postCard';
import type { NewsShare } from '../../types/requests';
import { sendDraft } from '../write/useDraft';

/** Shares news and leaves the page. If it fails, the page stays as it is, and one can try again. */
export function useShareNews(success: string) {
  const { goBack } = useNavigation();
  const ask = useAsk();
  const dispatch = useDispatch();
  const { run, isRunning } = useErrand();

  /** `place` is that of the words that go along. */
  const share = (sent: NewsShare, place = '') =>
    run(async () => {
      await sendDraft(place, async () => {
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
