/*
 * Serves the search for people, following, and the way from a teammate request to teammates. Lists
 * of people go through `listPeople`, which leaves out whom the viewer may not find, applies the
 * keyword and cuts the page. Following is kept on the follower's side and a request on the
 * asker's, while teammates are kept on both sides, so the handlers must change both together.
 * Requests and their notifications move together by way of `notify`, `putAway` and `settle`.
 */
import { apiEndpoints } from '../../src/config/endpoints';
import { memberRoutes, guestRoutes, pageOf, refuse, say } from '../http';
import { notify, putAway, settle } from '../notify';
import {
  asPlayer,
  asRow,
  asSuggestion,
  asTeam,
  hasWord,
  isThere,
  permissionsOf,
  personWith,
  seenPerson,
} from '../views';
import { people, type Person } from '../world';

/** Finding people, and what they are to each other. */

/** One page of some people: those whom the viewer may find, by a part of their name. */
export const listPeople = <Shown>(
  some: Person[],
  { keyword = '', ...query }: { page?: number; perPage?: number; keyword?: string },
  show: (person: Person, viewer?: Person) => Shown,
  viewer?: Person,
) => {
  // Filtered before the page is cut. The other way round, pages would come out short, or empty
  // while matches remained further on.
  const found = some.filter((person) => isThere(person, viewer) && hasWord(person, keyword));
  return pageOf(found, query, show, viewer);
};

const isFan = ({ role }: Person) => role === 'user';
/**
 * Gives a new array, so callers may sort it without disturbing the shared `people`. For a guest
 * nobody is left out.
 */
const othersThan = (viewer?: Person) => people.filter((person) => person !== viewer);

// Search

guestRoutes.post(apiEndpoints.searchAll, (query, viewer) => {
  const others = othersThan(viewer);
  const ofRole = (role: Person['role']) => others.filter((person) => person.role === role);
  // Goes out in two parts with different ids: people other than teams by `_id`, and the global
  // team ids of those that have one.
  const favourites = people.filter(({ _id }) => viewer?.favourites.has(_id));
  return {
    resultData: {
      user: listPeople(ofRole('user'), query, asRow, viewer),
      team: listPeople(ofRole('team'), query, asTeam, viewer),
      player: listPeople(ofRole('celebrity'), query, asPlayer, viewer),
    },
    favArray: favourites.filter(({ role }) => role !== 'team').map(({ _id }) => _id),
    userArray: favourites.flatMap((team) => team.sportsdata_global_team_id ?? []),
  };
});

memberRoutes.post(apiEndpoints.globalSearchTeammates, (query, viewer) => ({
  result: { data: listPeople(othersThan(viewer).filter(isFan), query, asRow, viewer) },
}));

/** For a mention: whom one knows comes first. The keyword brings its "@" along. */
memberRoutes.post(apiEndpoints.searchTeammates, ({ keyword, ...query }, viewer) => {
  const isKnown = ({ _id }: Person) => Number(viewer.teammates.has(_id));
  // Known people count 1 and others 0, so the difference puts the known first. The sort is stable,
  // which keeps the order of `people` within both groups.
  const others = othersThan(viewer).sort((one, other) => isKnown(other) - isKnown(one));
  return {
    result: listPeople(others, { ...query, keyword: keyword.replace('@', '') }, asRow, viewer),
  };
});

memberRoutes.post(apiEndpoints.listTeammatesSuggestion, (query, viewer) => {
  const strangers = othersThan(viewer).filter(
    (person) => isFan(person) && !viewer.teammates.has(person._id),
  );
  // Teammates of both: if the person has a, b and c, and the viewer has b, c and d, the result is
  // 2.
  const inCommon = (person: Person) =>
    [...person.teammates].filter((id) => viewer.teammates.has(id)).length;
  // Most teammates in common first. This has to happen before `listPeople` cuts the page, or only
  // the page itself would be in order.
  strangers.sort((one, other) => inCommon(other) - inCommon(one));
  return { suggestions: listPeople(strangers, query, asSuggestion, viewer) };
});

// Following

/** Those whom the viewer can find, so that every count is that of the list behind it. */
export const followersOf = ({ _id }: Person, viewer?: Person) =>
  people.filter((person) => person.following.has(_id) && isThere(person, viewer));
/**
 * The other direction needs no search through everybody's sets: the person's own `following` has
 * the ids. Going through `people` drops ids without an account.
 */
export const followedBy = ({ following }: Person, viewer?: Person) =>
  people.filter((person) => following.has(person._id) && isThere(person, viewer));

// Followers and followed differ only in their addresses and in `find`, so one loop registers the
// list and the search for both.
for (const [list, search, find] of [
  [apiEndpoints.followersList, apiEndpoints.searchFollowersList, followersOf],
  [apiEndpoints.followingList, apiEndpoints.searchFollowingList, followedBy],
] as const) {
  memberRoutes.post(list, ({ user, ...query }, viewer) => {
    const found = find(seenPerson(user, viewer), viewer);
    // `count` is taken before the keyword and the page, so it stays the same from page to page.
    return { result: listPeople(found, query, asRow, viewer), count: found.length };
  });
  memberRoutes.post(search, ({ user, searchText: keyword, ...query }, viewer) => ({
    result: listPeople(find(seenPerson(user, viewer)), { ...query, keyword }, asRow, viewer),
  }));
}

