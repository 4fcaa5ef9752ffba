/*
 * Holds the menu, the report form and the list of reports for one post at a time, with `shown`
 * naming the one in front. The page opens it through its ref: `openMenu` keeps the tapped post and
 * shows the menu at once, while `openReports` fetches the reports first. The way from one sheet to
 * the next leads through `closeAndThen`, and deleting is left to the page.
 */
import { useImperativeHandle, useState, type Ref } from 'react';

import { ActionSheet } from '../../components/ActionSheet';
import { PickerRow, PickerRows } from '../../components/PickerRows';
import type { IconName } from '../../components/SvgImage';
import { useDelayedStep } from '../../components/useDelayedStep';
import { useErrand } from '../../components/useErrand';
import { useAsk } from '../../store/hooks';
import { postCardActions } from '../../store/postCard';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import type { Id, Postcard, ReportEntry } from '../../types/records';
import { ReportPostSheet } from '../report/ReportPostSheet';
import { TotalReports } from '../report/TotalReports';
import type { CardHost } from './useCardHost';

type Entry = [label: string, icon: IconName, colour: string, choose: () => void];

export type ZonePostMenuHandle = {
  openMenu: (post: Postcard) => void;
  openReports: (post: Postcard) => void;
};

type ZonePostMenuProps = {
  ref: Ref<ZonePostMenuHandle>;
  host: CardHost;
  /** The page asks once more and deletes. */
  onDelete: (postcard: Id) => void;
};

/** The menu of the posts in a fan zone. The page holds one for all its cards. */
export function ZonePostMenu({ ref, host, onDelete }: ZonePostMenuProps) {
  // Stays set after the menu has closed, since the form that follows still needs its id.
  const [post, setPost] = useState<Postcard>();
  const [shown, setShown] = useState<'menu' | 'form' | 'reports'>();
  const [reports, setReports] = useState<ReportEntry[]>([]);
  const { after } = useDelayedStep();
  const { run } = useErrand(shown);
  const ask = useAsk();

  const close = () => setShown(undefined);
  // The phone opens nothing beside a sheet that is still closing.
  const closeAndThen = (step: () => void) => {
    close();
    // From the menu to the form, `shown` goes from 'menu' to undefined at once, and to 'form' 300
    // milliseconds later.
    after(300, step);
  };

  const openReports = ({ _id }: Postcard) =>
    run(async () => {
      // A failed request ends here without a word: no reports open, and a menu that is open stays
      // so. An empty list is not a failure and still opens the sheet.
      const found = await ask(postCardActions.getPostcardReportDetails, _id).catch(() => undefined);
      if (!found) return;
      return () => {
        // Filled before the sheet appears, so that it doesn't open with the reports of the post
        // looked at before.
        setReports(found);
        closeAndThen(() => setShown('reports'));
      };
    });

  useImperativeHandle(ref, () => ({
    openMenu(tapped) {
      setPost(tapped);
      setShown('menu');
    },
    openReports,
  }));

  const entries: Entry[] = [];
  // Before the first tap there is no post, and the entry for reporting is built though the menu is
  // not shown. The labels serve as keys below, so no two entries of a menu may share one.
  if (post && post.user_id === host.viewer) {
    entries.push(
      [Strings.fanzone.flagReported, 'reportPost', colors.drawerText, () => openReports(post)],
      [Strings.delete, 'deleteIcon', colors.chatRed, () => closeAndThen(() => onDelete(post._id))],
    );
  } else {
    const openForm = () => closeAndThen(() => setShown('form'));
    entries.push([Strings.homeplateStrings.reportPost, 'reportPost', colors.drawerText, openForm]);
  }

  return (
    <>
      <ActionSheet isModalVisible={shown === 'menu'} closeModal={close} title="" renderClose>
        <PickerRows>
          {entries.map(([label, icon, colour, choose]) => (
            <PickerRow
              key={label}
              label={label}
              icon={icon}
              isChosen={false}
              colour={colour}
              iconColour={colour}
              onPress={choose}
            />
          ))}
        </PickerRows>
      </ActionSheet>
      <ReportPostSheet
        showPicker={shown === 'form'}
        closePicker={close}
        postCardId={post?._id ?? ''}
      />
      <TotalReports isVisible={shown === 'reports'} onClose={close} reports={reports} />
    </>
  );
}
