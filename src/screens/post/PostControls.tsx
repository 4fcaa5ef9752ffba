import { Pressable, StyleSheet, View } from 'react-native';

import { SvgImage, type IconName } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { reactionFields, type ReactedTo } from '../../store/reactions';
import { colors } from '../../theme/colors';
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
  isOnBlack?: boolean;
};

export const ReactionControls = ({ post, onPress, onCount, isOnBlack }: ReactionControlsProps) =>
  reactions.map(([reaction, filled]) => {
    const [flag, count] = reactionFields[reaction];
    return (
      <Control
        key={reaction}
        icon={post[flag] ? filled : reaction}
        isOn={post[flag]}
        count={post[count]}
        label={Strings[reaction]}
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
  onPress: () => void;
  onCount?: () => void;
  isOnBlack?: boolean;
};

export function Control({ icon, isOn, count, label, onPress, onCount, isOnBlack }: ControlProps) {
  const text = isOnBlack && styles.onBlack;
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-pressed={isOn}
      onPress={onPress}
      onLongPress={onCount}
      style={styles.control}
    >
      <View style={styles.box}>
        <SvgImage
          icon={icon}
          width={18}
          height={18}
          color={isOn ? colors.secondary : isOnBlack ? colors.white : colors.drawerText}
        />
        <Text style={[styles.count, count > 99_999 && styles.long, text]} onPress={onCount}>
          {count}
        </Text>
      </View>
      <Text style={[styles.label, text]}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  control: { flex: 1, maxWidth: 90, gap: 4 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 32,
    paddingLeft: 6,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderLine,
  },
  // As wide as its digits: beside them a tap is meant for the button.
  count: {
    marginHorizontal: 'auto',
    lineHeight: 16,
    fontFamily: font.medium,
    fontSize: fontSize.mediumSmall,
    color: colors.drawerText,
  },
  long: { fontSize: fontSize.verySmall },
  label: {
    textAlign: 'center',
    fontFamily: font.medium,
    fontSize: fontSize.mediumSmall,
    color: colors.drawerText,
  },
  onBlack: { color: colors.white },
});
