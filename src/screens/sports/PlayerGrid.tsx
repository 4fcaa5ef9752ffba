import { StyleSheet, View } from 'react-native';

import { Avatar } from '../../components/Avatar';
import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { openPage } from '../../services/navigation';
import { colors } from '../../theme/colors';
import { Dimension } from '../../theme/designFrame';
import { font, fontSize } from '../../theme/fonts';
import type { Player } from '../../types/records';

/** Athletes in two columns. Each leads to a page of their own. */
export const PlayerGrid = ({ players }: { players: Player[] }) => (
  <View style={styles.grid}>
    {players.map((player) => {
      const name = player.fullname || player.name;
      return (
        <Pressable
          key={player._id}
          role="link"
          aria-label={name}
          // Without a username there is nothing to ask for.
          disabled={!player.username}
          onPress={() => openPage('PlayerProfile', { playerProfileData: player })}
          style={styles.cell}
        >
          <Avatar
            rounded={false}
            size={SIDE}
            title={name}
            source={player.picture}
            containerStyle={styles.picture}
          />
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
        </Pressable>
      );
    })}
  </View>
);

const SIDE = Dimension.width / 2 - 30;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 15 },
  cell: { width: SIDE },
  picture: { borderRadius: 10, overflow: 'hidden' },
  name: {
    marginTop: 6,
    textAlign: 'center',
    color: colors.black,
    fontFamily: font.medium,
    fontSize: fontSize.small,
  },
});
