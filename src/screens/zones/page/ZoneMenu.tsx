import { useState } from 'react';

import { ActionSheet } from '../../../components/sheets/ActionSheet';
import { PickerRow, PickerRows } from '../../../components/sheets/PickerRows';
import { openPage } from '../../../services/navigation';
import { Strings } from '../../../theme/strings';
import type { FanZone } from '../../../types/records';
import { editZone } from '../form/editZone';
import { TotalRequest } from './TotalRequest';
import { ZoneReports } from './ZoneReports';

const words = Strings.fanzone;

type ZoneMenuProps = {
  zone: FanZone;
  isOwner: boolean;
  isOpen: boolean;
  close: () => void;
  /** Brings the zone up to date. */
  reload: () => void;
};

/** What can be done with a fan zone. */
export function ZoneMenu({ zone, isOwner, isOpen, close, reload }: ZoneMenuProps) {
  const { _id: zoneId, name: zoneName, cover_picture: zoneImage, follow_requests = [] } = zone;
  const [window, setWindow] = useState<'requests' | 'reports'>();
  if (window && !isOpen) setWindow(undefined);

  /** Another page comes without the menu, a window above it. */
  const leaveFor = (open: () => void) => () => {
    close();
    open();
  };

  return (
    <ActionSheet isModalVisible={isOpen} closeModal={close} title="">
      <PickerRows>
        <PickerRow
          label={words.viewDetails}
          icon="termsOfService"
          onPress={leaveFor(() => openPage('FanzoneFacts', { fanzone: zone }))}
        />
        {isOwner && (
          <PickerRow
            label={words.editDetails}
            icon="editProfile"
            onPress={leaveFor(() => editZone(zone))}
          />
        )}
        <PickerRow
          label={words.viewMembers}
          icon="groupIcon"
          onPress={leaveFor(() => openPage('FanzoneFollowersList', { zoneId, isOwned: isOwner }))}
        />
        {isOwner && (
          <PickerRow
            label={words.requests}
            icon="mail"
            count={follow_requests.length}
            onPress={() => setWindow('requests')}
          />
        )}
        <PickerRow
          label={isOwner ? words.flagReported : words.reportFanzone}
          icon="reportPost"
          onPress={() => setWindow('reports')}
        />
        {isOwner && (
          <PickerRow
            label={words.inviteTeammates}
            icon="inviteIcon"
            onPress={leaveFor(() =>
              openPage('InviteTeammateList', {
                title: 'Teammate List',
                zoneId,
                zoneName,
                zoneImage,
              }),
            )}
          />
        )}
      </PickerRows>
      {/* These lie over the sheet: a phone opens no second window beside it. */}
      <TotalRequest
        zoneId={zoneId}
        isVisible={window === 'requests'}
        close={close}
        reload={reload}
      />
      <ZoneReports zoneId={zoneId} isOwner={isOwner} isOpen={window === 'reports'} close={close} />
    </ActionSheet>
  );
}
