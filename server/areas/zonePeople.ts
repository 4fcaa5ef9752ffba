/*
 * Moves people into and out of fan zones. The state is in each zone's `followers` and
 * `follow_requests` and in the shared `invitations`. Following, an admitted request and an
 * accepted invitation all end in `letIn`, which clears what is still open before it adds the
 * person to zone and chat; unfollowing and removal both go through `leave`. Notices are found
 * again by the id of their request or invitation, so whatever closes one of these also settles or
 * puts away its notice.
 */
import { randomUUID } from 'node:crypto';

import { apiEndpoints } from '../../src/config/endpoints';
import type { Id } from '../../src/types/records';
import { enterChat, leaveChat } from '../chat/backend';
import { memberRoutes, pageOf, refuse, say } from '../http';
import { notify, putAway, settle } from '../notify';
import { sendEvent } from '../socket';
import {
  asInvitation,
  asRow,
  isIn,
  isThere,
  mayEnter,
  ownZone,
  personWith,
  zoneWith,
} from '../views';
import { invitations, people, type Invitation, type Person, type Zone } from '../world';
import { requestId } from '../world/notifications';
import { listPeople, teammatesOf } from './people';

/** Who is in a fan zone, who asks to come in, and who is asked to. */

// Coming and going

/** Whoever comes in, by whichever way, has nothing open with the zone any more. */
function letIn(zone: Zone, person: Person) {
  // This comes before the membership check, so that a leftover request or invitation goes even
  // when the person is in already.
  clearPending(zone, person);
  // Without this, somebody who comes in twice would stand in `followers` twice.
  if (isIn(zone, person)) return;
  zone.followers.push(person._id);
  enterChat(zone, person);
}

/** The owner lets in somebody who has asked. */
export function admit(zone: Zone, person: Person, owner: Person) {
  // A request has no record of its own: its id is worked out from zone and person each time. The
  // answer is settled first, because `letIn` then hands the same id to `putAway`.
  settle(owner, 'zone request', requestId(zone._id, person._id), 'invitationAccepted', zone);
  letIn(zone, person);
  notify(person, 'letIn', owner, zone._id, zone);
}

/** Nobody keeps a favourite that they have left. */
export function leave(zone: Zone, person: Person, by = person) {
  // `by` is the person themselves unless another is named, as when the owner removes them; only
  // the chat is told of it.
  zone.followers = zone.followers.filter((id) => id !== person._id);
  zone.favouriteOf.delete(person._id);
  leaveChat(zone, person, by);
}

/** Takes back a request and an invitation that wait for an answer, and what tells of them. */
export function clearPending(zone: Zone, person: Person) {
  withdrawRequest(zone, person);
  withdrawInvitation(zone, person);
}

function withdrawRequest(zone: Zone, person: Person) {
  // Builds a new array instead of cutting from the old one, because a caller may be looping over
  // it, as happens when an owner opens a zone to everybody.
  zone.follow_requests = zone.follow_requests.filter((id) => id !== person._id);
  const owner = personWith(String(zone.owner_id));
  putAway(owner, 'zone request', requestId(zone._id, person._id));
}

function withdrawInvitation(zone: Zone, person: Person) {
  const index = invitations.findIndex(isOpenFor(zone._id, person._id));
  // Needed before the splice: an index of -1 would take out the last invitation in the list,
  // whoever it is for.
  if (index < 0) return;
  const [{ _id }] = invitations.splice(index, 1);
  putAway(person, 'zone invitation', _id);
}

/**
 * Answered invitations stay in the list but don't match here, so they never stand in the way of a
 * new one.
 */
const isOpenFor = (zone_id: Id, to: Id) => (one: Invitation) =>
  one.zone_id === zone_id && one.to === to && one.status === 'Pending';

// Following

/** A zone may be open to everybody, but not to whom its owner has blocked. */
function follow(zone: Zone, viewer: Person) {
  const owner = people.find(({ _id }) => _id === zone.owner_id);
  if (owner?.blocked.has(viewer._id)) refuse('You can’t follow this fan zone.', 403);
  letIn(zone, viewer);
}

memberRoutes.post(apiEndpoints.followFanzone, ({ zone_id }, viewer) => {
  const zone = zoneWith(zone_id);
  if (zone.privacy !== 'Public') refuse('Its owner has to let you in.', 403);
  follow(zone, viewer);
});

memberRoutes.post(apiEndpoints.unfollowFanzone, ({ zone_id }, viewer) => {
  leave(zoneWith(zone_id), viewer);
});

memberRoutes.post(apiEndpoints.followReqFanzone, ({ _id }, viewer) => {
  const zone = zoneWith(_id);
  if (isIn(zone, viewer)) refuse('You are in already.');
  // Meanwhile its owner may have opened it to everybody.
  if (zone.privacy === 'Public') return follow(zone, viewer);
  // Asking again is no error, but adds no second entry and sends the owner no second notice.
  if (zone.follow_requests.includes(viewer._id)) return;
  const owner = personWith(String(zone.owner_id));
  if (!isThere(owner, viewer)) refuse('You can’t ask its owner.', 403);
  zone.follow_requests.push(viewer._id);
  notify(owner, 'zoneRequest', viewer, requestId(_id, viewer._id), zone);
  sendEvent(owner._id, 'notificationAction', {
    activity: 'zone request',
    details: { zone_id: _id },
  });
});

memberRoutes.post(apiEndpoints.followReqCancelFanzone, ({ _id }, viewer) => {
  withdrawRequest(zoneWith(_id), viewer);
});

