import { apiEndpoints } from '../../src/config/endpoints';
import { on, refuse } from '../http';
import { isIn, zoneWith } from '../views';
import { changeMember } from './answers/groups';
import { chatGroup, chatUser, groupOfZone } from './world';

/** What the app's own backend does for the chat. */

on.post(apiEndpoints.createFanzoneGroupChat, ({ _id }, viewer) => {
  const zone = zoneWith(_id);
  if (!isIn(zone, viewer)) refuse('Follow the fan zone to join its chat.', 403);
  const group = groupOfZone(zone);
  const { username } = viewer;
  // Whoever has left comes back by asking, but not who was put out.
  if (group.gone.get(username) === 'left')
    changeMember('onGroupMemberJoined', group, username, username, 'participant');
  return chatGroup(group, username);
});

/** It is told of each block in the chat, and does nothing about it. */
on.post(apiEndpoints.blockfromchat, ({ user }) => void chatUser(user));
on.post(apiEndpoints.unblockfromchat, ({ user }) => void chatUser(user));
