/*
 * Fills the window with one photo or video and lays buttons to react, comment and share over its
 * foot. `usePostOf` starts from zero counts so that the buttons can be drawn at once, then puts
 * the loaded record in their place and applies later post changes to it. The video player reports
 * when its controls hide, and the footer goes with them.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getPostCardDetails } from '../../api/posts';
import { showPictures } from '../../components/PictureViewer';
import { useOnReconnect } from '../../components/useOnReconnect';
import { Image } from '../../platform/image';
import { Pressable } from '../../platform/pressable';
import { openPage, pushPage } from '../../services/navigation';
import { useDispatch } from '../../store/hooks';
import { postChanges, usePostChanges } from '../../store/postChanges';
import { result } from '../../store/request';
import { useToggleReaction } from '../../store/useToggleReaction';
import { Images } from '../../theme/images';
import { Strings } from '../../theme/strings';
import type { Id, PostMedia, Postcard, Reaction } from '../../types/records';
import { MediaPagerVideoPlayer } from './MediaPagerVideoPlayer';
import { Control, ReactionControls } from './PostControls';

type FullScreenMediumProps = {
  medium: PostMedia;
  isCurrent: boolean;
  isLandscape: boolean;
  viewer: Id;
  /**
   * When false, neither the share button nor the room kept for it is drawn. When true, the post
   * must still be public or the viewer's own.
   */
  isSharable: boolean;
};

/** One photo or video over the whole screen, with the reactions to it and not to its post. */
export function FullScreenMedium({
  medium,
  isCurrent,
  isLandscape,
  viewer,
  isSharable,
}: FullScreenMediumProps) {
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  // Nothing but the video player sets this, so the footer of a photo stays.
  const [areControlsHidden, setAreControlsHidden] = useState(false);
  const { post, react } = usePostOf(medium);

  // The post is spread first so that the fields after it win: what is shared has this one medium,
  // whatever else the post holds. The button needs a matching `privacy` or `user_id`, which the
  // starting counts lack, so the cast to Postcard relies on a loaded record.
  const share = () =>
    openPage('AddPost', {
      type: 'share',
      sharePostId: post._id,
      postcard: {
        ...(post as Postcard),
        context_type: `Postcard ${medium.type}`,
        url: medium.url,
        medias: [medium],
      },
    });

  // In portrait, a window 844 high with insets of 47 and 34 gives a photo 613 high that starts at
  // 62 and ends at 675. The footer's lower edge is 34 + 20 + 30 = 84 from the bottom and it is 70
  // high, so it starts at 690, just below the photo.
  return (
    <View style={{ width, height }}>
      {medium.type === 'image' ? (
        <Pressable
          role="button"
          aria-label="Open the photo"
          onPress={() => showPictures([medium.url])}
        >
          <Image
            source={medium.url}
            placeholder={Images.main.placeholderNews}
            placeholderContentFit="contain"
            contentFit="contain"
            alt="Photo"
            style={{ width, marginTop: top + 15, height: height - top - bottom - 150 }}
          />
        </Pressable>
      ) : (
        <MediaPagerVideoPlayer
          videoUrl={medium.url}
          isCurrent={isCurrent}
          isLandscape={isLandscape}
          setControlsHided={setAreControlsHidden}
        />
      )}
      {!areControlsHidden && (
        <View style={[styles.footer, { bottom: (isLandscape ? 0 : bottom + 20) + 30 }]}>
          <ReactionControls isOnBlack post={post} onPress={react} />
          <Control
            isOnBlack
            icon="comment"
            count={post.comment_count}
            label={Strings.comment}
            onPress={() => pushPage('Comments', { postcard: post._id })}
          />
          {/* The others keep their places when the button to share comes. */}
          {isSharable && !post.privacy && <View style={styles.room} />}
          {isSharable && (post.privacy === 'Public' || post.user_id === viewer) && (
            <Control
              isOnBlack
              icon="forward"
              count={post.share_count}
              label={Strings.share}
              onPress={share}
            />
          )}
        </View>
      )}
    </View>
  );
}

/**
 * Stands in until the record arrives. It has no `privacy`, and by that the footer knows to keep
 * room for the share button without drawing it.
 */
const notYetLoaded = {
  like_count: 0,
  dislike_count: 0,
  hottake_count: 0,
  comment_count: 0,
  share_count: 0,
  is_liked: false,
  is_disliked: false,
  is_hottake: false,
};
type MediumPost = typeof notYetLoaded & Partial<Postcard> & { _id: Id };

/** Each photo and video has a post record of its own. */
function usePostOf({ context_id, _id, postcard_id }: PostMedia) {
  // Loading and reacting may go by different ids: with context_id 'c1' and postcard_id 'p1', the
  // details of 'c1' are fetched, but the post kept here has the _id 'p1'. With a context_id alone,
  // both are the same.
  const record = context_id || _id || '';
  const reactedTo = postcard_id || context_id || '';
  const [post, setPost] = useState<MediumPost>({ ...notYetLoaded, _id: reactedTo });
  const sendReaction = useToggleReaction();
  const dispatch = useDispatch();
  // A change takes and gives a list, so the one post is wrapped in an array. If the list comes
  // back empty, the post stays as it was.
  usePostChanges((change) => setPost((now) => change([now])[0] ?? now));

  const [isLost, setIsLost] = useState(false);
  // Keeps its identity while both ids stay the same; otherwise the effect below would load again
  // after every render.
  const load = useCallback(
    () =>
      getPostCardDetails(record).then(
        (reply) => {
          const loaded = result(reply);
          // The id is set last so that it replaces the record's own: reactions, comments and
          // changes go on under the id used before loading.
          if (loaded) setPost({ ...loaded, _id: reactedTo });
          setIsLost(false);
        },
        () => setIsLost(true),
      ),
    [record, reactedTo],
  );
  useEffect(() => void load(), [load]);
  useOnReconnect(isLost, load);

  const react = (reaction: Reaction) =>
    sendReaction(post, reaction, undefined, () =>
      dispatch(postChanges.refuseReaction(reactedTo, reaction)),
    );
  return { post, react };
}

const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    left: 12,
    right: 12,
    height: 70,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: 6,
  },
  room: { flex: 1, maxWidth: 90 },
});
