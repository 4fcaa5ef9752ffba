/*
 * Shows somebody's favourite teams and players under two tabs. `useFavourites` fetches both kinds
 * in one request and stamps each row with its role, and the page filters by the chosen tab, so one
 * answer serves both. On the viewer's own page there is also a button to add and a cross on each
 * row. A removal goes from the cross through `askWhether` and the dialog to the request, after
 * which the list is renewed.
 */
import { useMemo, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderBar } from '../../components/HeaderBar';
import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { PagedList } from '../../components/lists/PagedList';
import { Row } from '../../components/lists/Row';
import { FavPlayerShimmer, FavTeamShimmer } from '../../components/lists/Shimmers';
import { usePagedList } from '../../components/lists/usePagedList';
import { BetaAlertView, type BetaAlertHandle } from '../../components/sheets/BetaAlertView';
import { TabStrip } from '../../components/TabStrip';
import { useAsyncAction } from '../../components/useAsyncAction';
import { openPage } from '../../services/navigation';
import { useRequest, useUserId } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import { useExpectPeople, useStillSet } from '../../store/relations';
import { colors } from '../../theme/colors';
import { Images } from '../../theme/images';
import type { Id, Player, Team } from '../../types/records';
import type { ScreenProps } from '../../types/screens';
import { AccountPicture } from './AccountPicture';
import { askToRemove } from './askToRemove';
import { PlayerCard } from './PlayerCard';
import { RemoveFavourite } from './RemoveFavourite';

/**
 * The keys are the roles that the rows carry. They also name the tabs below and the list's styles,
 * so a further kind needs an entry in each.
 */
const kinds = {
  team: {
    heading: 'Favorite Teams',
    picture: Images.main.favTeams,
    icon: 'favTeamIcon',
    none: 'No favorite teams added yet!',
    placeholder: <FavTeamShimmer />,
  },
  celebrity: {
    heading: 'Favorite Players',
    picture: Images.main.favPlayers,
    icon: 'favPlayerIcon',
    none: 'No favorite players added yet!',
    placeholder: <FavPlayerShimmer />,
  },
} as const;

const tabs = [
  { value: 'team', title: 'Teams' },
  { value: 'celebrity', title: 'Players' },
] as const;

/** The teams and players that somebody has chosen. One's own can be removed, and others added. */
export function Favourites({ route }: ScreenProps<'Favorites'>) {
  const viewer = useUserId();
  const owner = route.params.data._id;
  // Without the first check a missing owner would equal a missing viewer, and the page would count
  // as one's own.
  const isOwn = Boolean(owner) && owner === viewer;
  const [chosen, setChosen] = useState<keyof typeof kinds>('team');
  const kind = kinds[chosen];
  const dialog = useRef<BetaAlertHandle>(null);

  const { list, isOpen } = useFavourites(owner, isOwn);
  const rows = useMemo(() => list.rows.filter(({ role }) => role === chosen), [list.rows, chosen]);

  const add = () => openPage('LockerRoomAddFavoriteTeams', { isAddingFavTeam: chosen === 'team' });

  // Known here, as a row goes with its tab.
  const { run } = useAsyncAction();
  // Several removals can be under way at once, so this is a list and not a single id.
  const [leaving, setLeaving] = useState<Id[]>([]);

  const askWhether = (account: Team | Player, remove: () => Promise<unknown>) =>
    askToRemove(dialog.current, account, async () => {
      // Both updates start from the current list, as removals may overlap: if A and B are leaving
      // and A ends, B must still be marked.
      setLeaving((now) => [...now, account._id]);
      // The `void` drops what the removal resolves to, so that `run` gets no value back.
      await run(async () => void (await remove()));
      setLeaving((now) => now.filter((id) => id !== account._id));
      list.renew();
    });

  return (
    <View style={styles.page}>
      <TabStrip tabs={tabs} chosen={chosen} onChoose={setChosen} style={styles.tabs} />
      {isOpen && (
        <View style={styles.bar}>
          <HeaderBar
            picture={kind.picture}
            icon={kind.icon}
            title={list.state === 'ready' ? `${kind.heading} (${rows.length})` : kind.heading}
            onAdd={isOwn ? add : undefined}
          />
        </View>
      )}
      <PagedList
        {...list}
        key={chosen}
        rows={rows}
        numColumns={chosen === 'team' ? 1 : 2}
        contentContainerStyle={styles[chosen]}
        placeholder={kind.placeholder}
        empty={
          <ListEmptyComponent
            title={isOpen ? kind.none : "You don't have the permission to view this area"}
          />
        }
        renderRow={(account, index) => {
          // On somebody else's page this is false, which React draws as nothing.
          const cross = isOwn && (
            <RemoveFavourite
              account={account}
              isRunning={leaving.includes(account._id)}
              ask={askWhether}
            />
          );
          // Shading follows the place within the tab: row 0 is plain, row 1 shaded, row 2 plain
          // again.
          return isTeam(account) ? (
            <TeamCard team={account} isShaded={index % 2 === 1} end={cross} />
          ) : (
            <View style={styles.card}>
              <PlayerCard player={account} corner={cross} />
            </View>
          );
        }}
      />
      <BetaAlertView ref={dialog} />
    </View>
  );
}

