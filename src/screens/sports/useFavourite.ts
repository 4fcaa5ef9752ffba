import { useAsk, useDispatch } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import { onboardingActions } from '../../store/onboarding';
import { relationChanged } from '../../store/relations';
import type { Team, UserRow } from '../../types/records';

const types = { team: 'Team', celebrity: 'Celebrity', media: 'Media' } as const;

type Account = Pick<UserRow, '_id' | 'role'> & Partial<Pick<Team, 'sportsdata_global_team_id'>>;

/**
 * Adds an account to the viewer's favourites, and removes it. `id` is what their lists call it.
 * Fans are nobody's favourites: for them there is nothing.
 */
export function useFavourite({ _id, role, sportsdata_global_team_id: teamId }: Account) {
  const ask = useAsk();
  const dispatch = useDispatch();

  const told = <Reply>(is_favourite: boolean, request: Promise<Reply>) =>
    request.then((reply) => {
      dispatch(relationChanged(_id, { is_favourite }));
      return reply;
    });

  if (role === 'team' && teamId) {
    return {
      id: teamId,
      add: () =>
        told(
          true,
          ask(onboardingActions.addFavouriteTeams, { type: 'Team', id: [{ id: teamId }] }),
        ),
      remove: () => told(false, ask(lockerRoomActions.removeFavouriteTeam, { item: teamId })),
    };
  }
  if (role === 'team' || role === 'celebrity' || role === 'media') {
    return {
      id: _id,
      add: () => told(true, ask(onboardingActions.addFavourites, { type: types[role], id: _id })),
      remove: () => told(false, ask(lockerRoomActions.removeFavourites, { item: _id })),
    };
  }
}
