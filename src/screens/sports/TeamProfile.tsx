/*
 * Shows a team's head, its first players and its schedule on one scrolling page. The players are
 * loaded here, and the schedule is held back until that has ended one way or the other. The
 * schedule is a web page inside a frame that is made as high as the page says it is, so there is
 * no second scrolling area. Both parts link to a page of their own: the one for players gets the
 * rows already loaded, the one for games gets the team.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Failure } from '../../components/Failure';
import { HeaderBar } from '../../components/HeaderBar';
import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { usePagedList } from '../../components/lists/usePagedList';
import { Text } from '../../components/Text';
import { WebFrame, type WebFrameHandle } from '../../components/WebFrame';
import { Pressable } from '../../platform/pressable';
import { openPage } from '../../services/navigation';
import { useRequest } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import { useExpectPeople } from '../../store/relations';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { Strings } from '../../theme/strings';
import type { Team } from '../../types/records';
import type { ScreenProps } from '../../types/screens';
import { AccountHead } from './AccountHead';
import { PlayerGrid } from './PlayerGrid';
import { scheduleAddress } from './scheduleAddress';

/** So many players stand on the team's page; all of them on one of their own. */
const SHOWN = 10;

/** A team: its players, and its games. */
export function TeamProfile({ route }: ScreenProps<'TeamProfile'>) {
  const team = route.params.teamDetail;
  const { bottom } = useSafeAreaInsets();
  const players = usePlayers(team);
  // `rows` are all that were loaded, not just those shown. With 23 players the title says 23, ten
  // cards appear and the link hands on all 23; with exactly ten there is no link.
  const { rows, state } = players;

  // Players who come late would push the games away from under the reader's eyes.
  const [isSettled, setIsSettled] = useState(false);
  // Setting state while rendering makes React render again at once, and the check of `isSettled`
  // keeps that from going round for ever. A failure settles it too, so the games don't depend on
  // the players. It never goes back to false, so trying again leaves the schedule where it is.
  if (!isSettled && state !== 'loading') setIsSettled(true);

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={{ paddingBottom: bottom + 15 }}
    >
      <AccountHead account={team}>
        <Text style={styles.league}>{team.sportsdata_league}</Text>
      </AccountHead>

      <View style={styles.part}>
        <HeaderBar
          picture={Images.main.favPlayers}
          icon="favPlayerIcon"
          title={state === 'ready' ? `Players (${rows.length})` : 'Players'}
        />
        <View style={styles.players}>
          {state === 'loading' && <ActivityIndicator aria-label="Loading" color={colors.primary} />}
          {state === 'failed' && <Failure tryAgain={players.tryAgain} />}
          {state === 'ready' && rows.length === 0 && (
            <ListEmptyComponent icon="feedEmpty" title="No Players found" />
          )}
          <PlayerGrid players={rows.slice(0, SHOWN)} />
          {rows.length > SHOWN && (
            <Pressable
              role="link"
              aria-label="See all players"
              onPress={() => openPage('PlayersList', { profileDatas: rows })}
              style={styles.seeAllPlayers}
            >
              <Text style={styles.seeAll}>See All</Text>
            </Pressable>
          )}
        </View>
      </View>

      {isSettled && (
        <View style={styles.part}>
          <Schedule team={team} />
        </View>
      )}
    </ScrollView>
  );
}

/**
 * Loads one page of up to 50 players sorted by name. As `last: true` ends the list there, the
 * count in the title covers only what this request returned.
 */
function usePlayers({ sportsdata_global_team_id: id }: Team) {
  const ask = useRequest();
  const expect = useExpectPeople();
  return usePagedList(async () => {
    // As in `PickGrid`, taken before the request and called with the rows after it.
    const arrived = expect();
    const rows = await ask(lockerRoomActions.getPLayersByTeam, {
      teams: [id],
      excludes: [],
      page: 1,
      perPage: 50,
      sortBy: 'name',
      sortOrder: 1,
    });
    arrived(rows);
    return { rows, last: true };
  });
}

/** Lets a page say how high it is, now and whenever that changes. In a browser it has to say so by itself. */
const TELL_HEIGHT = `new ResizeObserver(() =>
  window.ReactNativeWebView?.postMessage(String(document.documentElement.scrollHeight))
).observe(document.body)`;

/** As high as all its games, so that the team's page alone scrolls. */
function Schedule({ team }: { team: Team }) {
  // Without an address there is neither a link nor a frame, only a line of text.
  const address = scheduleAddress(team);
  const page = useRef<WebFrameHandle>(null);
  // The height used until the page has reported its own.
  const [height, setHeight] = useState(180);
  // The height arrives as text: `1240` sets 1240. Text that doesn't start with a number gives NaN,
  // which is not above 0, so it is ignored like a zero and the last good height stays.
  const hear = (text: string) => {
    const told = parseInt(text, 10);
    if (told > 0) setHeight(told);
  };

  // The script is run on each load, because a newly loaded document has no observer yet. A
  // `ResizeObserver` also reports once when it starts observing, so the first height comes without
  // any change in size.
  return (
    <>
      <View>
        <HeaderBar picture={Images.main.favPlayers} icon="schedule" title="Schedule" />
        {address && (
          <Pressable
            role="link"
            aria-label="See the whole schedule"
            onPress={() => openPage('ScheduleList', { teamDetail: team })}
            style={styles.seeSchedule}
          >
            <Text style={[styles.seeAll, { color: colors.white }]}>See All</Text>
          </Pressable>
        )}
      </View>
      {address ? (
        <View style={{ height }}>
          <WebFrame
            ref={page}
            url={address}
            title="Team schedule"
            scrolls={false}
            onLoad={() => page.current?.run(TELL_HEIGHT)}
            onMessage={hear}
          />
        </View>
      ) : (
        <Text style={styles.noSchedule}>{Strings.noScheduleFound}</Text>
      )}
    </>
  );
}

/**
 * `minHeight` keeps the players' box from collapsing around the spinner or a message.
 * `seeSchedule` lies over the right end of the header bar, which is why both share a wrapping
 * view.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  league: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 5,
    overflow: 'hidden',
    textTransform: 'uppercase',
    color: colors.white,
    backgroundColor: colors.primary,
    fontFamily: font.semiBold,
    fontSize: fontSize.normal,
  },
  part: { marginTop: 20, marginHorizontal: 15 },
  players: {
    minHeight: 150,
    justifyContent: 'center',
    marginTop: 10,
    padding: 10,
    borderRadius: 10,
    backgroundColor: colors.lightBlue,
  },
  seeAllPlayers: { alignItems: 'center', justifyContent: 'center', height: 44, marginTop: 5 },
  seeSchedule: {
    position: 'absolute',
    right: 0,
    height: 40,
    justifyContent: 'center',
    paddingHorizontal: 12,
  },
  seeAll: { color: colors.secondary, fontFamily: font.semiBold, fontSize: fontSize.average },
  noSchedule: {
    marginVertical: 30,
    textAlign: 'center',
    color: colors.pickerLabel,
    fontFamily: font.regular,
    fontSize: fontSize.average,
  },
});
