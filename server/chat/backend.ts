import { apiEndpoints } from '../../src/config/endpoints';
import { on, refuse } from '../http';
import { isIn, zoneWith } from '../views';
import { chatGroup, chatUser, groupOfZone } from './world';

/** What the app's own backend does for the chat. */

on.post(apiEndpoints.createFanzoneGroupChat, ({ _id }, viewer) => {
  const zone = zoneWith(_id);
  if (!isIn(zone, viewer)) refuse('Follow the fan zone to join its chat.', 403);
  return chatGroup(groupOfZone(zone), viewer.username);
});

/** It is told of each block in the chat, and does nothing about it. */
on.post(apiEndpoints.blockfromchat, ({ user }) => void chatUser(user));
on.post(apiEndpoints.unblockfromchat, ({ user }) => void chatUser(user));
