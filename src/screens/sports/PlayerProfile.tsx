/*
 * Shows an athlete's head, favourite button and table of facts above a list of news, all from the
 * player in the route. `usePlayer` loads the facts and the news side by side, driven by the paged
 * list, so trying again repeats both. The profile request also reports the user to the relations
 * store, from which the button reads whether this is a favourite. Until the facts are settled, the
 * table shows grey bars and the button may show that it is loading.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedButton, blueOutline } from '../../components/AnimatedButton';
import { usePagedList } from '../../components/lists/usePagedList';
import { BetaAlertView, type BetaAlertHandle } from '../../components/sheets/BetaAlertView';
import { askToLogIn } from '../../components/sheets/LoginPrompt';
import { Text } from '../../components/Text';
import { useAsyncAction } from '../../components/useAsyncAction';
import { showErrorMessage } from '../../services/snackbar';
import { useRequest, useIsSignedIn, useUserId } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import { useExpectPeople, useRelation } from '../../store/relations';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import type { Player, PlayerFacts } from '../../types/records';
import type { ScreenProps } from '../../types/screens';
import { NewsList } from '../news/NewsList';
import { AccountHead } from './AccountHead';
import { askToRemove } from './askToRemove';
import { factRows } from './factRows';
import { useFavouriteStep } from './useFavourite';

/** An athlete: what is known about them, and the news of their league. */
export function PlayerProfile({ route }: ScreenProps<'PlayerProfile'>) {
  const player = route.params.playerProfileData;
  const { facts, news } = usePlayer(player);
  const { bottom } = useSafeAreaInsets();
  // The heading for the news stays while they load, and goes when loading ends without rows, be it
  // empty or failed.
  const hasNews = news.rows.length > 0 || news.state === 'loading';

  // `factRows` gets an empty object while the facts are on their way, so the labels can stand
  // before the values do.
  const header = (
    <>
      <AccountHead account={player}>
        <FavouriteButton player={player} isKnown={Boolean(facts)} />
      </AccountHead>
      <View style={styles.facts}>
        {factRows(facts ?? {}).map(([label, value], index) => (
          <View key={label} style={[styles.fact, index % 2 === 0 && styles.shaded]}>
            <Text style={[styles.text, styles.label]}>{label}</Text>
            {facts ? (
              <Text style={[styles.text, styles.value]}>{value}</Text>
            ) : (
              <View style={styles.awaited} />
            )}
          </View>
        ))}
      </View>
      {hasNews && (
        <Text role="heading" style={styles.heading}>
          Breaking News
        </Text>
      )}
    </>
  );
  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <NewsList news={news} header={header} />
    </View>
  );
}

/** The facts are empty where there are none, and missing while they are on their way. */
function usePlayer({ username, sportsdata_league: league }: Player) {
  const ask = useRequest();
  const expect = useExpectPeople();
  const [facts, setFacts] = useState<Partial<PlayerFacts>>();

  // The two requests have to follow each other: the profile found by `username` holds the id that
  // the details are asked with. Without that id the second request is skipped and no facts are set
  // here. The user is reported in between, so failing details can't keep it from the store.
  const getFacts = async () => {
    const arrived = expect();
    const { result } = await ask(lockerRoomActions.fetchProfileInfo, username);
    arrived([result.user]);
    const player = result.user.sportsdata_player_id;
    const found = player && (await ask(lockerRoomActions.getPlayerDetail, { player, league }));
    if (found) setFacts(found[0]);
  };

  // Facts are started first but not awaited, so they don't hold up the news. The news are those of
  // the league, in a single page of up to 70.
  const getPage = async () => {
    // `finally` runs after success and failure alike. The default in the updater turns missing
    // facts into `{}` and leaves found ones as they are, which ends the waiting without wiping
    // anything. A failure still passes through to `request`.
    const request = getFacts().finally(() => setFacts((known = {}) => known));
    // When the news are lost as well, "Try again" says enough, and brings both.
    request.catch(() => {});
    const query = { page: 1, perPage: 70, sportLeague: league };
    const rows = await ask(lockerRoomActions.getNewsForUser, query);
    // Reached only when the news have arrived, so a failure of the facts is then shown by itself.
    // It works even if `request` failed long before, since a promise keeps its outcome.
    request.catch(showErrorMessage);
    return { rows, last: true };
  };
  // Who has just logged in may have this favourite already.
  return { facts, news: usePagedList(getPage, { filter: useUserId() }) };
}

type FavouriteButtonProps = {
  player: Player;
  /** The server has said whether this is a favourite, or can't. */
  isKnown: boolean;
};

function FavouriteButton({ player, isKnown }: FavouriteButtonProps) {
  const isSignedIn = useIsSignedIn();
  const { is_favourite: isFavourite } = useRelation(player);
  const takeStep = useFavouriteStep({ ...player, role: 'celebrity' })!;
  const { run, isRunning } = useAsyncAction();
  const question = useRef<BetaAlertHandle>(null);

  // An unknown relation counts as not yet a favourite, so pressing adds. Removing only opens the
  // question, and the step runs from its callback. Only adding returns what `run` gives; asking
  // and logging in return false.
  const press = () => {
    if (isSignedIn && !isFavourite) return run(() => takeStep('add'));
    if (isSignedIn) askToRemove(question.current, player, () => run(() => takeStep('remove')));
    else askToLogIn();
    // Whoever says no may press again at once.
    return false;
  };

  // Someone signed in sees the button loading while the relation is undefined and the facts are
  // unsettled. Facts of `{}` are truthy, so the wait ends even when nothing was found or the
  // request failed.
  return (
    <View style={styles.favourite}>
      <AnimatedButton
        title={isFavourite ? 'Remove from Favorites' : 'Add To Favorites'}
        {...blueOutline}
        height={35}
        borderRadius={30}
        isLoading={isRunning || (isSignedIn && !isKnown && isFavourite === undefined)}
        onPress={press}
      />
      <BetaAlertView ref={question} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  favourite: { width: 220, marginTop: 5 },
  facts: {
    margin: 20,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.white,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.2)',
  },
  fact: { flexDirection: 'row' },
  shaded: { backgroundColor: colors.lightBlue },
  text: {
    paddingHorizontal: 12,
    paddingVertical: 10,
    color: colors.black,
    fontFamily: font.regular,
    fontSize: fontSize.normal,
  },
  label: { width: 122, borderRightWidth: 1, borderColor: colors.borderColor },
  value: { flex: 1, minWidth: 0 },
  awaited: {
    alignSelf: 'center',
    width: 90,
    height: 10,
    marginLeft: 12,
    borderRadius: 5,
    backgroundColor: colors.lightGray,
  },
  heading: {
    marginHorizontal: 20,
    marginBottom: 10,
    color: colors.black,
    fontFamily: font.bold,
    fontSize: fontSize.large,
  },
});
