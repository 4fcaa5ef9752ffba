/*
 * Shows the report form for one post, sends what was entered, then closes the form and tells the
 * outcome in a snackbar. The parent decides whether it is shown; only the loading mark is kept
 * here.
 */
import { useState } from 'react';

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
  const [isLoading, setIsLoading] = useState(false);
  const ask = useAsk();

  const report = async (reason: string, selectedReason: string) => {
    setIsLoading(true);
    // A failure is turned into a value as well, so the loading mark is taken off and the form
    // closed either way.
    const message = await ask(postCardActions.reportPostCard, {
      postcard: postCardId,
      reason,
      selectedReason,
    }).then(
      () => 'Postcard has been reported successfully',
      (failure) => failure?.data?.message,
    );
    setIsLoading(false);
    closePicker();
    showSnackbar(message, { duration: SNACKBAR.long });
  };

  return (
    <ReportPage isShown={showPicker} isLoading={isLoading} onBack={closePicker} onPress={report} />
  );
}