memberRoutes.post(apiEndpoints.followUser, ({ user }, viewer) => {
  const person = personWith(user);
  if (person === viewer || !isThere(person, viewer)) refuse('You can’t follow this person.');
  // Asked before the id is added, so that following somebody twice tells them once.
  if (!viewer.following.has(user)) notify(person, 'follow', viewer, viewer._id);
  viewer.following.add(user);
  return say(`You follow ${person.display_name} now.`);
});
memberRoutes.post(apiEndpoints.userUnFollow, ({ user }, viewer) => {
  // Unlike following, this doesn't ask whether the person can still be found, so one can let go of
  // somebody who has since gone out of sight.
  viewer.following.delete(user);
  return say(`You no longer follow ${personWith(user).display_name}.`);
});

// Teammates. "{name}" in a message is the app's to fill in.

export const teammatesOf = ({ teammates }: Person) =>
  people.filter(({ _id }) => teammates.has(_id));

memberRoutes.post(apiEndpoints.listTeammates, ({ user, ...query }, viewer) => {
  const owner = seenPerson(user, viewer);
  const permission = permissionsOf(owner, viewer);
  // Where the owner keeps teammates private the list is empty, and the permission sent along says
  // why.
  const teammates = permission.teammates ? teammatesOf(owner) : [];
  return { result: { teammatesUsers: listPeople(teammates, query, asRow, viewer) }, permission };
});

memberRoutes.post(apiEndpoints.fetchUserIncomingTeammatesRequests, (query, viewer) => {
  // A request is noted only with the one who asks, so the incoming ones are found by looking
  // through everybody.
  const asking = people.filter(({ asked }) => asked.has(viewer._id));
  return { result: listPeople(asking, query, asRow, viewer) };
});
memberRoutes.post(apiEndpoints.fetchUserSentTeammatesRequests, (query, viewer) => {
  const asked = people.filter(({ _id }) => viewer.asked.has(_id));
  return { result: listPeople(asked, query, asRow, viewer) };
});

memberRoutes.post(apiEndpoints.sendTeammateReq, ({ user }, viewer) => {
  const person = personWith(user);
  if (person === viewer || !isThere(person, viewer)) refuse('You can’t ask this person.');
  if (viewer.teammates.has(user)) refuse('You are teammates already.');
  if (viewer.asked.has(user)) refuse('You have asked already.');
  // With this check two people don't have requests open to each other at once: the second is sent
  // to answer the first.
  if (person.asked.has(viewer._id)) refuse('This person has asked you. Have a look!');
  viewer.asked.add(user);
  notify(person, 'request', viewer, viewer._id);
  return say('Teammate request sent to');
});

memberRoutes.post(apiEndpoints.cancelTeammateReq, ({ userId }, viewer) => {
  // `delete` tells whether there was a request, so the check and the removal are one step.
  if (!viewer.asked.delete(userId)) refuse('There is no request to cancel.');
  // Names the same person, kind and id as the `notify` call that went with the request.
  putAway(personWith(userId), 'request', viewer._id);
  return say('You no longer ask {name}.');
});

/** Takes the request off the table, or refuses when there is none. */
function answer(user: string, viewer: Person, outcome: 'accepted' | 'unwanted') {
  const person = personWith(user);
  if (!person.asked.delete(viewer._id)) {
    // The notification may outlast the request, for instance on a second tap. It is put away
    // before `refuse`, because nothing after that call runs.
    putAway(viewer, 'request', user);
    refuse('This request has been answered or taken back.');
  }
  settle(viewer, 'request', user, outcome);
  return person;
}
memberRoutes.post(apiEndpoints.acceptTeammateReq, ({ user }, viewer) => {
  // Comes first, since it refuses when there is no open request. Accepting without one would make
  // teammates of people who never asked.
  const person = answer(user, viewer, 'accepted');
  // Both sides get the other's id. With one alone, the two would see different lists of teammates.
  person.teammates.add(viewer._id);
  viewer.teammates.add(user);
  notify(person, 'accepted', viewer, viewer._id);
  return say('You and {name} are teammates now.');
});
memberRoutes.post(apiEndpoints.rejectTeammateReq, ({ user }, viewer) => {
  answer(user, viewer, 'unwanted');
  return say('You have turned {name} down.');
});

memberRoutes.post(apiEndpoints.removeTeammate, ({ user }, viewer) => {
  // The viewer's side decides whether they were teammates, and the other side is cleared only
  // after that.
  if (!viewer.teammates.delete(user)) refuse('You are no teammates.');
  personWith(user).teammates.delete(viewer._id);
  return say('You and {name} are no longer teammates.');
});
