import { StyleSheet } from 'react-native';

import { Box } from '../../platform/box';
import { openPage, pushPage } from '../../services/navigation';
import { Strings } from '../../theme/strings';
import type { Postcard } from '../../types/records';
import { Control, ReactionControls } from '../post/PostControls';
import type { CardProps } from './useCardHost';

const titles = {
  like: Strings.homeplateStrings.likesHeader,
  dislike: Strings.homeplateStrings.dislikesHeader,
  hottake: Strings.homeplateStrings.hottakeHeader,
  share: Strings.homeplateStrings.shareHeader,
};

/** What people did with a post, and what the viewer may do. */
export function CardFooter({ post, host }: CardProps) {
  const isSharable =
    !host.openReports && (post.privacy === 'Public' || post.user_id === host.viewer);

  const listPeople = (type: keyof typeof titles, count: number) => {
    if (host.askToLogIn) host.askToLogIn();
    else if (count > 0) {
      openPage('ListPostActivityUsers', { type, title: titles[type], postcard: post._id });
    }
  };

  return (
    <Box style={styles.footer}>
      <ReactionControls
        hasAudio={!host.askToLogIn}
        post={post}
        onPress={host.askToLogIn ?? ((tapped) => host.react(post, tapped))}
        onCount={host.isOfficial ? undefined : listPeople}
      />
      <Control
        icon="comment"
        count={post.comment_count}
        label={Strings.comment}
        onPress={() => pushPage('Comments', { postcard: post._id })}
      />
      {isSharable && (
        <Control
          icon="forward"
          count={post.share_count}
          label={Strings.share}
          onPress={host.askToLogIn ?? (() => share(post, host.refreshPage))}
          onCount={() => listPeople('share', post.share_count)}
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
    </Box>
  );
}

/** Who shares a share passes on the post that was shared. */
function share(post: Postcard, refreshPage: () => void) {
  const { shared_postcard: shared } = post;
  const postcard = shared && '_id' in shared ? shared : post;
  openPage('AddPost', { type: 'share', sharePostId: postcard._id, postcard, refreshPage });
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', paddingHorizontal: 10, gap: 5 },
});