/** Both kinds come in one answer. */
function useFavourites(owner: Id | undefined, isOwn: boolean) {
  const ask = useRequest();
  const expect = useExpectPeople();
  // Open until an answer says otherwise, so the first load shows the header bar.
  const [isOpen, setIsOpen] = useState(true);

  const list = usePagedList<Team | Player>(
    async () => {
      // Ends as a complete, empty list without a request, and leaves `isOpen` as it is.
      if (!owner) return { rows: [], last: true };
      const arrived = expect();
      // One request of up to 100 covers the list: the answer is returned as the last page, so no
      // second one is asked for.
      const query = { user: owner, page: 1, perPage: 100 };
      const { result, permission } = await ask(lockerRoomActions.listUserFavorites, query);
      // The role is what the tabs and `isTeam` go by. On one's own page each row is also marked as
      // a favourite, as being listed there means just that, and `useStillSet` below reads this
      // flag. Spreading false adds nothing, so other people's rows keep the flag they came with.
      const as = <Row extends Team | Player>(role: Row['role'], rows: Row[]) =>
        rows.map((row) => ({ ...row, role, ...(isOwn && { is_favourite: true }) }));
      const rows = [...as('team', result.team), ...as('celebrity', result.celebrity)];
      arrived(rows);
      // When false, the header bar goes and the empty list speaks of permission instead of missing
      // favourites.
      setIsOpen(permission.favourites);
      return { rows, last: true };
    },
    { filter: owner, renewOnFocus: true },
  );

  // What was removed on another page goes at once.
  const still = useStillSet(list.rows, 'is_favourite');
  // The flag tells about the viewer's favourites, not the owner's, so filtering somebody else's
  // list by it would hide rows that belong there. The hook above still runs for both, as hooks
  // can't be conditional.
  return { list: isOwn ? { ...list, rows: still } : list, isOpen };
}

type TeamCardProps = { team: Team; isShaded: boolean; end: ReactNode };

const TeamCard = ({ team, isShaded, end }: TeamCardProps) => (
  <View style={isShaded && styles.shaded}>
    <Row
      picture={<AccountPicture account={team} size="fevorite" />}
      name={team.name}
      end={end}
      onPress={() => openPage('TeamProfile', { teamDetail: team })}
    />
  </View>
);

/**
 * Relies on the role stamped in `useFavourites`, and lets the compiler treat the other branch as a
 * player.
 */
const isTeam = (account: Team | Player): account is Team => account.role === 'team';

/**
 * `team` and `celebrity` are looked up by the chosen tab, so their names must match its values.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  tabs: { marginHorizontal: 20, marginTop: 15 },
  bar: { marginHorizontal: 20, marginTop: 12 },
  team: { paddingTop: 10 },
  celebrity: {
    marginTop: 12,
    paddingTop: 20,
    paddingHorizontal: 10,
    backgroundColor: colors.lightBlue,
  },
  card: { marginHorizontal: 10, marginBottom: 20 },
  shaded: { backgroundColor: colors.favTeamBG },
});
