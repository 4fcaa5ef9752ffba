/*
 * Lists the actions for a zone in a sheet, with a different set for its owner than for others. The
 * actions part into two kinds: those wrapped in `leaveFor` close the menu and go to another page,
 * and those that call `setWindow` keep the sheet open and lay a window over it. Each window is
 * handed the menu's own `close`, so closing it closes the sheet as well, and `window` is then
 * reset for the next opening.
 */
import { useState } from 'react';

import { zoneReportDetails } from '../../api/zones';
import { ActionSheet } from '../../components/sheets/ActionSheet';
import { PickerRow, PickerRows } from '../../components/sheets/PickerRows';
import type { IconName } from '../../components/SvgImage';
import { openPage, pushPage } from '../../services/navigation';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import type { FanZone } from '../../types/records';
import { TotalReports } from '../report/TotalReports';
import { editZone } from './editZone';
import { ReportFanzoneSheet } from './ReportFanzoneSheet';
import { TotalRequest } from './TotalRequest';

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
  // The default covers a zone that came without `follow_requests`, so that reading its length
  // below gives 0 instead of throwing.
  const { _id: zoneId, name: zoneName, cover_picture: zoneImage, follow_requests = [] } = zone;
  // One value rather than three flags, so two windows can't be open at once. Undefined means that
  // the rows alone are showing.
  const [window, setWindow] = useState<'requests' | 'reports' | 'report'>();
  // Runs during rendering, after the parent has set `isOpen` to false. Without it a menu closed
  // from 'reports' would open on the reports again. Once `window` is undefined the condition
  // fails, so it doesn't repeat.
  if (window && !isOpen) setWindow(undefined);

  /** Another page comes without the menu, a window above it. */
  const leaveFor = (open: () => void) => () => {
    // This returns a handler, so nothing opens while the rows are being drawn. A row that leads to
    // a page must go through here, or the sheet would stay over that page.
    close();
    open();
  };
  // Of the rows below, the one for requests passes a count, such as 3 for three people waiting;
  // the others leave it at 0.
  const row = (label: string, icon: IconName, onPress: () => void, count = 0) => (
    <PickerRow
      label={label}
      icon={icon}
      colour={colors.drawerText}
      iconColour={colors.drawerText}
      isChosen={false}
      count={count}
      onPress={onPress}
    />
  );

  return (
    <ActionSheet isModalVisible={isOpen} closeModal={close} title="">
      <PickerRows>
        {row(
          words.viewDetails,
          'termsOfService',
          leaveFor(() => openPage('FanzoneFacts', { fanzone: zone })),
        )}
        {isOwner &&
          row(
            words.editDetails,
            'editProfile',
            leaveFor(() => editZone(zone)),
          )}
        {row(
          words.viewMembers,
          'groupIcon',
          leaveFor(() => openPage('FanzoneFollowersList', { zoneId, isOwned: isOwner })),
        )}
        {isOwner ? (
          <>
            {row(words.requests, 'mail', () => setWindow('requests'), follow_requests.length)}
            {row(words.flagReported, 'reportPost', () => setWindow('reports'))}
            {row(
              words.inviteTeammates,
              'inviteIcon',
              leaveFor(() =>
                openPage('InviteTeammateList', {
                  title: 'Teammate List',
                  zoneId,
                  zoneName,
                  zoneImage,
                }),
              ),
            )}
          </>
        ) : (
          row(words.reportFanzone, 'reportPost', () => setWindow('report'))
        )}
      </PickerRows>
      {/* These lie over the sheet: a phone opens no second window beside it. */}
      <TotalRequest
        zoneId={zoneId}
        isVisible={window === 'requests'}
        close={close}
        reload={reload}
        openPerson={(user) => pushPage('LockerRoom', { user, enableBack: true })}
      />
      <TotalReports
        of={window === 'reports' ? zoneId : undefined}
        fetchReports={zoneReportDetails}
        onClose={close}
      />
      <ReportFanzoneSheet zoneId={zoneId} showPicker={window === 'report'} closePicker={close} />
    </ActionSheet>
  );
}
