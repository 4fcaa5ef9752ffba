/*
 * Sends a report on one post through the store and tells the outcome in a snackbar. Either outcome
 * is first turned into a message, so a refused request doesn't reject and the steps after it still
 * run.
 */
import { useErrand } from '../../components/useErrand';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { useAsk } from '../../store/hooks';
import { postCardActions } from '../../store/postCard';
import type { Id } from '../../types/records';
import { ReportPage } from './ReportPage';

type ReportPostSheetProps = { showPicker?: boolean; closePicker: () => void; postCardId: Id };

/** Reports a post of a fan zone. */
export function ReportPostSheet({
  showPicker = false,
  closePicker,
  postCardId,
}: ReportPostSheetProps) {
  const ask = useAsk();
  const { run, isRunning } = useErrand(showPicker);

  // `reason` is the typed note and `selectedReason` the chosen label, in the order in which
  // `ReportFeed` hands them over.
  const report = (reason: string, selectedReason: string) =>
    run(async () => {
      const message = await ask(postCardActions.reportPostCard, {
        postcard: postCardId,
        reason,
        selectedReason,
      }).then(
        () => 'Postcard has been reported successfully',
        (failure) => failure?.data?.message,
      );
      showSnackbar(message, { duration: SNACKBAR.long });
      return closePicker;
    });

  return (
    <ReportPage isShown={showPicker} isLoading={isRunning} onBack={closePicker} onPress={report} />
  );
}
