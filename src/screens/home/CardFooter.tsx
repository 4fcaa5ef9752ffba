/*
 * Draws the row of controls under a post: three reactions, comments, and then either sharing or
 * reports. Nothing here keeps state, so an icon or a count changes when the card is given a
 * changed post. Taps go to the host or open a page. A host with askToLogIn has it called in place
 * of reacting, sharing and listing people, while comments open either way.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { SvgImage, type IconName } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { openPage } from '../../services/navigation';
import { reactionFields } from '../../store/reactions';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { Postcard, Reaction } from '../../types/records';
import type { CardProps } from './FeedCard';

const headers = Strings.homeplateStrings;

/**
 * The name of a reaction doubles as its outline icon, so only the filled one is listed: a post
 * without the viewer's like draws "like", one with it "likeFilled".
 */
const reactions: [Reaction, filled: IconName, label: string, title: string][] = [
  ['like', 'likeFilled', Strings.like, headers.likesHeader],
  ['dislike', 'dislikeFilled', Strings.dislike, headers.dislikesHeader],
  ['hottake', 'hottakeFilled', Strings.hottake, headers.hottakeHeader],
];

/** What people did with a post, and what the viewer may do. A count tells who it was. */
export function CardFooter({ post, host }: CardProps) {
  // Reports take the place of sharing whenever the host can open them. Otherwise a post that isn't
  // "Public" shows the control to its own author alone.
  const isSharable =
    !host.openReports && (post.privacy === 'Public' || post.user_id === host.viewer);

  // Runs while drawing and hands back the handler, which keeps the count of that drawing. A count
  // of 0 opens nothing, as the list would have nobody in it.
  const listPeople = (type: Reaction | 'share', title: string, count: number) => () => {
    if (host.askToLogIn) host.askToLogIn();
    else if (count > 0) openPage('ListPostActivityUsers', { type, title, postcard: post._id });
  };

  return (
    <View style={styles.footer}>
      {reactions.map(([reaction, filled, label, title]) => {
        // The names of two fields of the post, so one piece of code serves all three reactions.
        const [flag, count] = reactionFields[reaction];
        return (
          <Control
            key={reaction}
            icon={post[flag] ? filled : reaction}
            isOn={post[flag]}
            count={post[count]}
            label={label}
            onPress={host.askToLogIn ?? (() => host.react(post, reaction))}
            onCount={listPeople(reaction, title, post[count])}
          />
        );
      })}
      <Control
        icon="comment"
        count={post.comment_count}
        label={Strings.comment}
        onPress={() =>
          openPage('Comments', { postcard: post._id, refreshCount: host.refreshCount })
        }
      />
      {isSharable && (
        <Control
          icon="forward"
          count={post.share_count}
          label={Strings.share}
          onPress={host.askToLogIn ?? (() => share(post, host.refreshPage))}
          onCount={listPeople('share', headers.shareHeader, post.share_count)}
        />
      )}
      {host.openReports && (
        <Control
          icon="flag"
          count={post.report_count ?? 0}
          label={Strings.flag}
          onPress={() => host.openReports?.(post)}
        />
      )}
    </View>
  );
}

/** Who shares a share passes on the post that was shared. */
function share(post: Postcard, refreshPage: () => void) {
  const { shared_postcard: shared } = post;
  // If B shares A, a share of B sends A's id and A itself. Only one level is unwrapped, and a
  // shared post without an "_id" falls back to the post at hand.
  const postcard = shared && '_id' in shared ? shared : post;
  openPage('AddPost', { type: 'share', sharePostId: postcard._id, postcard, refreshPage });
}

type ControlProps = {
  icon: IconName;
  isOn?: boolean;
  count: number;
  label: string;
  onPress: () => void;
  /**
   * Without it, as for comments and reports, a tap on the number does what the button does.
   */
  onCount?: () => void;
};

/**
 * The number lies over the button as its sibling, not inside it, so that it can have a tap of its
 * own. A long press on the button reaches the same handler.
 */
function Control({ icon, isOn, count, label, onPress, onCount }: ControlProps) {
  return (
    <View style={styles.control}>
      <Pressable
        role="button"
        aria-label={label}
        aria-pressed={isOn}
        onPress={onPress}
        onLongPress={onCount}
        style={styles.button}
      >
        <View style={styles.box}>
          <SvgImage
            icon={icon}
            width={18}
            height={18}
            color={isOn ? colors.secondary : colors.drawerText}
          />
        </View>
        <Text style={styles.label}>{label}</Text>
      </Pressable>
      <Text style={styles.count} onPress={onCount ?? onPress}>
        {count}
      </Text>
    </View>
  );
}

/**
 * The count starts at 28, just past the icon: a border of 1, a padding of 8 and a width of 18 make
 * 27. Change these together.
 */
const styles = StyleSheet.create({
  footer: { flexDirection: 'row', paddingHorizontal: 12, gap: 6 },
  control: { flex: 1, maxWidth: 90 },
  button: { gap: 4 },
  box: {
    height: 32,
    paddingLeft: 8,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderLine,
  },
  count: {
    position: 'absolute',
    top: 6,
    right: 0,
    left: 28,
    lineHeight: 18,
    textAlign: 'center',
    fontFamily: font.medium,
    fontSize: fontSize.mediumSmall,
    color: colors.drawerText,
  },
  label: {
    textAlign: 'center',
    fontFamily: font.medium,
    fontSize: fontSize.mediumSmall,
    color: colors.drawerText,
  },
});
