import { useEffect } from 'react';

import { getPostCardDetails } from '../../api/posts';
import { blueCancel } from '../../components/sheets/cancelButtons';
import { useLastDefined } from '../../components/sheets/useLastDefined';
import { useQuestion } from '../../components/sheets/useQuestion';
import { useAsyncAction } from '../../components/useAsyncAction';
import { chat } from '../../services/chatService';
import { share } from '../../services/share';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { CANCELLED, useRequest, useDispatch, useUserId } from '../../store/hooks';
import { postCardActions } from '../../store/postCard';
import { postChanges, sharedBy } from '../../store/postChanges';
import { personBlocked } from '../../store/relations';
import { ShareMessage } from '../../theme/constants';
import { Strings } from '../../theme/strings';
import type { Postcard } from '../../types/records';
import { PostReports } from '../report/PostReports';
import { PostOptions } from './PostOptions';
import { placeOf, type PostOption, type PostPlace } from './postPlaces';

/** What has been done is said so much later, in milliseconds: the sheet is gone by then. */
const SAID_AFTER = 1000;

type PostMenuProps = {
  /** The post whose menu is open. */
  post?: Postcard;
  /** The post whose reports are open. */
  reportsOf?: Postcard;
  place: PostPlace;
  close: () => void;
  /** All lists hear of it anyway. */
  onDelete?: () => void;
};

/** The options of a post in a list, and what becomes of them. */
export function PostMenu({ post, reportsOf, place, close, onDelete }: PostMenuProps) {
  const viewer = useUserId();
  const dispatch = useDispatch();
  const ask = useRequest();
  const { run } = useAsyncAction();
  const { question, askLater, askWhether, cancel } = useQuestion();

  const chosen = useLastDefined(post);

  // Who opens another menu doesn't wait for the question about this post any more.
  useEffect(() => {
    if (post) cancel();
  }, [post, cancel]);

  /** Comes even if the person has left the page meanwhile. */
  const sayLater = (message: string) =>
    setTimeout(() => showSnackbar(message, { duration: SNACKBAR.long }), SAID_AFTER);

  const say = (message = '') => message && showSnackbar(message, { duration: SNACKBAR.long });

  const remove = (own: Postcard) => {
    const { deleted, notDeleted } = placeOf(place);
    run(() =>
      ask(postCardActions.deleteUserPost, { postcard: own._id }).then(
        ({ data, postcard }) => {
          dispatch(postChanges.removeItemFromFeed(postcard));
          // The viewer may share it elsewhere, too: the server knows how many do by now.
          const shared = sharedBy(own);
          if (shared) getPostCardDetails(shared._id).catch(() => {});
          onDelete?.();
          say(deleted?.(data.message));
        },
        (failure) => void (failure === CANCELLED || say(notDeleted)),
      ),
    );
  };

  const block = ({ user_id, username }: Postcard) => {
    chat.blockUsers({ uids: [username] }).catch(() => {});
    run(() =>
      ask(postCardActions.blockUser, { user: user_id }).then(
        ({ data }) => {
          dispatch(postChanges.authorBlocked(user_id));
          dispatch(personBlocked(user_id));
          sayLater(data.message ?? 'User has been blocked');
        },
        () => {},
      ),
    );
  };

  const askWhetherToDelete = (own: Postcard) => {
    const { askBeforeDeleting } = placeOf(place);
    if (askBeforeDeleting) return askWhether(askBeforeDeleting, () => remove(own));
    askLater('Delete Post', Strings.homeplateStrings.deletePostAlert, [
      blueCancel,
      { title: 'Yes, Delete', onPress: () => remove(own) },
    ]);
  };

  const reports = <PostReports postcard={reportsOf?._id} onClose={close} />;
  if (!chosen) return reports;

  const select = (option: PostOption) => {
    if (option === 'shareVia') {
      share({ message: ShareMessage.message + ShareMessage.url + chosen._id });
    }
    if (option === 'delete' || option === 'block') close();
    if (option === 'delete') askWhetherToDelete(chosen);
    if (option === 'block') askWhether(Strings.alerts.blockThisUser, () => block(chosen));
  };

  return (
    <>
      <PostOptions
        showPicker={post !== undefined}
        ownPost={chosen.user_id === viewer}
        postCardId={chosen._id}
        place={place}
        onSelect={select}
        closePicker={close}
        onOutcome={sayLater}
      />
      {reports}
      {question}
    </>
  );
}
