import { zoneReportDetails } from '../../../api/zones';
import type { Id } from '../../../types/records';
import { TotalReports } from '../../report/TotalReports';
import { ReportFanzoneSheet } from './ReportFanzoneSheet';

type ZoneReportsProps = { zoneId: Id; isOwner: boolean; isOpen: boolean; close: () => void };

/** Shows a fan zone's owner who reported it. Others report it there. */
export const ZoneReports = ({ zoneId, isOwner, isOpen, close }: ZoneReportsProps) =>
  isOwner ? (
    <TotalReports
      of={isOpen ? zoneId : undefined}
      fetchReports={zoneReportDetails}
      onClose={close}
    />
  ) : (
    <ReportFanzoneSheet zoneId={zoneId} showPicker={isOpen} closePicker={close} />
  );
