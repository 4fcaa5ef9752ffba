import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { Avatar } from '../../components/Avatar';
import { NameText } from '../../components/NameText';
import { showPictures } from '../../components/PictureViewer';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import { openLink } from '../../platform/openLink';
import { Pressable } from '../../platform/pressable';
import { openPage } from '../../services/navigation';
import { sharedBy } from '../../store/postChanges';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import type { PostMedia, Postcard } from '../../types/records';
import { LinkPreview } from '../post/LinkPreview';
import { MediaPreview } from '../post/MediaPreview';
import { PostText } from '../post/PostText';
import { ShareCardLayout } from '../post/ShareCardLayout';
import { TimeAgo } from '../post/TimeAgo';
import { CardFooter } from './CardFooter';
import type { CardProps } from './useCardHost';

/** One post of a feed. It draws the post and remembers nothing: a list may use it for the next one. */
export const FeedCard = memo(function FeedCard({ post, host }: CardProps) {
  const caption = post.news_share_text;
  return (
    <Box role="article" style={styles.card}>
      <Header post={post} host={host} />
      {caption ? (
        <>
          <PostText
            text={caption}
            tags={post.caption_tags}
            style={styles.inset}
            textStyle={styles.text}
            isWhole={host.isAlone}
            onPressPerson={host.openUser}
          />
          <Box style={styles.frame}>
            <Content post={post} host={host} inset={2 * MARGIN} />
          </Box>
        </>
      ) : (
        <Content post={post} host={host} />
      )}
      {post.is_news_post ? <Text style={styles.source}>Source: Field Level Media</Text> : null}
      <CardFooter post={post} host={host} />
    </Box>
  );
});

function Header({ post, host }: CardProps) {
  const openAuthor = host.openUser && (() => host.openUser?.(post.username));
  const Author = openAuthor ? Pressable : Box;
  return (
    <Box style={styles.header}>
      <Avatar
        size={40}
        title={post.user_display_name}
        source={post.user_image || undefined}
        onPress={openAuthor}
      />
      <Box style={styles.author}>
        <Author onPress={openAuthor}>
          <NameText
            name={post.user_display_name}
            isVerified={post.verified_user}
            textStyle={styles.name}
          />
        </Author>
        {post.location ? (
          <Text numberOfLines={1} style={styles.location}>
            {post.location}
          </Text>
        ) : null}
      </Box>
      <TimeAgo time={post.createdAt} style={styles.time} />
      <Pressable role="button" aria-label="Post options" onPress={() => host.openMenu(post)}>
        <SvgImage icon="dotMenu" width={30} height={15} color={colors.black} />
      </Pressable>
    </Box>
  );
}

type ContentProps = CardProps & {
  /** So much narrower than the window is the room for the media. */
  inset?: number;
};

/** What the post says and shows. */
function Content({ post, host, inset }: ContentProps) {
  const isLink = post.medias_type === 'link';
  return (
    <>
      {post.text && isLink ? (
        <Text
          role="link"
          numberOfLines={2}
          style={[styles.text, styles.inset, styles.link]}
          onPress={host.askToLogIn ?? (() => openLink(post.text))}
        >
          {post.text}
        </Text>
      ) : null}
      {post.text && !isLink ? (
        <PostText
          text={post.text}
          tags={post.tagged_users}
          style={styles.inset}
          textStyle={styles.text}
          isWhole={host.isAlone}
          onPressPerson={host.openUser}
        />
      ) : null}
      <Attachment post={post} host={host} inset={inset} />
    </>
  );
}

function Attachment({ post, host, inset }: ContentProps) {
  const shared = sharedBy(post);
  if (shared) {
    return (
      <Box style={styles.inset}>
        <ShareCardLayout
          data={shared}
          imageBg={colors.lightGray}
          onPressUser={host.openUser}
          onPressShare={
            host.askToLogIn ??
            (() => openPage('FeedExpanded', { _id: shared._id, itemData: shared }))
          }
        />
      </Box>
    );
  }
  if (post.medias_type === 'link') {
    return post.og_image ? (
      <Box style={styles.inset}>
        <LinkPreview
          key={post._id}
          title={post.og_description}
          image={post.og_image}
          link={post.text}
        />
      </Box>
    ) : null;
  }
  const media = mediaOf(post);
  return media.length > 0 ? (
    <MediaPreview
      // Several have a page that is open: the next post begins with its first.
      key={media.length > 1 ? post._id : undefined}
      media={media}
      inset={inset}
      mediaSelect={
        host.askToLogIn ??
        ((selected) => openMedia(post, media, selected, Boolean(host.openReports)))
      }
    />
  ) : null;
}

/** Of a shared post that is gone, its photos and videos may be left. */
function mediaOf({ medias = [], shared_postcard: shared }: Postcard) {
  if (medias.length > 0 || !shared || !('medias' in shared)) return medias;
  return shared.medias ?? [];
}

type Selected = { index: number; mediaItem: PostMedia };

function openMedia(
  post: Postcard,
  medias: PostMedia[],
  { index, mediaItem }: Selected,
  isFanzone: boolean,
) {
  if (medias.length > 1) {
    openPage('FeedMediaFullView', {
      feedData: { ...post, medias },
      feedID: post._id,
      selectedMedia: mediaItem,
      selectedMediaIndex: index,
      isFanzone,
    });
  } else if (mediaItem.type === 'video') {
    openPage('FullScreenVideo', { videoUrl: mediaItem.url });
  } else {
    showPictures([mediaItem.url]);
  }
}

const MARGIN = 16;

const styles = StyleSheet.create({
  card: {
    paddingTop: 14,
    paddingBottom: 12,
    gap: 12,
    borderBottomWidth: 5,
    borderColor: colors.lightBlue,
    backgroundColor: colors.white,
  },
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: MARGIN, gap: 8 },
  author: { flex: 1, gap: 2 },
  name: { fontSize: fontSize.average },
  location: { fontFamily: font.medium, fontSize: fontSize.mediumSmall, color: colors.idleTab },
  time: { fontFamily: font.regular, fontSize: fontSize.mediumSmall, color: colors.pickerLabel },
  text: {
    fontFamily: font.regular,
    fontSize: fontSize.average,
    lineHeight: 20,
    color: colors.black3,
  },
  link: { color: colors.blueLink },
  inset: { paddingHorizontal: MARGIN },
  frame: {
    gap: 12,
    paddingTop: 12,
    marginHorizontal: MARGIN - 1,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.borderLine,
    overflow: 'hidden',
  },
  source: {
    paddingHorizontal: MARGIN,
    fontFamily: font.italic,
    fontSize: fontSize.mediumSmall,
    color: colors.pickerLabel,
  },
});
