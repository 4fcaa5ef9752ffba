import { apiEndpoints } from '../../src/config/endpoints';
import { on, onOrGuest, pageOf, refuse, say } from '../http';
import { putAway, notify } from '../notify';
import {
  asPlayer,
  asRow,
  asSuggestion,
  asTeam,
  hasWord,
  isThere,
  permissionsOf,
  personWith,
} from '../views';
import { people, type Person } from '../world';

/** Finding people, and what they are to each other. */

const isFan = ({ role }: Person) => role === 'user';
const othersFor = (viewer?: Person) =>
  people.filter((person) => person !== viewer && isThere(person, viewer));

// Search

onOrGuest.post(apiEndpoints.searchAll, ({ keyword, ...query }, viewer) => {
  const found = othersFor(viewer).filter((person) => hasWord(person, keyword));
  const ofRole = (role: Person['role']) => found.filter((person) => person.role === role);
  const favourites = people.filter(({ _id }) => viewer?.favourites.has(_id));
  return {
    resultData: {
      user: pageOf(ofRole('user'), query, asRow, viewer),
      team: pageOf(ofRole('team'), query, asTeam, viewer),
      player: pageOf(ofRole('celebrity'), query, asPlayer, viewer),
    },
    favArray: favourites.filter(({ role }) => role !== 'team').map(({ _id }) => _id),
    userArray: favourites.flatMap((team) => team.sportsdata_global_team_id ?? []),
  };
});

on.post(apiEndpoints.globalSearchTeammates, ({ keyword, ...query }, viewer) => {
  const found = othersFor(viewer).filter((person) => isFan(person) && hasWord(person, keyword));
  return { result: { data: pageOf(found, query, asRow, viewer) } };
});

/** For a mention: whom one knows comes first. The keyword brings its "@" along. */
on.post(apiEndpoints.searchTeammates, ({ keyword, ...query }, viewer) => {
  const found = othersFor(viewer).filter((person) => hasWord(person, keyword.replace('@', '')));
  const isKnown = ({ _id }: Person) => Number(viewer.teammates.has(_id));
  found.sort((one, other) => isKnown(other) - isKnown(one));
  return { result: pageOf(found, query, asRow, viewer) };
});

on.post(apiEndpoints.listTeammatesSuggestion, (query, viewer) => {
  const strangers = othersFor(viewer).filter(
    (person) => isFan(person) && !viewer.teammates.has(person._id),
  );
  const inCommon = (person: Person) =>
    [...person.teammates].filter((id) => viewer.teammates.has(id)).length;
  strangers.sort((one, other) => inCommon(other) - inCommon(one));
  return { suggestions: pageOf(strangers, query, asSuggestion, viewer) };
});

// Following

export const followersOf = ({ _id }: Person) =>
  people.filter(({ following }) => following.has(_id));
const followedBy = ({ following }: Person) => people.filter(({ _id }) => following.has(_id));

for (const [list, search, find] of [
  [apiEndpoints.followersList, apiEndpoints.searchFollowersList, followersOf],
  [apiEndpoints.followingList, apiEndpoints.searchFollowingList, followedBy],
] as const) {
  on.post(list, ({ user, ...query }, viewer) => {
    const found = find(personWith(user)).filter((person) => isThere(person, viewer));
    return { result: pageOf(found, query, asRow, viewer), count: found.length };
  });
  on.post(search, ({ user, searchText, ...query }, viewer) => {
    const found = find(personWith(user)).filter(
      (person) => isThere(person, viewer) && hasWord(person, searchText),
    );
    return { result: pageOf(found, query, asRow, viewer) };
  });
}

on.post(apiEndpoints.followUser, ({ user }, viewer) => {
  const person = personWith(user);
  if (person === viewer || !isThere(person, viewer)) refuse('You can’t follow this person.');
  if (!viewer.following.has(user)) notify(person, 'follow', viewer, viewer._id);
  viewer.following.add(user);
  return say(`You follow ${person.display_name} now.`);
});
on.post(apiEndpoints.userUnFollow, ({ user }, viewer) => {
  viewer.following.delete(user);
  return say(`You no longer follow ${personWith(user).display_name}.`);
});

// Teammates. "{name}" in a message is the app's to fill in.

on.post(apiEndpoints.listTeammates, ({ user, ...query }, viewer) => {
  const owner = personWith(user);
  const permission = permissionsOf(owner, viewer);
  const teammates = permission.teammates
    ? people.filter((person) => owner.teammates.has(person._id) && isThere(person, viewer))
    : [];
  return { result: { teammatesUsers: pageOf(teammates, query, asRow, viewer) }, permission };
});

on.post(apiEndpoints.fetchUserIncomingTeammatesRequests, (query, viewer) => {
  const asking = othersFor(viewer).filter(({ asked }) => asked.has(viewer._id));
  return { result: pageOf(asking, query, asRow, viewer) };
});
on.post(apiEndpoints.fetchUserSentTeammatesRequests, (query, viewer) => {
  const asked = othersFor(viewer).filter(({ _id }) => viewer.asked.has(_id));
  return { result: pageOf(asked, query, asRow, viewer) };
});

on.post(apiEndpoints.sendTeammateReq, ({ user }, viewer) => {
  const person = personWith(user);
  if (person === viewer || !isThere(person, viewer)) refuse('You can’t ask this person.');
  if (viewer.teammates.has(user)) refuse('You are teammates already.');
  if (viewer.asked.has(user)) refuse('You have asked already.');
  if (person.asked.has(viewer._id)) refuse('This person has asked you. Have a look!');
  viewer.asked.add(user);
  notify(person, 'request', viewer, viewer._id);
  return say('Teammate request sent to');
});

on.post(apiEndpoints.cancelTeammateReq, ({ userId }, viewer) => {
  if (!viewer.asked.delete(userId)) refuse('There is no request to cancel.');
  putAway(personWith(userId), 'request', viewer._id);
  return say('You no longer ask {name}.');
});

/** Takes the request off the table, or refuses when there is none. */
function answer(user: string, viewer: Person) {
  const person = personWith(user);
  if (!person.asked.delete(viewer._id)) refuse('This request has been taken back.');
  putAway(viewer, 'request', user);
  return person;
}
on.post(apiEndpoints.acceptTeammateReq, ({ user }, viewer) => {
  const person = answer(user, viewer);
  person.teammates.add(viewer._id);
  viewer.teammates.add(user);
  notify(person, 'accepted', viewer, viewer._id);
  return say('You and {name} are teammates now.');
});
on.post(apiEndpoints.rejectTeammateReq, ({ user }, viewer) => {
  answer(user, viewer);
  return say('You have turned {name} down.');
});

on.post(apiEndpoints.removeTeammate, ({ user }, viewer) => {
  if (!viewer.teammates.delete(user)) refuse('You are no teammates.');
  personWith(user).teammates.delete(viewer._id);
  return say('You and {name} are no longer teammates.');
});
