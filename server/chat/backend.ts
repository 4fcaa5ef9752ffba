import { apiEndpoints } from '../../src/config/endpoints';
import { on, refuse } from '../http';
import { isIn, zoneWith } from '../views';
import { chatGroup, chatUser, chats, letFollowersIn } from './world';

/** What the app's own backend does for the chat. */

/** A fan zone gets its chat group when somebody first wants to talk there: one, however often it is asked for. */
on.post(apiEndpoints.createFanzoneGroupChat, ({ _id }, viewer) => {
  const zone = zoneWith(_id);
  if (!isIn(zone, viewer)) refuse('Follow the fan zone to join its chat.', 403);
  const guid = `zone-chat-${_id}`;
  const owner = String(zone.owner_uname);
  if (!chats.groups.has(guid)) {
    chats.groups.set(guid, {
      guid,
      name: zone.name,
      type: 'private',
      owner,
      members: new Map([[owner, 'admin']]),
      gone: new Set(),
      banned: new Set(),
      zone: _id,
    });
    letFollowersIn();
    zone.chat_info = { guid, name: zone.name, owner };
  }
  return chatGroup(chats.groups.get(guid)!, viewer.username);
});

/** It is told of each block in the chat, and does nothing about it. */
on.post(apiEndpoints.blockfromchat, ({ user }) => void chatUser(user));
on.post(apiEndpoints.unblockfromchat, ({ user }) => void chatUser(user));
