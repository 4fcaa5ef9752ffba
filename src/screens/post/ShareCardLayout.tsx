/*
 * Draws a shared post as a card in one of two forms. A post whose context is a single medium
 * becomes just that picture, and any other gets an author row above a pressable body. The body
 * holds text with media, or a link's description and image, and goes into an inner frame when the
 * sharer's own words stand above it.
 */
import { StyleSheet, type ColorValue } from 'react-native';

import { Avatar } from '../../components/Avatar';
import { NameText } from '../../components/NameText';
import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import type { Postcard } from '../../types/records';
import { MediaStill } from './MediaStill';
import { PostText } from './PostText';
import { ProgressiveImage } from './ProgressiveImage';
import { TimeAgo } from './TimeAgo';

type ShareCardLayoutProps = {
  data: Postcard;
  onPressShare: (shared: Postcard) => void;
  onPressUser?: (username: string) => void;
  imageBg?: ColorValue;
};

/** The post inside a post that shares it. */
export function ShareCardLayout({
  data,
  onPressShare,
  onPressUser,
  imageBg = colors.black,
}: ShareCardLayoutProps) {
  // Only the first medium stands for the post, however many it has.
  const media = data.medias?.[0];
  // Stays undefined when the caller gives no onPressUser. The avatar then gets no handler, and the
  // name is drawn in a plain Box instead of a Pressable.
  const openAuthor = onPressUser && (() => onPressUser(data.username));
  const Author = openAuthor ? Pressable : Box;
  const isLink = data.medias_type === 'link';

  // The space at the end is part of the test: "Postcard video" passes and "Postcard" alone
  // doesn't. A post without a url takes the full form below, whatever its context.
  if (data.url && data.context_type?.startsWith('Postcard ')) {
    const type = data.context_type === 'Postcard video' ? 'video' : 'image';
    // The thumbnail belongs to the medium with the same url. If none matches it is undefined, and
    // MediaStill has only its placeholder to show for a video.
    const thumbnail = data.medias?.find(({ url }) => url === data.url)?.thumbnail;
    return (
      <Box style={styles.card}>
        <MediaStill medium={{ type, url: data.url, thumbnail }} style={styles.alone} />
      </Box>
    );
  }
  // Built once and placed below in one of two spots, directly in the body or inside the news
  // frame. A link uses the same image as thumbnail and full picture, so the blurred layer gives
  // way to a sharp one of the same motif.
  const content = (
    <>
      {isLink ? (
        <Text numberOfLines={6} style={styles.text}>
          {data.og_description}
        </Text>
      ) : (
        <PostText
          text={data.text}
          tags={data.tagged_users}
          textStyle={styles.text}
          onPressPerson={onPressUser}
        />
      )}
      {isLink && data.og_image ? (
        <ProgressiveImage
          thumbnailSource={{ uri: data.og_image }}
          imageSource={{ uri: data.og_image }}
          resizeMode="cover"
          style={styles.media}
        />
      ) : null}
      {!isLink && media ? (
        <Box>
          <MediaStill medium={media} style={[styles.media, { backgroundColor: imageBg }]} />
        </Box>
      ) : null}
    </>
  );
  // The author row stands outside the pressable body, so a tap on the name opens the person and
  // not the post. An empty user_image becomes undefined before it reaches the avatar, and an empty
  // news_share_text leaves out the inner frame.
  return (
    <Box style={styles.card}>
      <Box style={styles.author}>
        <Avatar
          size="small"
          title={data.user_fullname}
          source={data.user_image || undefined}
          onPress={openAuthor}
        />
        <Author style={styles.name} onPress={openAuthor}>
          <NameText name={data.user_display_name} isVerified={data.verified_user} />
        </Author>
        <TimeAgo time={data.createdAt} style={styles.time} />
      </Box>
      <Pressable role="link" style={styles.content} onPress={() => onPressShare(data)}>
        {data.news_share_text ? (
          <>
            <PostText
              text={data.news_share_text}
              tags={data.caption_tags}
              textStyle={styles.text}
              onPressPerson={onPressUser}
            />
            <Box style={styles.news}>{content}</Box>
          </>
        ) : (
          content
        )}
      </Pressable>
    </Box>
  );
}

/**
 * A lone medium is square like a page of MediaPreview, while media below a text have a fixed
 * height, which keeps the card from jumping when a picture arrives.
 */
const styles = StyleSheet.create({
  card: {
    gap: 10,
    padding: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.lightBlue,
    backgroundColor: colors.white,
  },
  author: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  time: { fontFamily: font.regular, fontSize: fontSize.smallest, color: colors.idleTab },
  content: { gap: 10 },
  news: {
    gap: 10,
    padding: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.borderLine,
  },
  text: {
    fontFamily: font.medium,
    fontSize: fontSize.normal,
    lineHeight: 18,
    color: colors.nameColor,
  },
  media: { width: '100%', height: 300 },
  alone: { width: '100%', aspectRatio: 1 },
});
