import { apiEndpoints } from '../../src/config/endpoints';
import type { Id, SignedInUser } from '../../src/types/records';
import type { SignIn } from '../../src/types/requests';
import { leaveAllChats } from '../chat/backend';
import { memberRoutes, publicRoutes, refuse, say } from '../http';
import { putAway } from '../notify';
import { makeTokens, ownerOfRefreshToken } from '../tokens';
import { asRow, personWith } from '../views';
import {
  athletics,
  entries,
  invitations,
  people,
  posts,
  reels,
  allComments,
  tasks,
  zones,
  type Person,
  type Post,
} from '../world';
import { newPerson } from '../world/makePeople';
import { clearPending, leave } from './zonePeople';

/** Getting in, and everything that is one's own affair. */

export const withEmail = (email = '') =>
  people.find((person) => person.email === email.trim().toLowerCase());

publicRoutes.get(apiEndpoints.fetchCSRFToken, () => ({ csrfToken: 'only-for-development' }));

// In and out

const signedInUser = (person: Person): SignedInUser => ({
  id: person._id,
  username: person.username,
  name: person.name,
  display_name: person.display_name,
  email: person.email,
  picture: person.picture,
  country: person.country,
  role: person.role,
  status: person.status,
  verified: person.verified,
  first_time_login: person.first_time_login,
  official_zone_id: person.official_zone_id,
  jersey_name: person.jersey_name,
});

export const signIn = (person: Person): SignIn => ({
  response: { token: makeTokens(person._id), user: signedInUser(person) },
});

function register(email: string, name: string, facts: Partial<Person> = {}) {
  const wanted = email.split('@')[0].replace(/[^\w-]/g, '');
  const isTaken = people.some(({ username }) => username === wanted);
  const person = newPerson({
    username: isTaken ? `${wanted}-${people.length}` : wanted,
    name,
    display_name: '',
    email,
    first_time_login: 1,
    ...facts,
  });
  people.push(person);
  return person;
}

publicRoutes.post(apiEndpoints.login, ({ email, password }) => {
  const person = withEmail(email);
  if (!person || person.password !== password) refuse('Incorrect email or password.', 401);
  if (person.isUnderReview) refuse('We are still looking at your page. We’ll write to you.', 403);
  return signIn(person);
});

publicRoutes.post(apiEndpoints.signupwithsocialmedia, ({ email, name, socialToken }) => {
  if (!email || !socialToken) refuse('That account didn’t tell us who you are.', 401);
  return signIn(withEmail(email) ?? register(email.toLowerCase(), name));
});

publicRoutes.post(apiEndpoints.emailExists, ({ email }) => ({ result: !withEmail(email) }));

publicRoutes.post(
  apiEndpoints.register,
  ({ email, name, password, role, verify, display_name = '' }) => {
    if (!/^\S+@\S+$/.test(email ?? '') || !name || !password) refuse('Something is missing.');
    if (withEmail(email)) refuse('This email address has an account already.', 409);
    const isUnderReview = verify === '1';
    register(email.toLowerCase(), name, { password, role, display_name, isUnderReview });
    return say(
      isUnderReview
        ? 'Thank you! We’ll have a look at your page and write to you.'
        : 'Welcome to Varno! You can log in now.',
    );
  },
);

publicRoutes.post(apiEndpoints.forgotPassword, ({ email }) => {
  if (!withEmail(email)) refuse('There is no account with this email address.', 404);
  console.log(`Mail to ${email}: "Here is your link to a new password."`);
  return say('A link to a new password is on its way to you.');
});

publicRoutes.post(apiEndpoints.refreshToken, refresh);
// The client of requests with an own address refreshes on version 1.
publicRoutes.post<void, ReturnType<typeof refresh>>('/auth/refresh-token', refresh);

function refresh(_sent: void, _viewer: unknown, { query }: { query: unknown }) {
  const { email, refreshToken } = query as { email?: string; refreshToken?: string };
  const person = ownerOfRefreshToken(refreshToken);
  if (!person || person.email !== email) refuse('Please log in again.', 401);
  return { response: makeTokens(person._id) };
}

publicRoutes.post(apiEndpoints.logout, () => say('Logged out.'));

// The first minutes

const isNameTaken = (name: string, viewer?: Person) =>
  people.some(
    (other) => other !== viewer && other.display_name.toLowerCase() === name.trim().toLowerCase(),
  );

/** Refuses a name that the viewer can't have. */
export function checkName(name: string, viewer: Person) {
  if (!/^[\w-]{3,20}$/.test(name)) refuse('Please choose another user name.');
  if (isNameTaken(name, viewer)) refuse('Somebody else has just taken this name.', 409);
}

// Whoever applies for a page asks, too.
publicRoutes.post(apiEndpoints.userNameAvailable, ({ display_name }, viewer) => ({
  result: !isNameTaken(display_name, viewer),
}));