memberRoutes.post(apiEndpoints.getFollowerRequests, ({ zone_id }, viewer) => ({
  result: ownZone(zone_id, viewer).follow_requests.map((id) => {
    const { username, display_name, picture } = personWith(id);
    // The row's id is made just as it was for the owner's notice, so both point to the same
    // request.
    return {
      _id: requestId(zone_id, id),
      zone_id,
      req_user_id: id,
      req_user_name: display_name,
      req_user_username: username,
      req_user_image: picture,
    };
  }),
}));

// Who is in, and who may be asked to come

memberRoutes.post(
  apiEndpoints.zonesFollowers,
  ({ zone_id, searchTerm: keyword, ...query }, viewer) => {
    const zone = zoneWith(zone_id);
    if (!mayEnter(zone, viewer)) refuse('This fan zone is private.', 403);
    const { followers } = zone;
    // Going through `people` gives the members in the order of that list, not in the order in
    // which they joined.
    const members = people.filter(({ _id }) => followers.includes(_id));
    return { result: listPeople(members, { ...query, keyword }, asRow, viewer) };
  },
);

memberRoutes.post(apiEndpoints.zonesTeammates, ({ zone_id, ...query }, viewer) => {
  const zone = ownZone(zone_id, viewer);
  // Teammates who are in already, or have an open invitation, are still listed; the two flags tell
  // them apart.
  const asCandidate = (person: Person) => ({
    ...asRow(person, viewer),
    is_member: isIn(zone, person),
    received_invite: invitations.some(isOpenFor(zone_id, person._id)),
  });
  return { result: listPeople(teammatesOf(viewer), query, asCandidate, viewer) };
});

memberRoutes.post(apiEndpoints.removeZoneFollower, ({ zone_id, user_id }, viewer) => {
  const zone = ownZone(zone_id, viewer);
  const person = personWith(user_id);
  leave(zone, person, viewer);
  // They may have gone themselves, and been invited again since the owner looked.
  clearPending(zone, person);
  return say(`${person.display_name} has left the fan zone.`);
});

memberRoutes.post(apiEndpoints.zonesTeammateInvite, ({ zone_id, to_id }, viewer) => {
  const zone = ownZone(zone_id, viewer);
  if (!viewer.teammates.has(to_id)) refuse('You can invite your teammates only.', 403);
  const guest = personWith(to_id);
  if (isIn(zone, guest)) refuse(`${guest.display_name} is in already.`);
  // Keeps at most one open invitation for each zone and guest, which is why `withdrawInvitation`
  // can stop at the first it finds.
  if (invitations.some(isOpenFor(zone_id, to_id))) return;
  const _id = `invitation-${randomUUID()}`;
  invitations.unshift({ _id, zone_id, from_id: viewer._id, status: 'Pending', to: to_id });
  notify(guest, 'zoneInvitation', viewer, _id, zone);
});

memberRoutes.post(apiEndpoints.zonesCancelTeammateInvite, ({ zone_id, to_id }, viewer) => {
  withdrawInvitation(ownZone(zone_id, viewer), personWith(to_id));
});

// Answers

memberRoutes.post(apiEndpoints.fanzoneInvitesReceived, ({ type, ...query }, viewer) => {
  // `received` gives all of the viewer's invitations, answered or not. Any other type is compared
  // with the status in lower case, so `pending` finds those marked `Pending`.
  const found = invitations.filter(
    ({ to, status }) => to === viewer._id && (type === 'received' || type === status.toLowerCase()),
  );
  return { result: pageOf(found, query, asInvitation) };
});

memberRoutes.post(apiEndpoints.respondToInvitation, ({ operation, request_id }, viewer) => {
  const invitation = invitations.find(
    ({ _id, to, status }) => _id === request_id && to === viewer._id && status === 'Pending',
  );
  if (!invitation) {
    // The stale notice has to go before `refuse`, which ends the request.
    putAway(viewer, 'zone invitation', request_id);
    refuse('This invitation has been answered or taken back.', 404);
  }
  // Whatever is not `accept` counts as a no.
  const isAccepted = operation === 'accept';
  const zone = zoneWith(invitation.zone_id);
  // The status changes before `letIn`, whose clean-up takes pending invitations out of the list.
  // Still pending, this one would be removed there; as `Accepted` it stays and can be listed
  // later.
  invitation.status = isAccepted ? 'Accepted' : 'Rejected';
  settle(viewer, 'zone invitation', request_id, isAccepted ? 'letIn' : 'declined', zone);
  if (isAccepted) letIn(zone, viewer);
  const kind = isAccepted ? 'invitationAccepted' : 'invitationRejected';
  notify(personWith(invitation.from_id), kind, viewer, invitation._id, zone);
});

memberRoutes.post(
  apiEndpoints.acceptRejectFollowRequest,
  ({ operation, zone_id, user_id }, viewer) => {
    const zone = ownZone(zone_id, viewer);
    const request = requestId(zone_id, user_id);
    // The owner may answer from an old notice after the request was cancelled or answered
    // elsewhere. That notice is put away, and nobody is let in without a waiting request.
    if (!zone.follow_requests.includes(user_id)) {
      putAway(viewer, 'zone request', request);
      refuse('This request has been answered or taken back.', 404);
    }
    const person = personWith(user_id);
    if (operation === 'accept') {
      admit(zone, person, viewer);
      return say(`${person.display_name} is in.`);
    }
    // As in `admit`, the answer is settled before the request is withdrawn, since withdrawing puts
    // away the notice with the same id.
    settle(viewer, 'zone request', request, 'leftOutside', zone);
    withdrawRequest(zone, person);
    notify(person, 'keptOut', viewer, zone_id, zone);
    return say(`${person.display_name} stays out.`);
  },
);
