/*
 * Draws one post as a header, its text, its first picture and a row of controls. The post supplies
 * what is shown and the host what happens on a tap, and both are passed down unchanged to the
 * header and the footer. The card is memoized on these two props, so it is drawn again when either
 * is a different object. A changed post therefore has to arrive as a new object, and a host
 * rebuilt on each drawing of the list would redraw every card.
 */
import { Image } from 'expo-image';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { SvgImage, type IconName } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { openPage } from '../../services/navigation';
import { reactionFields } from '../../store/reactions';
import { colors } from '../../theme/colors';
import { Dimension } from '../../theme/designFrame';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { Postcard, Reaction } from '../../types/records';
import { withoutMarkup } from '../post/postText';
import { TimeAgo } from '../post/TimeAgo';
import type { CardHost } from './useCardHost';

type CardProps = { post: Postcard; host: CardHost };

/** One post of a feed. It draws the post and remembers nothing: a list may use it for the next one. */
export const FeedCard = memo(function FeedCard({ post, host }: CardProps) {
  // Further pictures aren't shown. The length is tested with a conditional and not with "&&",
  // since an empty list would then leave a bare 0 outside a Text, which React Native refuses.
  return (
    <View role="article" style={styles.card}>
      <Header post={post} host={host} />
      {post.text ? <Text style={styles.text}>{withoutMarkup(post.text)}</Text> : null}
      {post.medias?.length ? (
        <Image source={post.medias[0].url} contentFit="contain" style={styles.media} />
      ) : null}
      <Footer post={post} host={host} />
    </View>
  );
});

/**
 * The author's part takes all spare width, which keeps the time and the menu at the right edge and
 * cuts off long names. The name shown is the display name, but the page is opened by username. The
 * dots measure 30 by 15, and the slop of 10 on each side makes 50 by 35 to touch.
 */
function Header({ post, host }: CardProps) {
  return (
    <View style={styles.header}>
      <View style={styles.author}>
        <Text numberOfLines={1} style={styles.name} onPress={() => host.openUser(post.username)}>
          {post.user_display_name}
        </Text>
        {post.location ? (
          <Text numberOfLines={1} style={styles.location}>
            {post.location}
          </Text>
        ) : null}
      </View>
      <TimeAgo time={post.createdAt} style={styles.time} />
      <Pressable
        role="button"
        aria-label="Post options"
        hitSlop={10}
        onPress={() => host.openMenu(post)}
      >
        <SvgImage icon="dotMenu" width={30} height={15} color={colors.black} />
      </Pressable>
    </View>
  );
}

/**
 * Each row holds the reaction, its icon when off, its icon when on, and its label. They are drawn
 * in this order.
 */
const reactions = [
  ['like', 'like', 'likeFilled', Strings.like],
  ['dislike', 'dislike', 'dislikeFilled', Strings.dislike],
  ['hottake', 'hottake', 'hottakeFilled', Strings.hottake],
] satisfies [Reaction, IconName, IconName, string][];

/**
 * A host with askToLogIn has it called in place of a reaction, while comments open for everyone.
 */
function Footer({ post, host }: CardProps) {
  return (
    <View style={styles.footer}>
      {reactions.map(([reaction, icon, filled, label]) => {
        // Looks up which field holds the viewer's own reaction and which the total. The handler
        // makes the same call whether the reaction is on or off, so it is for host.react to tell
        // setting from taking back.
        const [flag, count] = reactionFields[reaction];
        return (
          <Control
            key={reaction}
            icon={post[flag] ? filled : icon}
            isOn={post[flag]}
            count={post[count]}
            label={label}
            onPress={host.askToLogIn ?? (() => host.react(post, reaction))}
          />
        );
      })}
      <Control
        icon="comment"
        count={post.comment_count}
        label={Strings.comment}
        onPress={() => openPage('Comments', { postcard: post._id })}
      />
    </View>
  );
}

type ControlProps = {
  icon: IconName;
  /**
   * Left out for comments, which open a page and have no pressed state.
   */
  isOn?: boolean;
  count: number;
  label: string;
  onPress: () => void;
};

/**
 * The number is inside the button here, so tapping it does the same as tapping the icon or the
 * label.
 */
function Control({ icon, isOn, count, label, onPress }: ControlProps) {
  return (
    <Pressable role="button" aria-label={label} aria-pressed={isOn} onPress={onPress}>
      <View style={styles.box}>
        <SvgImage
          icon={icon}
          width={18}
          height={18}
          color={isOn ? colors.secondary : colors.drawerText}
        />
        <Text style={styles.count}>{count}</Text>
      </View>
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  );
}

/**
 * The picture's height is fixed whatever its shape, so the card doesn't grow when it loads;
 * "contain" shows all of it, with grey in the space left over. The least width of 58 keeps a box
 * steady when its count goes from 9 to 10.
 */
const styles = StyleSheet.create({
  card: {
    paddingVertical: 15,
    gap: 12,
    borderBottomWidth: 5,
    borderColor: colors.lightBlue,
    backgroundColor: colors.white,
  },
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 15, gap: 8 },
  author: { flex: 1 },
  name: { fontFamily: font.semiBold, fontSize: fontSize.average, color: colors.nameColor },
  location: { fontFamily: font.medium, fontSize: fontSize.mediumSmall, color: colors.idleTab },
  time: { fontFamily: font.regular, fontSize: fontSize.mediumSmall, color: colors.idleTab },
  text: {
    paddingHorizontal: 15,
    fontFamily: font.regular,
    fontSize: fontSize.average,
    lineHeight: 20,
    color: colors.black3,
  },
  media: { width: '100%', height: Dimension.width, backgroundColor: colors.lightGray },
  footer: { flexDirection: 'row', justifyContent: 'space-evenly', paddingHorizontal: 10 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    minWidth: 58,
    height: 32,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.borderLine,
  },
  count: { fontFamily: font.medium, fontSize: fontSize.mediumSmall, color: colors.drawerText },
  label: {
    marginTop: 4,
    textAlign: 'center',
    fontFamily: font.regular,
    fontSize: fontSize.mediumSmall,
    color: colors.drawerText,
  },
});
