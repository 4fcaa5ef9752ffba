/*
 * Pins down what the helpers of `TeamScope` make of each group, of a single team and of no choice
 * at all. Each row of the table runs through all four functions, so a new scope needs one more
 * row.
 */
import type { Team } from '../../types/records';
import { breakingNewsOf, scopeLabel, teamNewsOf, zonesOf, type TeamScope } from './TeamScope';

const anchors = {
  name: 'Port Alder Anchors',
  sportsdata_team_code: 'PAA',
  sportsdata_global_team_id: 'global-7',
} as Team;

// Groups are sent with a number as their code, a team with its own code as text. Only the team
// fills the team column, and its zone type and heading stay empty.
test.each<[TeamScope, string, string, number | string, string, string, string]>([
  // scope, button, name and code for breaking news, team and name for fan zones, page title
  ['all', 'All Teams', 'All Teams', 1, '', 'All Teams', 'All Teams'],
  ['mine', 'My Teams', 'My Teams', 2, '', 'My Teams', 'My Teams'],
  ['top25', 'Top 25', 'top_25', 3, '', 'top_25', 'Top 25'],
  ['d1', 'All of D1', 'all_of_d1', 4, '', 'all_of_d1', 'All Of D1'],
  [anchors, 'Port Alder Anchors', 'Port Alder Anchors', 'PAA', 'global-7', '', ''],
])('%s', (scope, label, teamNames, teamCodes, team, zoneType, heading) => {
  expect(scopeLabel(scope)).toBe(label);
  expect(breakingNewsOf(scope)).toEqual({ teamNames, teamCodes });
  expect(zonesOf(scope)).toEqual({ channel_id: team, zoneType });
  const teamName = scope === anchors ? anchors.name : undefined;
  expect(teamNewsOf(scope)).toEqual({ team, zoneType, heading, teamName });
});

// `toEqual` ignores undefined properties, so `teamName` may be missing or undefined here.
test('before a choice there is no team to name, and no scope is sent', () => {
  expect(scopeLabel()).toBe('Select a Team');
  expect(zonesOf()).toEqual({ channel_id: '', zoneType: '' });
  expect(teamNewsOf()).toEqual({ team: '', zoneType: '', heading: '' });
});
