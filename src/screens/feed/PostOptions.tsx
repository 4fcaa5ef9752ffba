/*
 * Draws the sheet of choices for one post and carries out hiding, reporting and the showing of
 * reports itself. The place decides which options are listed, with one list for own posts and
 * another for those of others. A tap goes through `choose`, which opens the question, the form or
 * the reports and then passes the option on to the page. A request that succeeds first changes the
 * lists through the store, and then its outcome goes to `onOutcome` as words.
 */
import { useRef, useState } from 'react';

import { ActionSheet } from '../../components/sheets/ActionSheet';
import { BetaAlertView, type BetaAlertHandle } from '../../components/sheets/BetaAlertView';
import { redCancel } from '../../components/sheets/cancelButtons';
import { PickerRow, PickerRows } from '../../components/sheets/PickerRows';
import type { IconName } from '../../components/SvgImage';
import { useAsyncAction } from '../../components/useAsyncAction';
import { handleError } from '../../services/failures';
import { CANCELLED, useRequest, useDispatch } from '../../store/hooks';
import { postCardActions } from '../../store/postCard';
import { postChanges } from '../../store/postChanges';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import type { ApiEnvelope } from '../../types/api';
import type { Id } from '../../types/records';
import { ReportPage } from '../report/ReportPage';
import { PostReports } from '../report/PostReports';
import { placeOf, type PostOption, type PostPlace } from './postPlaces';

const options: Record<PostOption, { label: string; icon: IconName }> = {
  shareVia: { label: Strings.shareVia, icon: 'shareVia' },
  hide: { label: Strings.hide, icon: 'hidePost' },
  block: { label: Strings.block, icon: 'blockPost' },
  report: { label: Strings.report, icon: 'reportPost' },
  delete: { label: Strings.delete, icon: 'trashIcon' },
  flagReported: { label: Strings.fanzone.flagReported, icon: 'reportPost' },
};

type PostOptionsProps = {
  showPicker: boolean;
  ownPost: boolean;
  postCardId: Id;
  place: PostPlace;
  /** Told of every choice. Hiding, reporting and the reports of an own post are seen to here. */
  onSelect: (option: PostOption) => void;
  /** Asks the page to hide the sheet. */
  closePicker: () => void;
  /** Told how hiding or reporting a post ended, even if the sheet was closed before. */
  onOutcome: (message: string) => void;
};

/** What can be done with a post besides reacting to it. */
export function PostOptions({
  showPicker,
  ownPost,
  postCardId,
  place,
  onSelect,
  closePicker,
  onOutcome,
}: PostOptionsProps) {
  // Which page lies over the sheet; undefined leaves the options in front.
  const [window, setWindow] = useState<'form' | 'reports'>();
  // Set while drawing, so that a sheet opened again starts with its options and not with the form
  // left open last time. The check on `window` keeps this from repeating without end.
  if (window && !showPicker) setWindow(undefined);
  const { ownPost: ofOwnPost, othersPost, ...words } = placeOf(place);
  const question = useRef<BetaAlertHandle>(null);
  const ask = useRequest();
  const dispatch = useDispatch();
  const { run } = useAsyncAction(showPicker);

  // A refusal becomes words, too, so the promise returned here resolves after it. A cancelled
  // request is thrown on, and the page hears nothing. Without `failed` the words come from
  // `handleError`.
  const tellOutcome = (
    answer: Promise<{ data: ApiEnvelope }>,
    wordsFor: (message?: string) => string,
    failed?: string,
  ) =>
    answer.then(
      ({ data }) => onOutcome(wordsFor(data.message)),
      (failure) => {
        if (failure === CANCELLED) throw failure;
        onOutcome(failed ?? handleError(failure).message);
      },
    );

  const hide = () =>
    run(async () => {
      const request = ask(postCardActions.hidePostCard, { postcard: postCardId });
      // The post leaves the lists once the server has agreed; a refused request skips this step.
      const answer = request.then((given) => {
        dispatch(postChanges.removeItemFromFeed(postCardId));
        return given;
      });
      await tellOutcome(
        answer,
        (message = 'Post hidden') => message,
        'Unknown error hiding the post',
      );
      // Reached after a refusal as well, since `tellOutcome` has turned that into words. A
      // cancelled request throws before it gets here.
      return closePicker;
    });
  const report = (reason: string, selectedReason: string) => {
    const sent = { postcard: postCardId, reason, selectedReason };
    const answer = ask(postCardActions.reportPostCard, sent).then((given) => {
      dispatch(postChanges.postReported(postCardId));
      return given;
    });
    // In a fan zone this stays undefined, so `tellOutcome` says what `handleError` makes of the
    // refusal. At home the fixed words are used.
    const failed = words.saysWhyNotReported ? undefined : 'Unknown error reporting the post';
    // The place's words win: a zone says 'Postcard has been reported successfully' whatever the
    // server answers. At home it is the server's message, or 'Post reported' if there is none.
    return tellOutcome(answer, (message) => words.reported ?? message ?? 'Post reported', failed);
  };

  const askWhetherToHide = () =>
    question.current?.setValues(
      'danger',
      'Hide Post',
      'Are you sure you want to hide this post ?',
      [{ title: Strings.hide, onPress: hide }, redCancel],
    );

  // The page hears of the options handled here as well, so its `onSelect` must leave hide, report
  // and flagReported alone, or they would be done twice.
  const choose = (option: PostOption) => {
    if (option === 'hide') askWhetherToHide();
    if (option === 'report') setWindow('form');
    if (option === 'flagReported') setWindow('reports');
    onSelect(option);
  };

  return (
    <ActionSheet isModalVisible={showPicker} closeModal={closePicker} title="">
      <PickerRows>
        {(ownPost ? ofOwnPost : othersPost).map((option) => (
          <PickerRow
            key={option}
            {...options[option]}
            label={(option === 'report' && words.report) || options[option].label}
            colour={option === 'delete' ? colors.chatRed : colors.drawerText}
            iconColour={option === 'delete' ? colors.white : colors.drawerText}
            onPress={() => choose(option)}
          />
        ))}
      </PickerRows>
      {/* These lie over the sheet: a phone opens no second window beside it. */}
      <ReportPage
        isShown={window === 'form'}
        heading={Strings.homeplateStrings.reportPost}
        question="Why are you reporting this post?"
        send={report}
        onBack={closePicker}
      />
      <PostReports
        postcard={window === 'reports' ? postCardId : undefined}
        onClose={() => setWindow(undefined)}
      />
      <BetaAlertView ref={question} />
    </ActionSheet>
  );
}
