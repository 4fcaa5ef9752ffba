import { ActivityIndicator } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import type { Player, Team } from '../../types/records';
import { useFavourite } from './useFavourite';

type RemoveFavouriteProps = {
  account: Team | Player;
  isRunning: boolean;
  /** Asks whether it is meant, and removes the account if so. */
  ask: (account: Team | Player, remove: () => Promise<unknown>) => void;
};

/** The cross beside one of one's own favourites. It turns until the server has answered. */
export function RemoveFavourite({ account, isRunning, ask }: RemoveFavouriteProps) {
  const favourite = useFavourite(account);
  if (isRunning) return <ActivityIndicator aria-label="Removing" color={colors.primary} />;
  return (
    <Pressable
      role="button"
      aria-label={`Remove ${account.name}`}
      onPress={() => favourite && ask(account, favourite.remove)}
    >
      <SvgImage icon="closeCrossFilled" width={18} height={18} />
    </Pressable>
  );
}
