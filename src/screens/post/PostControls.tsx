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
            color={isOn ? colors.secondary : isOnBlack ? colors.white : colors.drawerText}
          />
        </View>
        <Text style={[styles.label, text]}>{label}</Text>
      </Pressable>
      <Text style={[styles.count, text]} onPress={onCount ?? onPress}>
        {count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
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
  onBlack: { color: colors.white },
});
