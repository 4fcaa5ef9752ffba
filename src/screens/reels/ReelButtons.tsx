import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { Platform, StyleSheet, type ViewStyle } from 'react-native';

import { askToLogIn } from '../../components/sheets/LoginPrompt';
import { SvgImage, type IconName } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { TouchableScale } from '../../components/TouchableScale';
import { useThrottledPress } from '../../components/useThrottledPress';
import { Box } from '../../platform/box';
import { enqueue } from '../../services/requestQueue';
import { pushPage } from '../../services/navigation';
import { useRequest, useDispatch, useIsSignedIn } from '../../store/hooks';
import { reactToVideo } from '../../store/reactions';
import { varnoTvActions } from '../../store/varnoTv';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { TvVideo } from '../../types/records';
import { formatViewCount } from './formatViewCount';
import { updateReel } from './reelUpdates';

const {
  fetchVarnoTVReel,
  likeVarnoTVReel,
  unlikeVarnoTVReel,
  dislikeVarnoTVReel,
  undoDislikeVarnoTVReel,
} = varnoTvActions;

/** What people think of a reel, and the way to what they say. A swipe needn't draw it anew. */
export const ReelButtons = memo(function ReelButtons({ item }: { item: TvVideo }) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const ask = useRequest();
  const isSignedIn = useIsSignedIn();
  const { _id, user_liked, user_disliked } = item;

  const react = useThrottledPress((tapped: 'like' | 'dislike') => {
    const isOn = { like: user_liked, dislike: user_disliked }[tapped];
    const request = {
      like: user_liked ? unlikeVarnoTVReel : likeVarnoTVReel,
      dislike: user_disliked ? undoDislikeVarnoTVReel : dislikeVarnoTVReel,
    }[tapped];
    const told = enqueue(_id, () => ask(request, { varnoTv: _id }));
    updateReel(_id, (reel) => reactToVideo(reel, tapped, !isOn), told);
  }, 500);

  const countComments = () => {
    const query = { varnoTv: _id, page: 1, perPage: 1 };
    const show = ({ resultArray: [latest] }: { resultArray: TvVideo[] }) => {
      if (latest) updateReel(_id, (reel) => ({ ...reel, comment_count: latest.comment_count }));
    };
    dispatch(fetchVarnoTVReel(query, show));
  };

  const openComments = () => {
    pushPage('Comments', { postcard: _id, from: 'varnoTV', refreshCount: countComments });
    // Others talk, too.
    const stop = navigation.addListener('focus', () => {
      stop();
      countComments();
    });
  };

  // Who returns from there is back at this reel, not at the one that the page was opened with.
  const orLogIn = (step: () => void) =>
    isSignedIn ? step : () => askToLogIn({ from: 'ReelView', fromParams: { item } });

  return (
    <Box style={styles.column}>
      <ReelButton
        label={Strings.like}
        icon={user_liked ? 'videoFilledLike' : 'videoLike'}
        isOn={user_liked}
        count={item.like_count}
        onPress={orLogIn(() => react('like'))}
      />
      <ReelButton
        label={Strings.dislike}
        icon={user_disliked ? 'videoFilledDislike' : 'videoDislike'}
        isOn={user_disliked}
        count={item.dislike_count}
        onPress={orLogIn(() => react('dislike'))}
      />
      <ReelButton
        label={Strings.comment}
        icon="videoComment"
        count={item.comment_count}
        onPress={orLogIn(openComments)}
      />
    </Box>
  );
});

type ReelButtonProps = {
  label: string;
  icon: IconName;
  isOn?: boolean;
  count: number;
  onPress: () => void;
};

function ReelButton({ label, icon, isOn, count, onPress }: ReelButtonProps) {
  const number = formatViewCount(count);
  return (
    <TouchableScale
      aria-label={`${label}, ${number}`}
      aria-pressed={isOn}
      onPress={onPress}
      style={styles.button}
    >
      <Box style={styles.face}>
        <SvgImage icon={icon} width={25} height={25} color={colors.white} />
        <Text style={styles.count}>{number}</Text>
      </Box>
    </TouchableScale>
  );
}

// White signs must show on a white film, too. An iPhone knows no such filter.
const shadow = Platform.select<ViewStyle>({
  ios: {
    shadowColor: colors.black,
    shadowOpacity: 0.6,
    shadowRadius: 2,
    shadowOffset: { width: 0, height: 1 },
  },
  default: { filter: 'drop-shadow(0 1px 2px rgba(0, 0, 0, 0.6))' },
});

const styles = StyleSheet.create({
  column: { gap: 10 },
  button: { minWidth: 50, paddingVertical: 5 },
  face: { alignItems: 'center', gap: 4, ...shadow },
  count: { color: colors.white, fontFamily: font.medium, fontSize: fontSize.small },
});
