import { useAsk } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import { onboardingActions } from '../../store/onboarding';
import type { Team, UserRow } from '../../types/records';

const types = { team: 'Team', celebrity: 'Celebrity', media: 'Media' } as const;

type Account = Pick<UserRow, '_id' | 'role'> & Partial<Pick<Team, 'sportsdata_global_team_id'>>;

/**
 * Adds an account to the viewer's favourites, and removes it. `id` is what their lists call it.
 * Fans are nobody's favourites: for them there is nothing.
 */
export function useFavourite({ _id, role, sportsdata_global_team_id: teamId }: Account) {
  const ask = useAsk();

  if (role === 'team' && teamId) {
    return {
      id: teamId,
      add: () => ask(onboardingActions.addFavouriteTeams, { type: 'Team', id: [{ id: teamId }] }),
      remove: () => ask(lockerRoomActions.removeFavouriteTeam, { item: teamId }),
    };
  }
  if (role === 'team' || role === 'celebrity' || role === 'media') {
    return {
      id: _id,
      add: () => ask(onboardingActions.addFavourites, { type: types[role], id: _id }),
      remove: () => ask(lockerRoomActions.removeFavourites, { item: _id }),
    };
  }
}
