/*
 * Puts one row in a sheet: for the owner it leads to the reports about the zone, for others to the
 * form that reports it. A press merely sets `hasChosen`, and the sheet stays open beneath the
 * window that this brings up. Either window closes through the same `close` as the sheet, so
 * leaving it ends the whole menu.
 */
import { useState } from 'react';

import { zoneReportDetails } from '../../api/zones';
import { ActionSheet } from '../../components/sheets/ActionSheet';
import { PickerRow, PickerRows } from '../../components/sheets/PickerRows';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import type { Id } from '../../types/records';
import { TotalReports } from '../report/TotalReports';
import { ReportFanzoneSheet } from './ReportFanzoneSheet';

type OfficialMenuProps = { zoneId: Id; isOwner: boolean; isOpen: boolean; close: () => void };

/** What an official account can do with its fan zone besides the tools that its page shows. */
export function OfficialMenu({ zoneId, isOwner, isOpen, close }: OfficialMenuProps) {
  const [hasChosen, setHasChosen] = useState(false);
  // Forgets the choice once the parent has closed the menu; otherwise the next opening would go
  // straight to the window. Setting state while rendering is sound here because the condition is
  // false on the next pass.
  if (hasChosen && !isOpen) setHasChosen(false);
  return (
    <ActionSheet isModalVisible={isOpen} closeModal={close} title="" renderClose>
      <PickerRows>
        <PickerRow
          label={isOwner ? Strings.fanzone.flagReported : Strings.fanzone.reportFanzone}
          icon="reportPost"
          colour={colors.drawerText}
          iconColour={colors.drawerText}
          isChosen={false}
          onPress={() => setHasChosen(true)}
        />
      </PickerRows>
      {/* These lie over the sheet: a phone opens no second window beside it. */}
      {isOwner ? (
        <TotalReports
          of={hasChosen ? zoneId : undefined}
          fetchReports={zoneReportDetails}
          onClose={close}
        />
      ) : (
        <ReportFanzoneSheet zoneId={zoneId} showPicker={hasChosen} closePicker={close} />
      )}
    </ActionSheet>
  );
}
