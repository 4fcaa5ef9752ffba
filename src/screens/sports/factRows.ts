import type { PlayerFacts } from '../../types/records';

/** The table about an athlete: each label with its value, or "--" for what isn't known. */
export function factRows(facts: Partial<PlayerFacts>, now = new Date()) {
  // Without a number yet, a player is listed with this one.
  const jersey = facts.jersey_number === '00' ? '' : facts.jersey_number;
  return Object.entries({
    League: facts.sportsdata_league?.toUpperCase(),
    Team: facts.sportsdata_team_name,
    Position: facts.position,
    'Jersey Number': jersey,
    Age: ageOf(facts.dob, now),
    Weight: facts.weight,
    Height: facts.height,
    Experience: facts.sportsdata_experience,
  }).map(([label, value]) => [label, value ? String(value) : '--']);
}

/** In whole years. A day of birth comes as midnight in Greenwich. */
function ageOf(dob: string | undefined, now: Date) {
  const born = new Date(dob ?? '');
  const months = now.getMonth() - born.getUTCMonth();
  const isToCome = months < 0 || (months === 0 && now.getDate() < born.getUTCDate());
  return now.getFullYear() - born.getUTCFullYear() - Number(isToCome);
}
