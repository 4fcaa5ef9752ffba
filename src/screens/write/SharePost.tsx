import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { unsent, useAsyncAction } from '../../components/useAsyncAction';
import { openPage } from '../../services/navigation';
import { showSnackbar } from '../../services/snackbar';
import { useRequest, useDispatch } from '../../store/hooks';
import { onNotifyNewPostcard, postCardActions } from '../../store/postCard';
import { colors } from '../../theme/colors';
import type { ScreenProps } from '../../types/screens';
import { ShareCardLayout } from '../post/ShareCardLayout';
import { AuthorRow, useAuthor } from './AuthorRow';
import { Caption } from './Caption';
import { lostPost } from './lostPost';
import { emptyDraft } from './mentions';
import { useDraft } from './useDraft';
import { WhereToShare } from './WhereToShare';

/** Passes on somebody's post, with a few words or without: to the home plate, to fan zones, or both. */
export function SharePost({ route, navigation }: ScreenProps<'AddPost'>) {
  const { sharePostId = '', postcard, refreshPage } = route.params;
  const ask = useRequest();
  const dispatch = useDispatch();
  const author = useAuthor();
  const { run, isRunning } = useAsyncAction();
  const { draft: words, keep, send, reopen } = useDraft(`share ${sharePostId}`, emptyDraft);

  useLayoutEffect(() => navigation.setOptions({ title: 'Share Post' }), [navigation]);

  const share = (shareId: string[]) =>
    run(async () => {
      try {
        const { message = 'Your post is shared' } = await send(() =>
          ask(postCardActions.shareUserPostcard, {
            postcard: sharePostId,
            text: words.text,
            tags: words.tags,
            privacy: 'Public',
            shareId,
          }),
        );
        showSnackbar(message);
        // The home plate brings it in, whichever page it was shared from.
        if (shareId.includes('homeplate')) dispatch(onNotifyNewPostcard({ message }));
        else refreshPage?.();
        return navigation.goBack;
      } catch (failure) {
        return unsent(failure, ...lostPost(route.params, reopen));
      }
    });

  return (
    <WhereToShare what="post" isSending={isRunning} send={share}>
      <AuthorRow author={author} />
      <Caption autoFocus words={words} keep={keep} isSending={isRunning} />
      {postcard && (
        <View style={styles.card}>
          <ShareCardLayout
            data={postcard}
            imageBg={colors.lightGray}
            onPressShare={(shared) => openPage('FeedExpanded', { itemData: shared })}
            onPressUser={(user) => openPage('LockerRoom', { user, enableBack: true })}
          />
        </View>
      )}
      <View style={styles.line} />
    </WhereToShare>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 15 },
  line: { height: 4, marginTop: 10, backgroundColor: colors.lightBlue },
});
