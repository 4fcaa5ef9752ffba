import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { useRequest, useDispatch } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import { onboardingActions } from '../../store/onboarding';
import { relationChanged } from '../../store/relations';
import type { ApiEnvelope } from '../../types/api';
import type { Team, UserRow } from '../../types/records';

const types = { team: 'Team', celebrity: 'Celebrity', media: 'Media' } as const;

/** What must be known of an account. */
type Known = Pick<UserRow, '_id' | 'role'> & Partial<Pick<Team, 'sportsdata_global_team_id'>>;

/** Lets every page know what has become of some accounts. A refusal may come as a reply. */
function useTold() {
  const dispatch = useDispatch();
  return async (accounts: Known[], is_favourite: boolean, request: Promise<ApiEnvelope>) => {
    const reply = await request;
    if (reply.status === 0) throw reply;
    for (const { _id } of accounts) dispatch(relationChanged(_id, { is_favourite }));
    return reply;
  };
}

/**
 * Adds an account to the viewer's favourites, and removes it. Fans are nobody's favourites: for them
 * there is nothing.
 */
export function useFavourite(account: Known) {
  const ask = useRequest();
  const told = useTold();
  const { _id, role } = account;
  const id = idInLists(account);
  const added = (request: Promise<ApiEnvelope>) => told([account], true, request);
  const removed = (request: Promise<ApiEnvelope>) => told([account], false, request);

  // Teams with an id for all leagues have addresses of their own.
  if (id !== _id) {
    return {
      add: () => added(ask(onboardingActions.addFavouriteTeams, { type: 'Team', id: [{ id }] })),
      remove: () => removed(ask(lockerRoomActions.removeFavouriteTeam, { item: id })),
    };
  }
  if (role === 'team' || role === 'celebrity' || role === 'media') {
    return {
      add: () => added(ask(onboardingActions.addFavourites, { type: types[role], id })),
      remove: () => removed(ask(lockerRoomActions.removeFavourites, { item: id })),
    };
  }
}

/** What is said where the server has no words for it. */
export const done = { add: 'Added to favorites', remove: 'Removed from favorites' };

/** Takes one of the two steps and says how it went, in the server's words. */
export function useFavouriteStep(account: Known & Pick<UserRow, 'display_name'>) {
  const favourite = useFavourite(account);
  if (!favourite) return;
  return async (step: 'add' | 'remove') => {
    const { message = done[step] } = await favourite[step]();
    const told = message.replace('{name}', () => account.display_name);
    showSnackbar(told, { duration: SNACKBAR.long });
  };
}

/** Adds several teams, or several players, at once. */
export function useAddFavourites() {
  const ask = useRequest();
  const told = useTold();
  return (role: 'team' | 'celebrity', accounts: Known[]) => {
    const rows = accounts.map((account) => ({ ...account, id: idInLists(account) }));
    return told(
      accounts,
      true,
      role === 'team'
        ? ask(onboardingActions.addFavouriteTeams, {
            type: 'Team',
            id: rows.map(({ id }) => ({ id })),
          })
        : ask(onboardingActions.addFavouritePlayers, { type: 'Celebrity', id: rows }),
    );
  };
}

/** What the lists of favourites call an account: a team by the id that all leagues know. */
export const idInLists = ({ _id, role, sportsdata_global_team_id: teamId }: Known) =>
  role === 'team' && teamId ? teamId : _id;
