/*
 * Offers accounts as checkbox tiles in a two-column paged list. Each page comes from the caller's
 * `getRows`, gets the caller's `role` put on its rows, and is reported to the relations store
 * before the list receives it. Which accounts are picked is kept in the caller's `picks`; a tile
 * reads it and toggles it, and holds no state of its own. A tile looks chosen when it is picked or
 * already a favourite, and in the second case it can't be pressed.
 */
import { StyleSheet, View } from 'react-native';

import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { PagedList } from '../../components/lists/PagedList';
import { usePagedList } from '../../components/lists/usePagedList';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import type { Selection } from '../../components/useSelection';
import { Pressable } from '../../platform/pressable';
import { useExpectPeople, useRelation } from '../../store/relations';
import { colors } from '../../theme/colors';
import { useWidth } from '../../theme/designFrame';
import { font, fontSize } from '../../theme/fonts';
import type { Id, Player, Team } from '../../types/records';
import { AccountPicture } from './AccountPicture';
import { Waiting, type WaitingProps } from './Chips';
import { idInLists } from './useFavourite';

export type Account = Team | Player;

type PickGridProps = WaitingProps & {
  title?: string;
  role: 'team' | 'celebrity';
  getRows: (page: number) => Promise<Account[]>;
  /** Whatever chooses the rows. */
  filter?: string;
  picks: Selection<Account>;
  /** Favourites already: they show as chosen, and stay. */
  held?: Id[];
};

/** Teams or players to pick, in two columns. */
export function PickGrid({ title, role, getRows, filter, picks, held, onWait }: PickGridProps) {
  const expect = useExpectPeople();
  const list = usePagedList(
    async (page) => {
      // `expect` is called before the request starts, and the function it returns only once the
      // rows are there, so keep the two on either side of the await.
      const arrived = expect();
      // The rows are copied, not changed, and `role` comes last so that it wins over one a row
      // brings along. The store and the list get the same copies.
      const rows = (await getRows(page)).map((row) => ({ ...row, role }));
      arrived(rows);
      // No page is called the last one here, not even an empty one, so finding the end is left to
      // `usePagedList`.
      return { rows, last: false };
    },
    { filter },
  );
  // The heading waits for the first rows, so it never stands over the placeholder or the empty
  // message.
  return (
    <>
      {title && list.rows.length > 0 && (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      )}
      <PagedList
        {...list}
        numColumns={2}
        contentContainerStyle={styles.grid}
        placeholder={<Waiting onWait={onWait} />}
        empty={
          <ListEmptyComponent
            icon="feedEmpty"
            title={role === 'team' ? 'No Teams Found' : 'No Players Found'}
          />
        }
        renderRow={(account) => (
          <Tile
            account={account}
            isPicked={picks.isPicked(account)}
            held={held}
            onPress={() => picks.toggle(account)}
          />
        )}
      />
    </>
  );
}

type TileProps = Pick<PickGridProps, 'held'> & {
  account: Account;
  isPicked: boolean;
  onPress: () => void;
};

function Tile({ account, isPicked, held, onPress }: TileProps) {
  const { name } = account;
  // With a width of 390 the picture is 130 across, and the tint gets a radius of 65, which makes
  // it a circle.
  const size = useWidth() / 3;
  // Undefined where no `held` list is given, false where the list lacks this account.
  const is_favourite = held?.includes(idInLists(account));
  // The relation store has the last word on whether this is a favourite. The check of `held` keeps
  // favourites pressable in grids that were given no list; an empty list does count as given.
  const isHeld = useRelation({ ...account, is_favourite }).is_favourite && held !== undefined;
  const isChosen = isPicked || isHeld;
  return (
    <Pressable
      role="checkbox"
      aria-checked={isChosen}
      aria-label={isHeld ? `${name}, in your favorites` : name}
      disabled={isHeld}
      onPress={onPress}
      style={[styles.tile, isPicked && styles.picked]}
    >
      <View aria-hidden>
        <AccountPicture account={account} size={size} />
        {isPicked && <View style={[styles.tint, { borderRadius: size / 2 }]} />}
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {isChosen && (
        <View style={styles.tick}>
          <SvgImage icon="roundedRedTick" width={22} height={22} />
        </View>
      )}
      {isHeld && <View style={styles.held} />}
    </Pressable>
  );
}

/**
 * `held` covers the whole tile and is cut to its round corners by the tile's `overflow`. `tint`
 * covers only the view around the picture, so it brings its own radius.
 */
const styles = StyleSheet.create({
  title: {
    marginHorizontal: 20,
    marginBottom: 10,
    color: colors.black4,
    fontFamily: font.bold,
    fontSize: fontSize.medium,
  },
  grid: { paddingHorizontal: 15, paddingBottom: 10 },
  tile: {
    marginHorizontal: 5,
    marginBottom: 10,
    padding: 10,
    alignItems: 'center',
    gap: 8,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.mediumGray,
    overflow: 'hidden',
  },
  picked: { borderColor: colors.primary },
  tint: {
    ...StyleSheet.absoluteFill,
    backgroundColor: colors.primary,
    opacity: 0.3,
  },
  name: { color: colors.black4, fontFamily: font.semiBold, fontSize: fontSize.average },
  tick: {
    position: 'absolute',
    top: 8,
    right: 8,
    borderRadius: 11,
    backgroundColor: colors.white,
  },
  held: { ...StyleSheet.absoluteFill, backgroundColor: colors.black, opacity: 0.2 },
});
