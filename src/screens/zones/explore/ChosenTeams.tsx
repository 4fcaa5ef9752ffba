/*
 * Draws a row for the chosen team or league, with a button that starts a fan zone and, for a
 * single team, one that leads to its live match. The scope decides what appears: a team object
 * brings both parts, 'all' leaves out the live button, and anything else draws no row. A guest who
 * presses the create button is asked to log in instead.
 */
import { StyleSheet, View } from 'react-native';

import { askToLogIn } from '../../../components/sheets/LoginPrompt';
import { Text } from '../../../components/Text';
import { Pressable } from '../../../platform/pressable';
import { openPage } from '../../../services/navigation';
import { useIsSignedIn } from '../../../store/hooks';
import { colors } from '../../../theme/colors';
import { font, fontSize } from '../../../theme/fonts';
import { Strings } from '../../../theme/strings';
import type { Team } from '../../../types/records';
import { scopeLabel, type TeamScope } from '../../sports/TeamScope';
import { useLiveMatch } from '../useLiveMatch';

type ChosenTeamsProps = { league: string; scope?: TeamScope };

/** What can be done for one team, or for a whole league: start a fan zone, and follow a live match. */
export function ChosenTeams({ league, scope }: ChosenTeamsProps) {
  const isSignedIn = useIsSignedIn();
  const team = typeof scope === 'object' ? scope : undefined;
  // Below this line the scope is either a team or 'all', which the label and `createZone` rely on.
  // The hook stands above it because hooks must run on every render, also on those that end here.
  if (!team && scope !== 'all') return null;

  // The league travels in lower case, 'NFL' as 'nfl'. For a whole league `chosenTeam` is undefined
  // and `isAllTeamSelected` is true, which makes the form leave out its team field.
  const createZone = () =>
    openPage('CreateFanzone', {
      chosenTeam: team,
      chosenLeague: league.toLowerCase(),
      isAllTeamSelected: scope === 'all',
    });

  return (
    <View style={styles.row}>
      <Text numberOfLines={2} style={styles.name}>
        {scopeLabel(scope)}
      </Text>
      {team && <LiveButton team={team} />}
      <Pressable
        role="button"
        onPress={isSignedIn ? createZone : () => askToLogIn()}
        style={[styles.button, styles.create]}
      >
        <Text style={styles.word}>{Strings.fanzone.createFanzone}</Text>
      </Pressable>
    </View>
  );
}

/** Leads to the match that a team is playing. Without one there is no button. */
function LiveButton({ team }: { team: Team }) {
  // The hook needs a team, and a hook can't be called conditionally. As a component of its own,
  // the button can be left out when there is no team.
  const matchId = useLiveMatch(team);
  if (!matchId) return null;
  return (
    <Pressable
      role="button"
      onPress={() => openPage('LiveMatchTracker', { matchId })}
      style={[styles.button, styles.live]}
    >
      <View style={styles.dot} />
      <Text style={styles.word}>LIVE</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 15,
    paddingBottom: 10,
  },
  name: { flex: 1, color: colors.black, fontFamily: font.semiBold, fontSize: fontSize.average },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: 34,
    paddingHorizontal: 14,
    borderRadius: 17,
  },
  create: { backgroundColor: colors.secondary },
  live: { backgroundColor: colors.primary },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.white },
  word: { color: colors.white, fontFamily: font.medium, fontSize: fontSize.small },
});
