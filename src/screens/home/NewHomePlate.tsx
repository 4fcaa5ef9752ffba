import { useCallback, useEffect, useState } from 'react';
import { ActivityIndicator, FlatList, Pressable, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { AnimatedButton } from '../../components/AnimatedButton';
import { ScoreCardPlaceHolder } from '../../components/ScoreCardTicker';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { useShownTicker } from '../../components/useShownTicker';
import { announceFirstScreen } from '../../services/firstScreen';
import { useAsk, useStore } from '../../store/hooks';
import { changeLikeCount, homeplateActions } from '../../store/homeplate';
import { postCardActions } from '../../store/postCard';
import { colors } from '../../theme/colors';
import { HOME_PAGE_FETCH_COUNT } from '../../theme/constants';
import { font, fontSize } from '../../theme/fonts';
import type { Postcard } from '../../types/records';

/** The first tab: the scores and the feed. */
export function NewHomePlate() {
  useShownTicker();
  return (
    <View style={styles.page}>
      <ScoreCardPlaceHolder />
      <Feed />
    </View>
  );
}

function Feed() {
  const posts = useStore(({ homeplate }) => homeplate.listFeeds);
  const token = useStore(({ auth }) => auth.userToken);
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const ask = useAsk();

  const load = useCallback(
    () =>
      ask(homeplateActions.listFeeds, { page: 1, perPage: HOME_PAGE_FETCH_COUNT }).then(
        () => 'ready' as const,
        () => 'failed' as const,
      ),
    [ask],
  );
  useEffect(() => {
    load().then(setState).then(announceFirstScreen);
  }, [load, token]);

  const tryAgain = () => {
    setState('loading');
    load().then(setState);
  };

  if (state === 'failed') {
    return (
      <View style={styles.notice}>
        <Text style={styles.text}>The feed could not be loaded.</Text>
        <AnimatedButton title="Try again" onPress={tryAgain} />
      </View>
    );
  }
  if (posts.length === 0) {
    return <ActivityIndicator size="large" color={colors.primary} style={styles.notice} />;
  }
  return (
    <FlatList
      data={posts}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item }) => <Post post={item} />}
    />
  );
}

function Post({ post }: { post: Postcard }) {
  const dispatch = useDispatch();
  const toggleLike = () => {
    const status = !post.is_liked;
    const count = post.like_count + (status ? 1 : -1);
    dispatch(changeLikeCount({ feed_id: post._id, count, status }));
    const request = status ? postCardActions.addNewLike : postCardActions.removeLike;
    dispatch(request({ postcard: post._id }));
  };
  return (
    <View role="article" style={styles.post}>
      <Text style={styles.author}>{post.user_display_name}</Text>
      <Text style={styles.text}>{post.text}</Text>
      <Pressable role="button" aria-label="Like" onPress={toggleLike} style={styles.like}>
        <SvgImage icon={post.is_liked ? 'likeFilled' : 'like'} width={20} height={20} />
        <Text style={styles.text}>{post.like_count}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  notice: { flex: 1, justifyContent: 'center', gap: 20, padding: 40 },
  post: { padding: 20, gap: 10, borderBottomWidth: 1, borderColor: colors.borderLine },
  author: { fontFamily: font.semiBold, fontSize: fontSize.average, color: colors.nameColor },
  text: { fontFamily: font.regular, fontSize: fontSize.average, color: colors.black3 },
  like: { flexDirection: 'row', alignItems: 'center', gap: 8, alignSelf: 'flex-start' },
});
