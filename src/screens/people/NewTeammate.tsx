/*
 * Lists people the viewer might add as teammates, each with the one button that fits how the two
 * stand. Without a keyword `usePeople` pages through the suggestions, with one through the search.
 * Suggestions already in the store go along as `known`, which `PeopleList` shows while it waits
 * and below a search without a hit.
 */
import { isLastPage } from '../../services/records';
import { useRequest, useStore } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import { searchActions } from '../../store/search';
import { useStanding, useStillSet } from '../../store/relations';
import { Strings } from '../../theme/strings';
import type { RelationFlags, UserRow } from '../../types/records';
import { PeopleList } from './PeopleList';
import { StepButtons, type StepButton } from './StepButtons';
import { usePeople } from './usePeople';

const PER_PAGE = 10;

/** Fewer letters fit nearly everybody. */
const fromThreeLetters = (typed: string) => (typed.trim().length > 2 ? typed : '');

/**
 * The entry without a `flag` is for a person with none of the three relations above it.
 */
const steps: (StepButton & { flag?: keyof RelationFlags })[] = [
  {
    flag: 'is_teammate_request_sent',
    step: 'cancel',
    title: 'Cancel Request',
    told: 'Teammate request cancelled',
  },
  { flag: 'is_teammate_request_received', step: 'accept', title: 'Accept Request' },
  { flag: 'is_teammate', step: 'remove', title: 'Remove Teammate' },
  { step: 'add', title: Strings.addTeammate },
];

/** Whom one may know, and everybody else by a search. */
export function NewTeammate() {
  const ask = useRequest();
  // The home plate has asked for the first ones.
  const known = useStillSet(useStore(({ lockerRoom }) => lockerRoom.teammateSuggestionList));
  const list = usePeople(
    async (page, keyword) => {
      const query = { page, perPage: PER_PAGE };
      // `fromThreeLetters` empties a short text: 'ab ' trims to two letters and stays with the
      // suggestions, while 'abc' searches.
      if (!keyword) {
        const { suggestions } = await ask(lockerRoomActions.getTeammateSuggestionList, query);
        // `last` is false whatever the length of the page, unlike in the search below, which
        // judges by the count of rows.
        return { rows: suggestions, last: false };
      }
      const { resultData } = await ask(searchActions.searchAllTeammate, { keyword, ...query });
      const rows = resultData.user;
      return { rows, last: isLastPage(rows, PER_PAGE) };
    },
    { asks: fromThreeLetters },
  );

  return (
    <PeopleList
      {...list}
      searchFor={Strings.searchForPeople}
      nobody=""
      nobodyFound={Strings.noResult}
      known={known}
      canInvite
      hasBothNames
      hasWholeNames
      renderEnd={(person) => <NextStep person={person} />}
    />
  );
}

/**
 * `useStanding` is a hook, so each row needs a component in which to call it; `renderEnd` is a
 * plain callback.
 */
const NextStep = ({ person }: { person: UserRow }) => (
  <StepButtons person={person} steps={[useStanding(person, steps)]} width={125} />
);
