import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { configureStore } from '../../../store';
import type { Team } from '../../../types/records';
import { useZoneForm } from './useZoneForm';

const said = { name: ' Row Z', description: 'Far up.', privacy: 'Private' };

const mockSend = jest.fn();
const mockZone = { _id: 'z', ...said };
jest.mock('../../../api/client', () => {
  const send = async (address: string, body: object) => {
    mockSend(address.split('/zone/')[1], body);
    return { data: { status: 1 } };
  };
  const get = async () => ({ data: { data: { result: { zoneDetail: mockZone } } } });
  return { api: { post: send, patch: send, get } };
});

const teamOf = (name: string) =>
  ({ _id: name, name, sportsdata_global_team_id: `global-${name}` }) as Team;
const owls = teamOf('Owls');
const typed = { chosenName: said.name, chosenDesc: said.description, chosenPrivacy: 'Private' };

const open = (given: Parameters<typeof useZoneForm>[0]) => {
  const store = configureStore();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  return renderHook(() => useZoneForm(given, () => {}), { wrapper }).result;
};

test.each([
  [
    'a zone for a team',
    { chosenLeague: 'nfl', chosenTeam: owls },
    'create',
    { league: 'nfl', channel_id: 'global-Owls', channel_name: 'Owls', zone_type: 'Team' },
  ],
  [
    'a zone for all teams of a league',
    { chosenLeague: 'nba', isAllTeamSelected: true },
    'create',
    { league: 'nba', channel_id: '', channel_name: '', zone_type: 'All Teams' },
  ],
  ['a zone that changes', { zone_id: 'z' }, 'update-zone/z', {}],
])('what is sent of %s', async (_, given, address, sent) => {
  const zone = open({ ...typed, ...given });
  expect(zone.current.isComplete).toBe(true);
  act(() => void zone.current.form.submit());
  await waitFor(() => expect(mockSend).toHaveBeenLastCalledWith(address, { ...said, ...sent }));
});

test('of a zone that has been made nothing is left to save', async () => {
  const zone = open({ chosenLeague: 'nfl', chosenTeam: owls, chosenPrivacy: 'Public' });
  act(() => zone.current.form.write('name', said.name));
  act(() => zone.current.form.write('description', said.description));
  expect(zone.current.hasUnsaved).toBe(true);
  await act(async () => void zone.current.form.submit());
  expect(zone.current.form.isSending).toBe(false);
  expect(zone.current.hasUnsaved).toBe(false);
});

test('a team belongs to its league: the first one until another is chosen', () => {
  const zone = open(typed);
  act(() => zone.current.chooseTeam(owls));
  expect(zone.current.form.texts).toMatchObject({ league: 'NFL', team: 'Owls' });
  expect(zone.current.isComplete).toBe(true);
  act(() => zone.current.chooseTeam(undefined));
  expect(zone.current.isComplete).toBe(false);
});
