/*
 * Lets the user choose a team, or a group of teams, by a pill that opens a dialog with radio rows.
 * The choice itself belongs to the caller: it comes in as `chosen` and goes out through
 * `onChoose`, while only the open dialog and the typed search are kept here. `TeamWindow` can also
 * be used alone, and without `onChooseGroup` it offers single teams. The list is loaded for one
 * league and search term at a time.
 */
import { useState, type ComponentProps } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { DropDownIconButton } from '../../components/Buttons';
import { RadioRing } from '../../components/CheckBoxes';
import { PagedList } from '../../components/lists/PagedList';
import { SearchBar, searchTermOf } from '../../components/lists/SearchBars';
import { usePagedList } from '../../components/lists/usePagedList';
import { CardWindow } from '../../components/sheets/CardWindow';
import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { useRequest, useIsSignedIn } from '../../store/hooks';
import { leagueTeamsActions } from '../../store/leagueTeams';
import { colors } from '../../theme/colors';
import { Dimension } from '../../theme/designFrame';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { Team } from '../../types/records';
import { ALL_LEAGUES, scopeLabel, teamGroups, type TeamScope } from './TeamScope';

type SelectTeamProps = {
  /** As `leagues` has it, or all of them. */
  league: string;
  /**
   * Missing until something is chosen; the pill then asks for a team, and no row is marked.
   */
  chosen?: TeamScope;
  /** Also told when the chosen one is tapped again. */
  onChoose: (scope: TeamScope) => void;
} & Pick<ComponentProps<typeof DropDownIconButton>, 'containerStyle'>;

/** Whose news and fan zones are shown: a pill says it, and opens the dialog with the teams of the league. */
export function SelectTeam({ league, chosen, onChoose, containerStyle }: SelectTeamProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // Serves teams and groups alike, since a scope can be either. The dialog is closed first, also
  // when the choice stays the same.
  const choose = (scope: TeamScope) => {
    close();
    onChoose(scope);
  };

  return (
    <>
      <DropDownIconButton
        hasIcon={false}
        title={scopeLabel(chosen)}
        onPress={() => setIsOpen(true)}
        containerStyle={containerStyle}
      />
      <TeamWindow
        isShown={isOpen}
        close={close}
        league={league}
        chosen={chosen}
        onChoose={choose}
        onChooseGroup={choose}
      />
    </>
  );
}

type TeamsProps = Pick<SelectTeamProps, 'league' | 'chosen'> & {
  onChoose: (team: Team) => void;
  /** Without it there are single teams only. */
  onChooseGroup?: (group: keyof typeof teamGroups) => void;
};

/**
 * Whatever is not about the window itself is passed on to `Teams` as it is.
 */
type TeamWindowProps = TeamsProps & { isShown: boolean; close: () => void };

/** The dialog with the teams of a league. */
export const TeamWindow = ({ isShown, close, ...teams }: TeamWindowProps) => (
  <CardWindow isShown={isShown} title={Strings.selectATeam} close={close}>
    <Teams {...teams} />
  </CardWindow>
);

/** What there is to choose. It is asked for when the dialog opens: few people do that, and it is long. */
function Teams({ league, chosen, onChoose, onChooseGroup }: TeamsProps) {
  const ask = useRequest();
  const isSignedIn = useIsSignedIn();
  const [typed, setTyped] = useState('');
  const canSearch = league !== ALL_LEAGUES;
  // Across all leagues there is no search bar, so text typed earlier must not narrow the list
  // unseen.
  const searchTerm = canSearch ? searchTermOf(typed) : '';
  const teams = usePagedList(
    async () => {
      // One request brings up to 2000 teams, and `last: true` below tells the list not to ask for
      // more. The filter joins league and term, as in `NCAAMB duke`, so that a change of either
      // makes it a different list.
      const query = { page: 1, perPage: 2000, searchTerm, league };
      const { result } = await ask(leagueTeamsActions.getLeagueTeams, query);
      return { rows: result, last: true };
    },
    { filter: `${league} ${searchTerm}` },
  );

  // One builder for both kinds of row: a string is the key of a group, an object is a team. Ids
  // are compared, not objects, so a chosen team stays marked when a new search brings it as a
  // fresh object. With nothing chosen the comparison is against undefined, which no group key
  // equals.
  const row = (scope: TeamScope, label: string) => (
    <TeamRow
      label={label}
      isChosen={idOf(scope) === idOf(chosen)}
      onPress={() => (typeof scope === 'string' ? onChooseGroup?.(scope) : onChoose(scope))}
    />
  );
  // The groups depend on who asks and on the league, not on the search term. "Mine" needs someone
  // signed in, and the last two exist for one league only. Without `onChooseGroup` there is no
  // header at all.
  const groups = onChooseGroup && (
    <>
      {isSignedIn && row('mine', teamGroups.mine.label)}
      {row('all', teamGroups.all.label)}
      {league === 'NCAAMB' && (
        <>
          {row('top25', teamGroups.top25.heading)}
          {row('d1', teamGroups.d1.heading)}
        </>
      )}
    </>
  );

  // The search bar stands outside the list, so it stays in place while results are replaced. The
  // message about missing teams appears only within a league; across all leagues the empty text
  // has no words.
  return (
    <>
      {canSearch && (
        <View style={styles.search}>
          <SearchBar
            placeholder={Strings.searchForATeam}
            value={typed}
            onChangeText={setTyped}
            onClear={() => setTyped('')}
          />
        </View>
      )}
      <View role="radiogroup" aria-label={Strings.selectATeam} style={styles.teams}>
        <PagedList
          {...teams}
          contentContainerStyle={styles.rows}
          header={groups}
          renderRow={(team) => row(team, team.name)}
          placeholder={
            <ActivityIndicator
              aria-label="Loading"
              color={colors.secondary}
              style={styles.spinner}
            />
          }
          empty={<Text style={styles.nobody}>{league !== ALL_LEAGUES && 'No teams found.'}</Text>}
        />
      </View>
    </>
  );
}

/** A team comes anew with each list, so it is known by its id. */
const idOf = (scope?: TeamScope) => (typeof scope === 'object' ? scope._id : scope);

type TeamRowProps = { label: string; isChosen: boolean; onPress: () => void };

/**
 * A row holds no state: the mark comes from `isChosen`, and pressing a marked row calls `onPress`
 * again.
 */
const TeamRow = ({ label, isChosen, onPress }: TeamRowProps) => (
  <Pressable
    role="radio"
    aria-label={label}
    aria-checked={isChosen}
    onPress={onPress}
    style={styles.row}
  >
    <RadioRing
      isChosen={isChosen}
      color={colors.secondary}
      ringColor={isChosen ? colors.secondary : colors.black}
    />
    <Text numberOfLines={2} style={styles.label}>
      {label}
    </Text>
  </Pressable>
);

/**
 * `flexShrink` lets the list give way where the dialog has less room than half the height.
 */
const styles = StyleSheet.create({
  search: { paddingHorizontal: 15, paddingBottom: 6 },
  // As high with few teams as with many: it keeps its place while one types.
  teams: { flexShrink: 1, height: Dimension.height / 2 },
  rows: { paddingBottom: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 20,
    paddingVertical: 6,
  },
  label: { flex: 1, color: colors.black3, fontFamily: font.medium, fontSize: fontSize.average },
  spinner: { marginTop: 20 },
  nobody: {
    textAlign: 'center',
    color: colors.pickerLabel,
    fontFamily: font.regular,
    fontSize: fontSize.average,
  },
});
