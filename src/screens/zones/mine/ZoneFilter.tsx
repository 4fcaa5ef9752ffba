/*
 * Draws the sheet in which a league or a team is ticked to narrow down a list of zones. It holds
 * no choice itself: a tap hands a whole new `TeamFilter` to `onTick`, and the caller passes it
 * back as `ticked`. Nothing reaches the list until the caller's `apply` or `clear` runs. The
 * ticked league also decides which teams are offered.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { AnimatedButton } from '../../../components/AnimatedButton';
import { usePagedList } from '../../../components/lists/usePagedList';
import { Text } from '../../../components/Text';
import { colors } from '../../../theme/colors';
import { font, fontSize } from '../../../theme/fonts';
import { Strings } from '../../../theme/strings';
import type { Id } from '../../../types/records';
import { leagues } from '../../sports/TeamScope';
import { FilterSheet, Ticks, ticksHeight } from './FilterSheet';

type Team = { _id: Id; name?: string; league: string };
/** One team, all of a league, or neither. */
type TeamFilter = { league: string; channel_id: Id };
/**
 * Serves as the starting choice and as what clearing goes back to, so the caller can spread it
 * into its query like any other choice.
 */
export const ALL_TEAMS: TeamFilter = { league: '', channel_id: '' };

// The server writes them small.
const leagueOptions = leagues.map((label) => ({ value: label.toLowerCase(), label }));

type ZoneFilterProps = {
  isOpen: boolean;
  close: () => void;
  /** The teams that the zones belong to. */
  getTeams: () => Promise<Team[]>;
  /**
   * Kept by the caller, so the ticks outlast the closing of the sheet and can differ from what the
   * list is filtered by.
   */
  ticked: TeamFilter;
  /**
   * Gets both fields, as the new value replaces the old one and isn't merged into it.
   */
  onTick: (ticked: TeamFilter) => void;
  apply: () => void;
  clear: () => void;
};

/** Asks whose fan zones the list shall show. */
export function ZoneFilter({
  isOpen,
  close,
  getTeams,
  ticked,
  onTick,
  apply,
  clear,
}: ZoneFilterProps) {
  // Tapping what is ticked unticks it. Another league also drops the team, which might not belong
  // to it: from league "nba" with team 7, a tap on "nfl" gives "nfl" and no team. Tapping a team
  // leaves the league as it is.
  const { league, channel_id } = ticked;
  // They are there before the sheet is, and follow what is created or followed on other pages.
  const teams = usePagedList(async () => ({ rows: await getTeams(), last: true }), {
    renewOnFocus: true,
  });
  // Teams without a name can't be shown and are left out. The leagues are compared exactly, so a
  // ticked "nba" matches a team whose league is "nba" but not one with "NBA"; this is why the
  // options carry small letters as their value.
  const offered = teams.rows.flatMap((team) =>
    team.name && (!league || team.league === league) ? [{ value: team._id, label: team.name }] : [],
  );

  // Apply needs at least one tick. Going back to all teams is left to Clear, which can be pressed
  // at any time.
  const hasTicks = Boolean(league || channel_id);
  const button = { height: 35, borderRadius: 30, textStyle: styles.buttonText };
  return (
    <FilterSheet
      isOpen={isOpen}
      close={close}
      buttons={
        <>
          <View style={styles.button}>
            <AnimatedButton
              {...button}
              title="Clear"
              btnType="secondary"
              btnColor={colors.white}
              onPress={clear}
            />
          </View>
          <View style={styles.button}>
            <AnimatedButton
              {...button}
              title="Apply"
              btnColor={hasTicks ? colors.primary : colors.mediumGray}
              borderColor={hasTicks ? colors.primary : colors.mediumGray}
              disabled={!hasTicks}
              onPress={apply}
            />
          </View>
        </>
      }
    >
      <Ticks
        title={Strings.createFanZone.selectLeague}
        columns={3}
        options={leagueOptions}
        ticked={league}
        onTick={(next) => onTick({ league: next === league ? '' : next, channel_id: '' })}
      />
      {/* The sheet stays as high as it is when a league leaves few of them. */}
      <View style={{ minHeight: ticksHeight(teams.rows.length, 2) }}>
        <Ticks
          title={Strings.createFanZone.selectTeam}
          columns={2}
          options={offered}
          ticked={channel_id}
          onTick={(next) => onTick({ league, channel_id: next === channel_id ? '' : next })}
          empty={
            teams.state === 'loading' ? (
              <ActivityIndicator aria-label="Loading" color={colors.secondary} />
            ) : (
              <Text style={styles.none}>No Teams Found</Text>
            )
          }
        />
      </View>
    </FilterSheet>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1 },
  buttonText: { fontSize: fontSize.average },
  none: {
    paddingVertical: 12,
    color: colors.pickerLabel,
    fontFamily: font.regular,
    fontSize: fontSize.average,
  },
});
