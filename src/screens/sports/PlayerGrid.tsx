/*
 * Wraps player cards into rows. Two fit because a card is half the width less 30, and `_id` has to
 * be unique among the players.
 */
import { StyleSheet, View } from 'react-native';

import type { Player } from '../../types/records';
import { PlayerCard } from './PlayerCard';

/** Athletes in two columns. */
export const PlayerGrid = ({ players }: { players: Player[] }) => (
  <View style={styles.grid}>
    {players.map((player) => (
      <PlayerCard key={player._id} player={player} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 15 },
});
