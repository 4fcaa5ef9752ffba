import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ROLL, RollingText } from '../../components/RollingText';
import { SvgImage, type IconName } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { TouchableScale } from '../../components/TouchableScale';
import { Box } from '../../platform/box';
import { isMotionReduced } from '../../platform/motion';
import { audioButtonPress } from '../../services/likeSound';
import { reactionFields, type ReactedTo } from '../../store/reactions';
import { colors } from '../../theme/colors';
import { Dimension } from '../../theme/designFrame';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { Reaction } from '../../types/records';

/** The row of buttons under a post, and over a photo that fills the screen. */

const reactions: [Reaction, IconName][] = [
  ['like', 'likeFilled'],
  ['dislike', 'dislikeFilled'],
  ['hottake', 'hottakeFilled'],
];

type ReactionControlsProps = {
  post: ReactedTo;
  onPress: (tapped: Reaction) => void;
  /** A count tells who it was. */
  onCount?: (reaction: Reaction, count: number) => void;
  /** A like sounds when it goes on. */
  hasAudio?: boolean;
  isOnBlack?: boolean;
};

export const ReactionControls = ({
  post,
  onPress,
  onCount,
  hasAudio = false,
  isOnBlack,
}: ReactionControlsProps) =>
  reactions.map(([reaction, filled]) => {
    const [flag, count] = reactionFields[reaction];
    return (
      <Control
        key={reaction}
        icon={post[flag] ? filled : reaction}
        isOn={post[flag]}
        count={post[count]}
        label={Strings[reaction]}
        hasAudio={hasAudio && reaction === 'like' && !post[flag]}
        onPress={() => onPress(reaction)}
        onCount={onCount && (() => onCount(reaction, post[count]))}
        isOnBlack={isOnBlack}
      />
    );
  });

type ControlProps = {
  icon: IconName;
  isOn?: boolean;
  count: number;
  label: string;
  hasAudio?: boolean;
  onPress: () => void;
  onCount?: () => void;
  isOnBlack?: boolean;
};

/** A tap anywhere on it counts, but for the number itself, which tells who it was. */
export function Control({
  icon,
  isOn,
  count,
  label,
  hasAudio,
  onPress,
  onCount,
  isOnBlack,
}: ControlProps) {
  // Where there was nobody yet, the whole button is one.
  const tellWho = count > 0 ? onCount : undefined;
  // A row may stand for another post at any time: only the number after a tap rolls.
  const [tapped, setTapped] = useState<number>();
  const press = () => {
    if (hasAudio) audioButtonPress();
    onPress();
    if (isMotionReduced()) return;
    setTapped(count);
    setTimeout(() => setTapped(undefined), ROLL);
  };

  const digits = String(count).length;
  const isBelow = digits > ROOM + 1;
  const text = isOnBlack && styles.onBlack;
  const number = {
    style: [styles.count, digits > ROOM && styles.long, isBelow && styles.below, text],
    onPress: tellWho,
    children: count,
  };
  return (
    <TouchableScale
      aria-label={`${label}, ${count}`}
      aria-pressed={isOn}
      onPress={press}
      onLongPress={tellWho}
      style={styles.control}
    >
      <Box style={isBelow ? boxOfTwoLines : styles.box}>
        <SvgImage icon={icon} width={18} height={18} />
        {tapped === undefined || tapped === count ? (
          <Text {...number} />
        ) : (
          <RollingText {...number} rises={count > tapped} frameStyle={styles.middle} />
        )}
      </Box>
      <Text style={isOnBlack ? onBlack : styles.label}>{label}</Text>
    </TouchableScale>
  );
}

/** So many digits fit beside the icon, and one more when they are small. A longer number stands below it. */
const ROOM = Dimension.width < 360 ? 4 : 5;

/** As wide as its digits: beside them a tap is meant for the button. */
const middle = { marginHorizontal: 'auto' } as const;

const styles = StyleSheet.create({
  control: { flex: 1, maxWidth: 90, borderRadius: 5, gap: 4 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 32,
    paddingLeft: 6,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderLine,
  },
  middle,
  count: {
    ...middle,
    paddingVertical: 7,
    lineHeight: 16,
    fontFamily: font.medium,
    fontSize: fontSize.mediumSmall,
    color: colors.drawerText,
  },
  long: { fontSize: fontSize.verySmall },
  twoLines: { flexDirection: 'column', paddingLeft: 0 },
  below: { paddingVertical: 0, lineHeight: 11 },
  label: {
    textAlign: 'center',
    fontFamily: font.medium,
    fontSize: fontSize.mediumSmall,
    color: colors.drawerText,
  },
  onBlack: { color: colors.white },
});

/** One object for all, so that a label isn't drawn again. */
const onBlack = [styles.label, styles.onBlack];
const boxOfTwoLines = [styles.box, styles.twoLines];
