/*
 * Shows the pills for league, team and division above the zones and news that they select.
 * `useExplore` holds the choice and both lists; a pill reports a new choice through `choose`, and
 * the lists come back down as props. `choose` replaces the whole choice, so the pills for team and
 * division must spread the old one, while the league pill leaves it out on purpose.
 */
import { StyleSheet, View } from 'react-native';

import { getDivisionListAPI } from '../../../api/zones';
import { usePagedList } from '../../../components/lists/usePagedList';
import { Choice } from '../../../components/sheets/Choice';
import { result } from '../../../store/request';
import { Strings } from '../../../theme/strings';
import { SelectTeam } from '../../sports/SelectTeam';
import { leagues, scopeLabel } from '../../sports/TeamScope';
import { ChosenTeams } from './ChosenTeams';
import { TeamNewsFanzoneList } from './TeamNewsFanzoneList';
import { useExplore } from './useExplore';

const leagueOptions = leagues.map((value) => ({ value }));

/** Fan zones to find, by league, team and, for colleges, division. */
export function FindTeam() {
  const { chosen, choose, zones, news } = useExplore();
  const { league, scope, division } = chosen;
  // Matches by prefix, so each league whose name begins with 'NCAA' gets the division pill.
  const isOfColleges = league.startsWith('NCAA');

  // The key below changes with league, team or division, which mounts the list anew and so puts it
  // at its top. The rows survive this because they live in `useExplore`, above the list. A missing
  // division counts as an empty string in the key.
  return (
    <>
      <View style={styles.pills}>
        <Choice
          title={Strings.createFanZone.selectLeague}
          options={leagueOptions}
          chosen={league}
          // Another league has other teams and divisions. The same one again takes back what was chosen in it.
          onChoose={(league) => choose({ league })}
          containerStyle={[styles.pill, styles.league]}
        />
        <SelectTeam
          league={league}
          chosen={scope}
          onChoose={(scope) => choose({ ...chosen, scope })}
          containerStyle={styles.pill}
        />
        {isOfColleges && (
          <SelectDivision
            league={league}
            chosen={division}
            onChoose={(division) => choose({ ...chosen, division })}
          />
        )}
      </View>
      <ChosenTeams league={league} scope={scope} />
      <TeamNewsFanzoneList
        // Another choice is read from its top.
        key={[league, scopeLabel(scope), division].join()}
        league={league}
        scope={scope}
        zones={zones}
        news={news}
      />
    </>
  );
}

/**
 * A label for the picker and not a division. Outside `SelectDivision` the same choice is
 * undefined: that shows as this label, and picking the label hands undefined back, so the words
 * never reach the query for zones.
 */
const ALL = 'All Division';

type SelectDivisionProps = {
  league: string;
  chosen?: string;
  onChoose: (division?: string) => void;
};

function SelectDivision({ league, chosen = ALL, onChoose }: SelectDivisionProps) {
  // One answer holds all the divisions, hence `last: true` and no use of a page number. As long as
  // there are no rows, the picker still offers 'All Division'.
  const divisions = usePagedList(
    async () => {
      const rows = result(await getDivisionListAPI({ league: league.toLowerCase() }));
      return { rows, last: true };
    },
    { filter: league },
  );
  return (
    <Choice
      title={Strings.fanzone.selectDivision}
      options={[ALL, ...divisions.rows.map(({ name }) => name)].map((value) => ({ value }))}
      chosen={chosen}
      onChoose={(name) => onChoose(name === ALL ? undefined : name)}
      containerStyle={styles.pill}
    />
  );
}

const styles = StyleSheet.create({
  // On a narrow phone three of them take two lines.
  pills: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 10,
    paddingHorizontal: 15,
    paddingVertical: 10,
  },
  // A longer word gets more of the room.
  pill: { flexGrow: 1, flexShrink: 1, height: 40 },
  league: { flexShrink: 0 },
});
