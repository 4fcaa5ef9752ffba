import { useRef, useState } from 'react';

import { postcardReportDetailsApi } from '../../api/posts';
import { ActionSheet } from '../../components/ActionSheet';
import { BetaAlertView, type BetaAlertHandle } from '../../components/BetaAlertView';
import { PickerRow, PickerRows } from '../../components/PickerRows';
import type { IconName } from '../../components/SvgImage';
import { useErrand } from '../../components/useErrand';
import { sayWhy } from '../../services/snackbar';
import { DROPPED, useAsk } from '../../store/hooks';
import { postCardActions } from '../../store/postCard';
import { result } from '../../store/request';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import type { ApiEnvelope } from '../../types/api';
import type { Id, ReportEntry } from '../../types/records';
import { ReportPage } from '../report/ReportPage';
import { TotalReports } from '../report/TotalReports';

export type PostOption = 'shareVia' | 'hide' | 'block' | 'report' | 'delete' | 'flagReported';

const options: Record<PostOption, { label: string; icon: IconName }> = {
  shareVia: { label: Strings.shareVia, icon: 'shareVia' },
  hide: { label: Strings.hide, icon: 'hidePost' },
  block: { label: Strings.block, icon: 'blockPost' },
  report: { label: Strings.report, icon: 'reportPost' },
  delete: { label: Strings.delete, icon: 'trashIcon' },
  flagReported: { label: Strings.fanzone.flagReported, icon: 'reportPost' },
};

const ofOwnPost: PostOption[] = ['shareVia', 'delete', 'flagReported'];
const ofAnotherPost: PostOption[] = ['shareVia', 'hide', 'block', 'report'];

type PostOptionsProps = {
  /** "reportFeed" turns the list of options into the report form. */
  type?: string;
  showPicker?: boolean;
  title?: string;
  ownPost?: boolean;
  isHideVisible?: boolean;
  postCardId: Id;
  /** Told of every choice. Hiding and the reports of an own post are seen to here. */
  onSelect: (option: PostOption) => void;
  /** Asks the page to hide the sheet. */
  closePicker: () => void;
  /** Told how hiding or reporting a post ended, even if the sheet was closed before. */
  onOutcome: (message: string) => void;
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
  onOutcome,
}: PostOptionsProps) {
  const [reports, setReports] = useState<ReportEntry[]>();
  const question = useRef<BetaAlertHandle>(null);
  const ask = useAsk();
  const { run, isRunning } = useErrand(showPicker);

  const closeAfter = (answer: Promise<{ data: ApiEnvelope }>, failed: string) =>
    run(async () => {
      const message = await answer.then(
        ({ data }) => data.message,
        (failure) => {
          if (failure === DROPPED) throw failure;
          return failed;
        },
      );
      onOutcome(message);
      return closePicker;
    });

  const hide = () =>
    closeAfter(
      ask(postCardActions.hidePostCard, { postcard: postCardId }),
      'Unknown error hiding the post',
    );
  const report = (reason: string, selectedReason: string) =>
    closeAfter(
      ask(postCardActions.reportPostCard, { postcard: postCardId, reason, selectedReason }),
      'Unknown error reporting the post',
    );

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

  const showReports = () =>
    run(async () => {
      const reply = await postcardReportDetailsApi(postCardId).catch(sayWhy);
      if (reply) return () => setReports(result(reply) ?? []);
    });

  const choose = (option: PostOption) => {
    if (option === 'hide') askWhetherToHide();
    if (option === 'flagReported') showReports();
    onSelect(option);
  };

  const isForm = type === 'reportFeed';
  const listed = ownPost
    ? ofOwnPost
    : ofAnotherPost.filter((option) => isHideVisible || option !== 'hide');
  return (
    <ActionSheet isModalVisible={showPicker} closeModal={closePicker} title={title}>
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
        isLoading={isRunning}
        onBack={closePicker}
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
