import { SNACKBAR, showSnackbar } from '../../../services/snackbar';
import { fanzoneActions } from '../../../store/fanzone';
import { useRequest } from '../../../store/hooks';
import { Strings } from '../../../theme/strings';
import type { Id } from '../../../types/records';
import { ReportPage } from '../../report/ReportPage';

type ReportFanzoneSheetProps = { zoneId: Id; showPicker: boolean; closePicker: () => void };

/** Reports a fan zone that is somebody else's. */
export function ReportFanzoneSheet({ zoneId, showPicker, closePicker }: ReportFanzoneSheetProps) {
  const ask = useRequest();
  const send = async (reason: string, selectedReason: string) => {
    await ask(fanzoneActions.reportFanzone, { reason, zoneId, selectedReason });
    showSnackbar('Fanzone has been reported successfully', { duration: SNACKBAR.long });
  };
  return (
    <ReportPage
      isShown={showPicker}
      heading={Strings.fanzoneStrings.reportFanzone}
      question={Strings.fanzoneStrings.whyReport}
      send={send}
      onBack={closePicker}
    />
  );
}