memberRoutes.post(
  apiEndpoints.completeProfile,
  ({ display_name, jersey_name, jersey_number }, viewer) => {
    checkName(display_name, viewer);
    Object.assign(viewer, { display_name, jersey_name, jersey_number, first_time_login: 0 });
    return say('Your jersey is ready.');
  },
);

// Settings

memberRoutes.post(apiEndpoints.changePassword, ({ oldPassword, newPassword }, viewer) => {
  if (viewer.password !== oldPassword) refuse('Your old password is a different one.');
  if (!newPassword) refuse('The new password is missing.');
  viewer.password = newPassword;
  return say('Your password has been changed.');
});

memberRoutes.get(apiEndpoints.getPrivacySettings, (_query, viewer) => ({ result: viewer.privacy }));
memberRoutes.post(apiEndpoints.updatePrivacySettings, (sent, viewer) => {
  if (!sent.general) refuse('These are no privacy settings.');
  viewer.privacy = sent;
  return say('Privacy settings saved.');
});

memberRoutes.get(apiEndpoints.getNotificationStatusApi, (_query, viewer) => ({
  result: { block: viewer.isLeftInPeace },
}));
memberRoutes.post(apiEndpoints.blockNotification, ({ blockvalue }, viewer) => {
  viewer.isLeftInPeace = blockvalue;
  return say('Saved.');
});

memberRoutes.post(apiEndpoints.blockedUsers, (_sent, viewer) => ({
  result: [...viewer.blocked].map((id) => asRow(personWith(id), viewer)),
}));

memberRoutes.post(apiEndpoints.blockUser, ({ user }, viewer) => {
  const person = personWith(user);
  if (person === viewer) refuse('You can’t block yourself.');
  viewer.blocked.add(person._id);
  part(viewer, person);
  // Unseen, they would read on there, and in its chat.
  for (const zone of zonesOf(viewer)) leave(zone, person, viewer);
  return say(`${person.display_name} is blocked.`);
});

memberRoutes.post(apiEndpoints.unblockUser, ({ user }, viewer) => {
  if (!viewer.blocked.delete(user)) refuse('You haven’t blocked this person.');
  return say(`${personWith(user).display_name} is no longer blocked.`);
});

const zonesOf = ({ _id }: Person) => zones.filter(({ owner_id }) => owner_id === _id);

/** Ends whatever the two had with each other. */
function part(one: Person, other: Person) {
  for (const [person, partner] of [
    [one, other],
    [other, one],
  ]) {
    const { _id } = partner;
    [person.teammates, person.asked, person.following].forEach((ids) => ids.delete(_id));
    putAway(person, 'request', _id);
    for (const zone of zonesOf(person)) clearPending(zone, partner);
  }
}

// A break, and the end

memberRoutes.post(apiEndpoints.deactivateAccount, (_sent, viewer) => {
  viewer.status = 0;
  return say('Your account is asleep. Log in to wake it up.');
});

publicRoutes.post(apiEndpoints.reactivateAccount, (_sent, viewer) => {
  if (!viewer) refuse('Your session has expired.', 401);
  viewer.status = 1;
  return say('Welcome back!');
});

memberRoutes.post(apiEndpoints.deleteAccount, (_sent, viewer) => {
  const keep = <Row>(rows: Row[], isKept: (row: Row) => boolean) =>
    rows.splice(0, Infinity, ...rows.filter(isKept));
  const isOther = (id?: Id) => id !== viewer._id;

  leaveAllChats(viewer);
  keep(people, ({ _id }) => isOther(_id));
  keep(zones, ({ owner_id }) => isOther(owner_id));
  // Without its zone, what was posted in a private one would be open to everybody.
  const isInLostZone = ({ zone }: Post) => zone && !zones.some(({ _id }) => _id === zone);
  keep(posts, (post) => isOther(post.author) && !isInLostZone(post));
  keep(reels, ({ author }) => isOther(author));
  keep(allComments, ({ author }) => isOther(author));
  keep(entries, ({ owner }) => isOther(owner));
  keep(athletics, ({ owner }) => isOther(owner));
  keep(tasks, ({ owner }) => isOther(owner));
  keep(invitations, ({ from_id, to }) => isOther(from_id) && isOther(to));
  for (const person of people) {
    part(person, viewer);
    person.blocked.delete(viewer._id);
    keep(person.notifications, ({ created_user }) => isOther(created_user));
  }
  for (const { reactions } of [...posts, ...reels]) reactions.delete(viewer._id);
  for (const { likes } of allComments) likes.delete(viewer._id);
  for (const { reports } of [...posts, ...zones]) keep(reports, ({ by }) => isOther(by));
  for (const zone of zones) {
    zone.followers = zone.followers.filter(isOther);
    zone.follow_requests = zone.follow_requests.filter(isOther);
    zone.favouriteOf.delete(viewer._id);
  }
  return say('Your account and all that was in it are gone.');
});
