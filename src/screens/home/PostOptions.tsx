/*
 * Shows a sheet with what can be done with a post, or the report form in its place. A choice goes
 * through choose, which starts what is handled here and then tells the parent. Hiding and
 * reporting both send a request and end in closePicker with a message, so the parent owns whether
 * the sheet is open. The question, the form and the list of reports are drawn inside the sheet.
 */
import { useRef, useState } from 'react';

import { postcardReportDetailsApi } from '../../api/posts';
import { ActionSheet } from '../../components/ActionSheet';
import { BetaAlertView, type BetaAlertHandle } from '../../components/BetaAlertView';
import { PickerRow, PickerRows } from '../../components/PickerRows';
import type { IconName } from '../../components/SvgImage';
import { DROPPED, useAsk } from '../../store/hooks';
import { postCardActions } from '../../store/postCard';
import { result } from '../../store/request';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import type { Id, ReportEntry } from '../../types/records';
import { ReportPage } from './ReportPage';
import { TotalReports } from './TotalReports';

export type PostOption = 'shareVia' | 'hide' | 'block' | 'report' | 'delete' | 'flagReported';

const options: Record<PostOption, { label: string; icon: IconName }> = {
  shareVia: { label: Strings.shareVia, icon: 'shareVia' },
  hide: { label: Strings.hide, icon: 'hidePost' },
  block: { label: Strings.block, icon: 'blockPost' },
  report: { label: Strings.report, icon: 'reportPost' },
  delete: { label: Strings.delete, icon: 'trashIcon' },
  flagReported: { label: Strings.fanzone.flagReported, icon: 'reportPost' },
};

/**
 * The author gets no way to hide, block or report the post, but can read the reports on it.
 */
const ofOwnPost: PostOption[] = ['shareVia', 'delete', 'flagReported'];
const ofAnotherPost: PostOption[] = ['shareVia', 'hide', 'block', 'report'];

type PostOptionsProps = {
  /** "reportFeed" turns the list of options into the report form. */
  type?: string;
  showPicker?: boolean;
  title?: string;
  ownPost?: boolean;
  /**
   * Has no effect on an own post, whose options don't include hiding.
   */
  isHideVisible?: boolean;
  postCardId: Id;
  /** Told of every choice. Hiding and the reports of an own post are seen to here. */
  onSelect: (option: PostOption) => void;
  /** Asks the page to hide the sheet, and perhaps to say something afterwards. */
  closePicker: (message?: string) => void;
};

/** What can be done with a post besides reacting to it. */
export function PostOptions({
  type = 'normal',
  showPicker = false,
  title = '',
  ownPost = false,
  isHideVisible = true,
  postCardId,
  onSelect,
  closePicker,
}: PostOptionsProps) {
  const [isReporting, setIsReporting] = useState(false);
  // Undefined keeps the list of reports closed, while an empty array opens it with nothing in it.
  const [reports, setReports] = useState<ReportEntry[]>();
  const question = useRef<BetaAlertHandle>(null);
  const ask = useAsk();

  // Success and failure both close the sheet with a message. A dropped request does neither, and
  // the sheet stays as it is.
  const hide = () =>
    ask(postCardActions.hidePostCard, { postcard: postCardId }).then(
      ({ data }) => closePicker(data.message),
      (failure) => failure === DROPPED || closePicker('Unknown error hiding the post'),
    );

  const report = async (reason: string, selectedReason: string) => {
    setIsReporting(true);
    const sent = { postcard: postCardId, reason, selectedReason };
    // Both outcomes become a message here, so the lines below run after a failure too and the form
    // can't be left loading.
    const message = await ask(postCardActions.reportPostCard, sent).then(
      ({ data }) => data.message,
      () => 'Unknown error reporting the post',
    );
    setIsReporting(false);
    closePicker(message);
  };

  // Nothing is sent until the button in the alert is pressed.
  const askWhetherToHide = () =>
    question.current?.setValues(
      'danger',
      'Hide Post',
      'Are you sure you want to hide this post ?',
      [
        { title: Strings.hide, onPress: hide },
        { title: Strings.cancel, backgroundColor: colors.white, textColor: colors.primary },
      ],
    );

  // An answer without a result opens an empty list. If the request fails, the reports stay as they
  // were and nothing is said.
  const showReports = () =>
    postcardReportDetailsApi(postCardId).then(
      (reply) => setReports(result(reply) ?? []),
      () => {},
    );

  const choose = (option: PostOption) => {
    if (option === 'hide') askWhetherToHide();
    if (option === 'flagReported') showReports();
    // Comes at once, without waiting for the question or the request. Being told "hide" therefore
    // means that it was chosen, not that the post is hidden.
    onSelect(option);
  };

  const isForm = type === 'reportFeed';
  // For another's post with isHideVisible off, this leaves shareVia, block and report.
  const listed = ownPost
    ? ofOwnPost
    : ofAnotherPost.filter((option) => isHideVisible || option !== 'hide');
  // The form depends on showPicker as well as on the type, so it goes away together with the
  // sheet.
  return (
    <ActionSheet isModalVisible={showPicker} closeModal={() => closePicker()} title={title}>
      {!isForm && (
        <PickerRows>
          {listed.map((option) => (
            <PickerRow
              key={option}
              {...options[option]}
              isChosen={false}
              colour={option === 'delete' ? colors.chatRed : colors.drawerText}
              iconColour={option === 'delete' ? colors.white : colors.drawerText}
              onPress={() => choose(option)}
            />
          ))}
        </PickerRows>
      )}
      {/* These lie over the sheet: a phone opens no second window beside it. */}
      <ReportPage
        isShown={showPicker && isForm}
        isLoading={isReporting}
        onBack={() => closePicker()}
        onPress={report}
      />
      <TotalReports
        isVisible={reports !== undefined}
        onClose={() => setReports(undefined)}
        reports={reports}
      />
      <BetaAlertView ref={question} />
    </ActionSheet>
  );
}
