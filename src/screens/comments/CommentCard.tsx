import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '../../components/Avatar';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { PRESS_THROTTLE, useThrottledPress } from '../../components/useThrottledPress';
import { openLink } from '../../platform/openLink';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { Comment, CommentEntry, Id, CommentOrReply, Reply } from '../../types/records';
import { TappableText } from '../post/MentionParser';
import { TextView } from '../post/TextView';
import { TimeAgo } from '../post/TimeAgo';

/** What all comments of a page share: who looks at them, and who is told of a tap. */
export type CommentHost = {
  /** Empty for guests. */
  viewer: Id;
  like: (item: CommentOrReply) => void;
  openUser?: (username: string) => void;
  openMenu: (comment: Comment, reply?: Reply) => void;
  /** Replies have none themselves. */
  openReplies?: (comment: Comment) => void;
};

/** A comment with its latest reply, or a reply alone. */
export function CommentCard({ entry, host }: { entry: CommentEntry; host: CommentHost }) {
  const { comment, reply } = entry;
  const { openReplies } = host;
  const more = comment.reply_count - 1;

  return (
    <View role="article" style={styles.card}>
      <Said item={comment} host={host} openMenu={() => host.openMenu(comment)}>
        <View style={styles.buttons}>
          <LikeButton
            item={comment}
            onPress={host.like}
            label={counted(comment.like_count, 'Like')}
          />
          {openReplies && (
            <Pressable role="button" onPress={() => openReplies(comment)} style={styles.button}>
              <SvgImage icon="backward" width={16} height={16} />
              <Text style={styles.count}>{counted(comment.reply_count, 'Reply', 'Replies')}</Text>
            </Pressable>
          )}
        </View>
      </Said>

      {isThere(reply) && (
        <View style={styles.replies}>
          <Text style={styles.heading}>{Strings.comments.replies}</Text>
          <Said item={reply} host={host} openMenu={() => host.openMenu(comment, reply)}>
            <View style={styles.buttons}>
              <LikeButton item={reply} onPress={host.like} />
            </View>
          </Said>
          {more > 0 && (
            <Pressable role="button" onPress={() => openReplies?.(comment)} style={styles.more}>
              <View style={styles.dash} />
              <Text style={styles.moreText}>{`View more replies (${more})`}</Text>
            </Pressable>
          )}
        </View>
      )}
    </View>
  );
}

const isThere = (reply?: Partial<Reply>): reply is Reply => Boolean(reply?.user_fullname);

const counted = (count: number, one: string, several = `${one}s`) =>
  `${count} ${count > 1 ? several : one}`;

type SaidProps = {
  item: CommentOrReply;
  host: CommentHost;
  openMenu: () => void;
  children: ReactNode;
};

/** Who said what, and when. */
function Said({ item, host, openMenu, children }: SaidProps) {
  const { _id, username, user_display_name: name, user_image, user_id, tagged_users } = item;
  const { openUser } = host;
  const openAuthor = openUser && (() => openUser(username));
  return (
    <View style={styles.said}>
      <Avatar
        size="smallest"
        title={name}
        source={user_image ? { uri: user_image } : undefined}
        onPress={openAuthor}
      />
      <View style={styles.words}>
        <View style={styles.head}>
          <Text numberOfLines={1} onPress={openAuthor} style={styles.name}>
            {name}
          </Text>
          <TimeAgo time={item.createdAt} numberOfLines={1} style={styles.time} />
        </View>
        {/* A row may stand for another comment at any time, whose text is measured anew. */}
        <TextView
          key={_id}
          numberOfLines={3}
          textStyle={styles.text}
          renderViewMore={(open) => <Toggle title="See more" onPress={open} />}
          renderViewLess={(close) => <Toggle title="See less" onPress={close} />}
        >
          <TappableText
            tags={tagged_users}
            mentionStyle={styles.mention}
            onPressTag={openUser && (({ user }) => openUser(user))}
            onPressLink={openLink}
          >
            {item.text}
          </TappableText>
        </TextView>
        {children}
      </View>
      {user_id === host.viewer && (
        <Pressable role="button" aria-label="Comment options" onPress={openMenu}>
          <SvgImage icon="dotMenu" width={15} height={15} color={colors.commentText} />
        </Pressable>
      )}
    </View>
  );
}

const Toggle = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Text role="button" onPress={onPress} style={styles.toggle}>
    {title}
  </Text>
);

type LikeButtonProps = {
  item: CommentOrReply;
  /** In place of the count alone. */
  label?: string;
  onPress: (item: CommentOrReply) => void;
};

const LikeButton = ({ item, label, onPress }: LikeButtonProps) => {
  const { is_liked, like_count } = item;
  // A double tap is meant once.
  const press = useThrottledPress(() => onPress(item), PRESS_THROTTLE.page);
  return (
    <Pressable
      role="button"
      aria-label={label ?? counted(like_count, 'Like')}
      aria-pressed={is_liked}
      onPress={press}
      style={styles.button}
    >
      <SvgImage
        icon={is_liked ? 'likeFilled' : 'like'}
        width={16}
        height={16}
        color={is_liked ? colors.secondary : colors.commentText}
      />
      <Text style={[styles.count, is_liked && styles.liked]}>{label ?? like_count}</Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  card: {
    gap: 12,
    paddingVertical: 14,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightBlue,
  },
  said: { flexDirection: 'row', gap: 10 },
  words: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  name: {
    flexShrink: 1,
    color: colors.nameColor,
    fontFamily: font.semiBold,
    fontSize: fontSize.normal,
  },
  time: {
    flexShrink: 0,
    color: colors.pickerLabel,
    fontFamily: font.regular,
    fontSize: fontSize.mediumSmall,
  },
  text: {
    color: colors.black3,
    fontFamily: font.regular,
    fontSize: fontSize.average,
    lineHeight: 20,
  },
  mention: { fontFamily: font.medium, color: colors.blueDark },
  toggle: {
    alignSelf: 'flex-start',
    paddingTop: 2,
    color: colors.secondary,
    fontFamily: font.semiBold,
    fontSize: fontSize.small,
  },
  buttons: { flexDirection: 'row', gap: 20, marginTop: 4 },
  button: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 4 },
  count: { color: colors.commentText, fontFamily: font.medium, fontSize: fontSize.small },
  liked: { color: colors.secondary },
  replies: { gap: 10, marginLeft: 36 },
  heading: { color: colors.drawerText, fontFamily: font.semiBold, fontSize: fontSize.small },
  more: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 4 },
  dash: { width: 26, height: 1, backgroundColor: colors.mediumGray },
  moreText: { color: colors.pickerLabel, fontFamily: font.semiBold, fontSize: fontSize.small },
});
