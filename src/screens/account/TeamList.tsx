/*
 * Turns league trees into a sectioned list of teams that can be ticked. Conferences become the
 * sections and divisions the items, and a division draws its teams as checkbox rows. The list
 * keeps no selection of its own: the picked teams come in as a prop and are reduced to a set of
 * ids, against which the rows are checked. A press hands the whole team back to the parent, whose
 * next render shows the change.
 */
import { SectionList, StyleSheet, View } from 'react-native';

import { Avatar } from '../../components/Avatar';
import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Image } from '../../platform/image';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { disc } from '../../theme/styles';
import type { Id, LeagueTeamTree } from '../../types/records';

/**
 * Taken from the tree's own type by index, so a change to the records' shape reaches the list and
 * its rows without a second definition to keep in step.
 */
type Division = LeagueTeamTree['conferences'][number]['divisions'][number];
export type LeagueTeam = Division['teams'][number];

type TeamListProps = {
  trees: LeagueTeamTree[];
  /**
   * Whole teams, though the list compares them by id alone. A team may be picked here without
   * being in the trees now shown.
   */
  picked: LeagueTeam[];
  onPress: (team: LeagueTeam) => void;
};

const byName = (one: { name: string }, other: { name: string }) =>
  one.name.localeCompare(other.name);

/** Teams to pick, by conference and division. */
export function TeamList({ trees, picked, onPress }: TeamListProps) {
  // Sorting works on a copy, because sort() reorders in place and the trees belong to the caller.
  // The key joins the tree's id and the conference's, so conferences of two trees may share an id
  // without clashing. Divisions without teams are dropped, which spares an empty frame.
  const conferences = trees.flatMap((tree) =>
    [...tree.conferences].sort(byName).map(({ id, name, divisions }) => ({
      key: `${tree._id} ${id}`,
      name,
      data: divisions.filter(({ teams }) => teams.length > 0),
    })),
  );
  // Built once per render, so that a row finds its state by one lookup instead of a walk through
  // all the picked teams.
  const pickedIds = new Set(picked.map(({ id }) => id));

  // SectionList puts the section's key before the item's, so a division's name has to be unique
  // within its conference only. With "handled", a tap on a row counts while the keyboard is open,
  // instead of just closing it.
  return (
    <SectionList
      sections={conferences}
      keyExtractor={(division) => division.name}
      extraData={picked}
      stickySectionHeadersEnabled={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
      renderSectionHeader={({ section }) => <Text style={styles.conference}>{section.name}</Text>}
      renderItem={({ item }) => (
        <RenderDivisionItem division={item} pickedIds={pickedIds} onPress={onPress} />
      )}
      ListEmptyComponent={
        <ListEmptyComponent
          icon="teamIcon"
          iconSize={{ width: 120, height: 120 }}
          title="Oh no! No teams found."
        />
      }
    />
  );
}

type DivisionProps = {
  division: Division;
  pickedIds: Set<Id>;
  onPress: (team: LeagueTeam) => void;
};

/**
 * Sorts a copy of the teams for the same reason as the conferences, and binds the team to the
 * press, so that a row needs to know nothing of the selection.
 */
const RenderDivisionItem = ({ division, pickedIds, onPress }: DivisionProps) => (
  <View style={styles.division}>
    <Text style={styles.divisionName}>{division.name}</Text>
    {[...division.teams].sort(byName).map((team) => (
      <TeamRow
        key={team.id}
        team={team}
        isPicked={pickedIds.has(team.id)}
        onPress={() => onPress(team)}
      />
    ))}
  </View>
);

/**
 * The whole row is one checkbox, named by the team. The logo therefore has an empty alt text, and
 * a team without a logo gets an avatar made from its name.
 */
const TeamRow = ({
  team,
  isPicked,
  onPress,
}: {
  team: LeagueTeam;
  isPicked: boolean;
  onPress: () => void;
}) => (
  <Pressable
    role="checkbox"
    aria-checked={isPicked}
    aria-label={team.name}
    onPress={onPress}
    style={[styles.team, isPicked && styles.picked]}
  >
    <View style={[styles.box, isPicked && styles.checkedBox]}>
      {isPicked ? <SvgImage icon="blueCheck" width={18} height={18} /> : null}
    </View>
    <View style={styles.logo}>
      {team.logo ? (
        <Image source={team.logo} contentFit="contain" style={styles.logoPicture} alt="" />
      ) : (
        <Avatar title={team.name} size={40} />
      )}
    </View>
    <Text numberOfLines={1} style={styles.teamName}>
      {team.name}
    </Text>
  </Pressable>
);

/**
 * The tick fills the box exactly: 20 wide less a border of 1 on both sides leaves 18, the size of
 * the icon.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, padding: 20, paddingTop: 5 },
  conference: {
    marginTop: 15,
    color: colors.black4,
    fontFamily: font.bold,
    fontSize: fontSize.medium,
    textTransform: 'uppercase',
  },
  division: {
    marginTop: 10,
    padding: 10,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.borderLine,
  },
  divisionName: {
    margin: 5,
    color: colors.pickerLabel,
    fontFamily: font.semiBold,
    fontSize: fontSize.small,
    textTransform: 'uppercase',
  },
  team: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 8 },
  picked: { borderRadius: 10, backgroundColor: colors.lightBlue },
  box: {
    width: 20,
    height: 20,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.mediumGray,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  checkedBox: { borderColor: colors.blueDark, backgroundColor: colors.blueDark },
  logo: { ...disc(40), backgroundColor: colors.white, boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)' },
  logoPicture: { width: '60%', height: '60%' },
  teamName: { flex: 1, color: colors.black4, fontFamily: font.bold, fontSize: fontSize.medium },
});
