/*
 * Lets a person write a post and sends it. `Composer` holds the draft and hands it, with the
 * author's row, to a writer for text or for a link, which calls `post` with the finished content.
 * A post without media is sent while the page waits. One with media goes on in the background
 * after the page has closed. If either fails, `reopen` is passed on with the failure.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PrivacyPicker } from '../../components/sheets/PrivacyPicker';
import { SvgImage } from '../../components/SvgImage';
import { TextInput } from '../../components/TextInput';
import { sayUnsent, unsent, useAsyncAction } from '../../components/useAsyncAction';
import { showSnackbar } from '../../services/snackbar';
import { isLive } from '../../services/socket';
import { addPostActions } from '../../store/createPost';
import { useRequest, useReduxStore } from '../../store/hooks';
import { onNotifyNewPostcard } from '../../store/postCard';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { NewPost } from '../../types/requests';
import type { ScreenProps } from '../../types/screens';
import { AuthorRow, useAuthor } from './AuthorRow';
import { LinkPost } from './LinkPost';
import { lostPost } from './lostPost';
import { emptyPost, type Content } from './postDraft';
import { sendMedia } from './sendMedia';
import { SharePost } from './SharePost';
import { TextPost } from './TextPost';
import { useDraft } from './useDraft';

/**
 * Two components rather than a branch inside one, so the draft and the other hooks of `Composer`
 * don't run for a share.
 */
export const AddPost = (page: ScreenProps<'AddPost'>) =>
  page.route.params.type === 'share' ? <SharePost {...page} /> : <Composer {...page} />;

function Composer({ route, navigation }: ScreenProps<'AddPost'>) {
  const { zone_id } = route.params;
  const store = useReduxStore();
  const ask = useRequest();
  const author = useAuthor();
  const { run, isRunning } = useAsyncAction();
  // Keeps drafts of different zones apart: zone "5" gives "post 5", no zone gives "post ".
  const place = `post ${zone_id ?? ''}`;
  const { draft, keep, send, reopen } = useDraft(place, emptyPost);
  // Covers posts with media, which don't go through `run` and so leave `isRunning` false. Either
  // flag locks the writer.
  const [hasGone, setHasGone] = useState(false);
  const isSending = isRunning || hasGone;
  // The country stands in only while the location is undefined. A location that the writer has
  // emptied is '' and stays empty.
  const { media, privacy, location = author.country } = draft;

  const post = (content: Content) => {
    const publish = async (postArray: NewPost['postArray']) => {
      // Read before the request. A socket that connects only while the request is under way may
      // have missed the event, and reading it afterwards would then skip the dispatch below.
      const isAnnounced = isLive();
      const { message = 'Your new post is ready' } = await ask(addPostActions.addNewPost, {
        ...content,
        postArray,
        privacy,
        location,
        zone_id: zone_id ?? '',
      });
      // A live event brings it into the feed. Who can't hear it mustn't miss their own post.
      if (!isAnnounced) store.dispatch(onNotifyNewPostcard({ message }));
    };

    // The success handler returns `goBack` without calling it, so the function itself is the
    // result of the action given to `run`.
    if (media.length === 0) {
      return run(() =>
        send(() => publish([])).then(
          () => navigation.goBack,
          (failure) => unsent(failure, ...lostPost(route.params, reopen)),
        ),
      );
    }
    // Not awaited, so the page can close while the media are uploading. The upload has to end
    // before `publish` starts, because its result is the `postArray`. The `catch` belongs to this
    // chain, as nothing else waits for it.
    send(async () => publish(await sendMedia(store, media))).catch((failure) =>
      sayUnsent(failure, ...lostPost(route.params, reopen)),
    );
    showSnackbar(
      'We will let you know when your post is ready, in the meantime you can continue exploring varno',
    );
    setHasGone(true);
    navigation.goBack();
  };

  // Only a post outside a zone offers the privacy picker. Inside a zone the draft's privacy is
  // sent as it stands.
  const head = (
    <AuthorRow
      author={author}
      end={
        zone_id === undefined && (
          <PrivacyPicker
            chosen={privacy}
            onChoose={(chosen) => keep((now) => ({ ...now, privacy: chosen }))}
            backgroundColor={colors.lightBlue}
            arrowColor={colors.scoreCardText}
          />
        )
      }
    >
      <View style={styles.location}>
        <SvgImage icon="locationMarker" width={13} height={13} color="gray" />
        <TextInput
          aria-label={Strings.location}
          placeholder={Strings.location}
          placeholderTextColor={colors.idleTab}
          readOnly={isSending}
          value={location}
          onChangeText={(text) => keep((now) => ({ ...now, location: text }))}
          style={styles.place}
        />
      </View>
    </AuthorRow>
  );

  // Only undefined means a text post. An empty link still picks `LinkPost`, so clearing the
  // address doesn't throw the writer out of it.
  const Writer = draft.link === undefined ? TextPost : LinkPost;
  return <Writer {...{ place, draft, keep, head, isSending, post }} />;
}

const styles = StyleSheet.create({
  location: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: 40,
    // So high for the finger: what one sees of it stands right below the name.
    marginTop: -8,
    marginBottom: -12,
  },
  place: {
    flex: 1,
    minWidth: 0,
    height: 40,
    color: colors.pickerLabel,
    fontFamily: font.regular,
    fontSize: fontSize.small,
  },
});
