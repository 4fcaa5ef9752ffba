import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Failure } from '../../components/Failure';
import { BackIcon } from '../../components/HeaderChrome';
import { FeedShimmer } from '../../components/lists/firstShimmers';
import { askToLogIn } from '../../components/sheets/LoginPrompt';
import { useDispatch, useIsOfficial, useIsSignedIn } from '../../store/hooks';
import { postChanges } from '../../store/postChanges';
import { colors } from '../../theme/colors';
import type { Postcard } from '../../types/records';
import type { MainPages } from '../../types/routes';
import type { ScreenProps } from '../../types/screens';
import { FeedCard } from './FeedCard';
import { PostMenu } from './PostMenu';
import { useCardHost } from './useCardHost';
import { useSinglePost } from './useSinglePost';

/** One post on a page of its own. */
export function FeedExpanded({ route }: ScreenProps<'FeedExpanded'>) {
  const { _id, itemData }: Partial<MainPages['FeedExpanded']> = route.params ?? {};
  const id = _id || itemData?._id;
  const { post, isOutOfReach, load, loadSoon, closeSoon } = useSinglePost(id, itemData);
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useDispatch();
  const isSignedIn = useIsSignedIn();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const [reportsOf, setReportsOf] = useState<Postcard>();
  const isOfZone = Boolean(post?.zone_id);
  // An official account has no page on which it could undo a block.
  const place = useIsOfficial() || isOfZone ? 'zone' : 'single';

  const host = useCardHost({
    isAlone: true,
    openMenu: isSignedIn ? () => setIsMenuOpen(true) : () => askToLogIn(),
    openReports: isOfZone ? setReportsOf : undefined,
    onReactionSent(reaction, isAccepted) {
      if (isAccepted) loadSoon();
      else if (id) dispatch(postChanges.refuseReaction(id, reaction));
    },
  });

  return (
    <View style={[styles.page, { paddingTop: top + 10 }]}>
      <View style={styles.bar}>
        <BackIcon />
      </View>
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
        reportsOf={reportsOf}
        place={place}
        close={() => {
          setIsMenuOpen(false);
          setReportsOf(undefined);
        }}
        onDelete={closeSoon}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  // As far in as the arrow of every other page.
  bar: { paddingLeft: 10 },
});
