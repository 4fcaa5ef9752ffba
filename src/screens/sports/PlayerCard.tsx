import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '../../components/Avatar';
import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { openPage } from '../../services/navigation';
import { colors } from '../../theme/colors';
import { useWidth } from '../../theme/designFrame';
import { font, fontSize } from '../../theme/fonts';
import { disc } from '../../theme/styles';
import type { Player } from '../../types/records';

type PlayerCardProps = {
  player: Player;
  /** A button over the picture. */
  corner?: ReactNode;
};

/** An athlete in a grid of two columns. The card leads to a page of their own. */
export function PlayerCard({ player, corner }: PlayerCardProps) {
  const name = player.fullname || player.name || 'no name';
  const side = useWidth() / 2 - 30;
  return (
    <View style={{ width: side }}>
      <Pressable
        role="link"
        aria-label={name}
        // Without a username there is nothing to ask for.
        disabled={!player.username}
        onPress={() => openPage('PlayerProfile', { playerProfileData: player })}
      >
        <Avatar
          rounded={false}
          size={side}
          title={name}
          source={player.picture}
          containerStyle={styles.picture}
        />
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </Pressable>
      {corner && <View style={styles.corner}>{corner}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { borderRadius: 10, overflow: 'hidden' },
  name: {
    marginTop: 6,
    textAlign: 'center',
    color: colors.black,
    fontFamily: font.medium,
    fontSize: fontSize.small,
  },
  // The button shows on every picture.
  corner: { ...disc(24), position: 'absolute', top: 8, right: 8, backgroundColor: colors.white },
});
