/*
 * Loads and holds what a vote page shows: the bars that match a term, the ranking, and whether the
 * viewer has voted. One effect follows the term, the other the focus, the viewer and the count of
 * votes sent. When an effect runs again, its cleanup marks the earlier requests as outdated, so a
 * late answer can't replace a newer one.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { fetchUserDetails } from '../../api/people';
import {
  barListForVoteLeaderBoard,
  barSelectionVoteNow,
  listAndSearchBarListForVote,
} from '../../api/votes';
import { useUserId } from '../../store/hooks';
import { payload } from '../../store/request';
import type { Id, VoteCandidate } from '../../types/records';

/** What a lost request leaves as it was. */
const nothing = () => undefined;

/** The state of the vote. It is asked for anew whenever the page comes to the front, and after a vote. */
export function useVote(term: string) {
  const viewer = useUserId();
  const isInFront = useIsFocused();
  // Only there to run the second effect again: a vote that went through takes it from 0 to 1.
  const [votes, setVotes] = useState(0);
  // Undefined until a first search succeeds. Until then the hook returns an empty list and
  // `isComingSoon` as false.
  const [bars, setBars] = useState<{ found: VoteCandidate[]; isComingSoon: boolean }>();
  const [isSearched, setIsSearched] = useState(false);
  const [ranking, setRanking] = useState<VoteCandidate[]>([]);
  const [hasVoted, setHasVoted] = useState(false);
  const [isChecked, setIsChecked] = useState(false);

  useEffect(() => {
    // Each new term sends its own request. If the answer for "j" comes after the one for "jo",
    // this flag of the "j" run is already false and the answer is dropped.
    let isLatest = true;
    listAndSearchBarListForVote({ term, page: 1, perPage: 100 })
      .then(payload, nothing)
      .then((data) => {
        if (!isLatest) return;
        if (data) setBars({ found: data.result, isComingSoon: data.coming_soon });
        // Set after a lost request too: it says that a search has ended, not that it found
        // something.
        setIsSearched(true);
      });
    return () => void (isLatest = false);
  }, [term]);

  useEffect(() => {
    if (!isInFront) return;
    let isLatest = true;
    barListForVoteLeaderBoard()
      .then(payload, nothing)
      .then((data) => isLatest && data && setRanking(data.result));
    // A guest has no details to fetch. The resolved promise lets both cases go on through the same
    // steps, so `isChecked` is set for guests as well.
    const details = viewer ? fetchUserDetails().then(payload, nothing) : Promise.resolve(undefined);
    details.then((data) => {
      if (!isLatest) return;
      if (data) setHasVoted(data.user.has_voted === 1);
      setIsChecked(true);
    });
    return () => void (isLatest = false);
  }, [isInFront, viewer, votes]);

  return {
    bars: bars?.found ?? [],
    /** Nobody can vote yet. */
    isComingSoon: bars?.isComingSoon ?? false,
    isSearched,
    ranking,
    hasVoted,
    isChecked,
    // A failed request is swallowed here: the promise still resolves, but the count stays and
    // nothing is asked for again.
    voteFor: (votes_id: Id) =>
      barSelectionVoteNow({ votes_id }).then(() => setVotes((count) => count + 1), nothing),
  };
}
