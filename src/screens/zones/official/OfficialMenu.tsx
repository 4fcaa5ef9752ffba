import { useState } from 'react';

import { ActionSheet } from '../../../components/sheets/ActionSheet';
import { PickerRow, PickerRows } from '../../../components/sheets/PickerRows';
import { Strings } from '../../../theme/strings';
import type { Id } from '../../../types/records';
import { ZoneReports } from '../page/ZoneReports';

type OfficialMenuProps = { zoneId: Id; isOwner: boolean; isOpen: boolean; close: () => void };

/** What an official account can do with its fan zone besides the tools that its page shows. */
export function OfficialMenu({ zoneId, isOwner, isOpen, close }: OfficialMenuProps) {
  const [hasChosen, setHasChosen] = useState(false);
  if (hasChosen && !isOpen) setHasChosen(false);
  return (
    <ActionSheet isModalVisible={isOpen} closeModal={close} title="" renderClose>
      <PickerRows>
        <PickerRow
          label={isOwner ? Strings.fanzone.flagReported : Strings.fanzone.reportFanzone}
          icon="reportPost"
          onPress={() => setHasChosen(true)}
        />
      </PickerRows>
      {/* It lies over the sheet: a phone opens no second window beside it. */}
      <ZoneReports zoneId={zoneId} isOwner={isOwner} isOpen={hasChosen} close={close} />
    </ActionSheet>
  );
}
