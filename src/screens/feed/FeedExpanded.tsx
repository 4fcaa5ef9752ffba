import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getPostCardDetails } from '../../api/posts';
import { Failure } from '../../components/Failure';
import { BackIcon } from '../../components/HeaderChrome';
import { FeedShimmer } from '../../components/lists/Shimmers';
import { askToLogIn } from '../../components/sheets/LoginPrompt';
import { useDelayedStep } from '../../components/useDelayedStep';
import { useOnReconnect } from '../../components/useOnReconnect';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { useDispatch, useIsSignedIn, useReduxStore } from '../../store/hooks';
import { homeplateActions } from '../../store/homeplate';
import { result } from '../../store/request';
import { usePostChanges } from '../../store/usePostChanges';
import { colors } from '../../theme/colors';
import { HOME_PAGE_FETCH_COUNT } from '../../theme/constants';
import type { HttpFailure } from '../../types/api';
import type { Postcard } from '../../types/records';
import type { MainPages } from '../../types/routes';
import type { ScreenProps } from '../../types/screens';
import { FeedCard } from './FeedCard';
import { PostMenu } from './PostMenu';
import { useCardHost } from './useCardHost';

const GONE = 'This post has been deleted or is currently unavailable.';

/** How long a word may be read before its page goes, and a reaction may travel, in milliseconds. */
const PAUSE = 1000;

/** One post on a page of its own, read anew whenever the page comes to the front. */
export function FeedExpanded({ route, navigation }: ScreenProps<'FeedExpanded'>) {
  const { _id, itemData }: Partial<MainPages['FeedExpanded']> = route.params ?? {};
  const id = _id || itemData?._id;
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useDispatch();
  const isSignedIn = useIsSignedIn();
  const { after, cancel } = useDelayedStep();
  const [post, setPost] = useKnownPost(itemData);
  const [isOutOfReach, setIsOutOfReach] = useState(false);
  const [isMenuOpen, setIsMenuOpen] = useState(false);

  const newest = useRef<object>(undefined);
  const load = useCallback(async () => {
    if (!id) return navigation.goBack();
    const request = (newest.current = {});
    const answer = await getPostCardDetails(id).then(result, ({ response }: HttpFailure) =>
      response ? response.status : 'none',
    );
    if (newest.current !== request) return;
    // Without an answer nobody knows what has become of the post.
    setIsOutOfReach(answer === 'none');
    if (typeof answer === 'object') return setPost(answer);
    if (answer === 'none' || !navigation.isFocused()) return;
    if (answer === 401 && !isSignedIn) {
      askToLogIn();
      return navigation.goBack();
    }
    showSnackbar(GONE, { duration: SNACKBAR.long });
    after(PAUSE, navigation.goBack);
  }, [id, isSignedIn, navigation, after, setPost]);
  useFocusEffect(useCallback(() => void load(), [load]));
  useOnReconnect(isOutOfReach, load);

  const host = useCardHost({
    isAlone: true,
    openMenu: isSignedIn ? () => setIsMenuOpen(true) : () => askToLogIn(),
    onReactionSent(reaction, isAccepted) {
      if (isAccepted) after(PAUSE, load);
      else if (id) dispatch({ type: 'REACTION_REFUSED', postcard: id, reaction });
    },
  });

  const leave = () => {
    newest.current = undefined;
    cancel();
    after(PAUSE, navigation.goBack);
  };
  const renewHomeFeed = () =>
    dispatch(
      homeplateActions.listFeeds({ sort: 'Recent', page: 1, perPage: HOME_PAGE_FETCH_COUNT }),
    );

  return (
    <View style={[styles.page, { paddingTop: top + 10 }]}>
      <BackIcon />
      {post ? (
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ paddingBottom: bottom }}
        >
          <FeedCard post={post} host={host} />
        </ScrollView>
      ) : isOutOfReach ? (
        <Failure tryAgain={load} />
      ) : (
        <FeedShimmer />
      )}
      <PostMenu
        post={isMenuOpen ? post : undefined}
        place="single"
        close={() => setIsMenuOpen(false)}
        onDelete={leave}
        onBlock={renewHomeFeed}
      />
    </View>
  );
}

/** The post as far as it is known already: nobody waits for what the feed or the last page has shown. */
function useKnownPost(handed?: Partial<Postcard>) {
  const { getState } = useReduxStore();
  const [post, setPost] = useState(
    () =>
      getState().homeplate.listFeeds.find(({ _id }) => _id === handed?._id) ??
      (handed && 'user_id' in handed ? (handed as Postcard) : undefined),
  );
  usePostChanges((change) => setPost((now) => now && (change([now])[0] ?? now)));
  return [post, setPost] as const;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
