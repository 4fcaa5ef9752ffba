import { useState } from 'react';

import { fanzoneDetails } from '../../../api/zones';
import { openPage } from '../../../services/navigation';
import { fanzoneActions } from '../../../store/fanzone';
import { useRequest } from '../../../store/hooks';
import { result } from '../../../store/request';
import type { FanZone, Id, League, Team } from '../../../types/records';
import type { MainPages } from '../../../types/routes';
import { useForm } from '../../account/useForm';
import { leagues } from '../../sports/TeamScope';

type Field = 'league' | 'team' | 'privacy' | 'name' | 'description';

export const textsOf = ({ privacy, name, description = '' }: FanZone) => ({
  privacy,
  name,
  description,
});

/** What a fan zone says of itself by now. */
export const readZone = async (zone_id: Id) =>
  textsOf(result(await fanzoneDetails(zone_id)).zoneDetail as FanZone);

/** What is said of a new fan zone, or of one that changes, and the way to send it. */
export function useZoneForm(given: MainPages['CreateFanzone'] = {}, goBack: () => void) {
  const { zone_id, isAllTeamSelected } = given;
  const ask = useRequest();
  const [picked, setPicked] = useState<Team>();
  const teamNamed = (name: string) =>
    [picked, given.chosenTeam].find((team) => team?.name === name);

  const needed: Field[] = ['privacy', 'name', 'description'];
  if (!zone_id) needed.push('league');
  if (!zone_id && !isAllTeamSelected) needed.push('team');
  const isComplete = (texts: Record<Field, string>) =>
    needed.every((name) => texts[name].trim() !== '');

  // What is picked comes first: "next" leads only to what is typed.
  const start: Record<Field, string> = {
    league: given.chosenLeague?.toUpperCase() ?? '',
    team: given.chosenTeam?.name ?? '',
    privacy: given.chosenPrivacy ?? '',
    name: given.chosenName ?? '',
    description: given.chosenDesc ?? '',
  };
  const form = useForm(
    start,
    (texts) => ({ status: isComplete(texts) }),
    async (texts, { giveUp }) => {
      const { name, description, league } = texts;
      const team = teamNamed(texts.team);
      const said = { name, description, privacy: texts.privacy as FanZone['privacy'] };
      if (zone_id) {
        try {
          await ask(fanzoneActions.editFanzone, { zone_id, ...said });
        } catch (failure) {
          return giveUp(failure, () => {});
        }
        return goBack;
      }
      await ask(fanzoneActions.createFanzone, {
        ...said,
        league: league.toLowerCase() as League,
        channel_id: team?.sportsdata_global_team_id ?? '',
        channel_name: team?.name ?? '',
        zone_type: isAllTeamSelected ? 'All Teams' : 'Team',
      });
      return goBack;
    },
    zone_id
      ? {
          place: `zone ${zone_id}`,
          what: 'Your fan zone wasn’t changed.',
          readLatest: async () => ({ ...start, ...(await readZone(zone_id)) }),
        }
      : {
          place: 'new zone',
          // The next one may be for another team.
          keeps: ['privacy', 'name', 'description'],
          what: 'Your fan zone wasn’t created.',
          reopen: ({ league, team }) =>
            openPage('CreateFanzone', {
              isAllTeamSelected,
              chosenLeague: league,
              chosenTeam: teamNamed(team),
            }),
        },
  );
  const chooseTeam = (next?: Team) => {
    setPicked(next);
    form.write('team', next?.name ?? '');
    // Until a league is chosen, these are the teams of the first.
    if (next && !form.texts.league) form.write('league', leagues[0]);
  };
  // Of a new zone, what was merely picked is soon picked again.
  const missed: Field[] = zone_id ? ['name', 'description', 'privacy'] : ['name', 'description'];
  const safe = form.sent ?? start;
  return {
    form,
    isComplete: isComplete(form.texts),
    hasUnsaved: missed.some((name) => form.texts[name] !== safe[name]),
    team: teamNamed(form.texts.team),
    chooseTeam,
  };
}
