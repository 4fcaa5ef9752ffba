import { apiEndpoints } from '../../src/config/endpoints';
import { memberRoutes, refuse } from '../http';
import { isIn, zoneWith } from '../views';
import type { Person, Zone } from '../world';
import { leaveAllCalls } from './answers/calls';
import { changeMember } from './answers/groups';
import { tell } from './live';
import { chatGroup, chatUser, chats, groupOfZone } from './world';

/** What the app's own backend does for the chat. */

memberRoutes.post(apiEndpoints.createFanzoneGroupChat, ({ _id }, viewer) => {
  const zone = zoneWith(_id);
  if (!isIn(zone, viewer)) refuse('Follow the fan zone to join its chat.', 403);
  const group = groupOfZone(zone);
  const { username } = viewer;
  // Whoever has left comes back by asking, but not who was put out.
  if (group.gone.get(username) === 'left')
    changeMember('onGroupMemberJoined', group, username, username, 'participant');
  return chatGroup(group, username);
});

const chatOf = ({ chat_info }: Zone) => chats.groups.get(chat_info?.guid ?? '');

// Who does something in a fan zone has asked the chat for nothing. So they are told, too.

/** Whoever comes into a fan zone is in its chat, too, unless they have left that or were put out. */
export function enterChat(zone: Zone, { username }: Person) {
  const group = chatOf(zone);
  if (!group || group.members.has(username) || group.gone.has(username)) return;
  const event = 'onGroupMemberJoined';
  tell([username], event, changeMember(event, group, username, username, 'participant'));
}

/** Whoever leaves the zone or is put out leaves its chat, and may come back with the zone. */
export function leaveChat(zone: Zone, { username }: Person, { username: by }: Person) {
  const group = chatOf(zone);
  if (!group?.members.has(username)) return;
  const event = by === username ? 'onGroupMemberLeft' : 'onGroupMemberKicked';
  tell([by], event, changeMember(event, group, username, by));
  group.gone.delete(username);
}

/** Whoever deletes their account leaves every call and every group. */
export function leaveAllChats({ username }: Person) {
  leaveAllCalls(username);
  for (const group of chats.groups.values()) {
    if (group.members.has(username)) changeMember('onGroupMemberLeft', group, username, username);
  }
}

export function renameChat(zone: Zone) {
  const group = chatOf(zone);
  if (zone.chat_info && group) group.name = zone.chat_info.name = zone.name;
}

/** It is told of each block in the chat, and does nothing about it. */
memberRoutes.post(apiEndpoints.blockfromchat, ({ user }) => void chatUser(user));
memberRoutes.post(apiEndpoints.unblockfromchat, ({ user }) => void chatUser(user));
