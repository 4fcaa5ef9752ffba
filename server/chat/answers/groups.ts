/*
 * Answers the calls about groups and about blocking people. Joining, leaving, adding and kicking
 * all go through changeMember, which changes the membership, keeps a line about it in the
 * conversation and tells the others. Rights are checked before that, by managed or in the answer
 * itself, because changeMember asks nobody. Whatever takes people out of a group, deletes one or
 * changes a block list calls checkCalls afterwards, so that it finds the new state.
 */
import type { ChatEvents, MemberChange, MemberScope } from '../../../src/types/chat';
import { refuse } from '../../http';
import { tell } from '../live';
import {
  addGroup,
  chatGroup,
  chatUser,
  chats,
  groupWith,
  keep,
  ownGroup,
  type Group,
} from '../world';
import { checkCalls } from './calls';
import type { Answers } from './types';

const words = {
  onMemberAddedToGroup: 'added',
  onGroupMemberKicked: 'kicked',
  onGroupMemberLeft: 'left',
  onGroupMemberJoined: 'joined',
} satisfies { [Event in keyof ChatEvents]?: string };

/** Changes who is in a group, and tells everybody who was or is in it, but whoever did it. */
export function changeMember(
  event: keyof typeof words,
  group: Group,
  uid: string,
  by: string,
  scope?: MemberScope,
) {
  // Taken before the change, so that somebody put out still hears of it. The uid is added for
  // those who are not in yet.
  const concerned = [...group.members.keys(), uid];
  const action = words[event];
  if (scope) {
    group.members.set(uid, scope);
    group.gone.delete(uid);
    // What was said before they came doesn't wait for them.
    for (const { id, receiverId } of chats.messages) {
      // Adding them to the readers of each older message makes it count as read.
      if (receiverId === group.guid) chats.readers.get(id)?.add(uid);
    }
  } else {
    group.members.delete(uid);
    // How somebody went is remembered: 'left' and 'kicked' are treated differently when they ask
    // to come back to a fan zone's chat.
    group.gone.set(uid, action);
    checkCalls();
  }

  // With somebody else acting, the line has three parts, as in "Maya kicked Kofi". When people act
  // for themselves the last part is false and is filtered out, which gives "Kofi left".
  const line = [chatUser(by).name, action, by !== uid && chatUser(uid).name];
  const message = keep(by, {
    receiverId: group.guid,
    receiverType: 'group',
    category: 'action',
    type: 'groupMember',
    action,
    message: line.filter(Boolean).join(' '),
  });
  const change: MemberChange = {
    message,
    group: chatGroup(group, uid),
    user: chatUser(uid),
    ...(by !== uid && { by: chatUser(by) }),
    ...(scope && { scope }),
  };
  tell(
    concerned.filter((other) => other !== by),
    event,
    change,
  );
  // Whoever did it was left out above, so callers that want their other phones to know send them
  // this change themselves.
  return change;
}

/** Moderators see to a group. What concerns its admins, and its end, is for admins. */
function managed(guid: string, viewer: string, isForAdmins = false) {
  const group = ownGroup(guid, viewer);
  const scope = group.members.get(viewer);
  // A moderator passes with managed(guid, viewer), but gets the 403 when isForAdmins is true. A
  // participant gets it either way.
  const mayManage = scope === 'admin' || (scope === 'moderator' && !isForAdmins);
  return mayManage ? group : refuse('This group is not yours.', 403);
}

const setBlocked = (isBlocked: boolean) =>
  function answer({ uids }: { uids: string[] }, viewer: string) {
    // The set is a copy, and starts empty for somebody who has blocked nobody yet.
    const list = new Set(chats.blocked.get(viewer));
    uids.forEach((uid) => (isBlocked ? list.add(uid) : list.delete(uid)));
    chats.blocked.set(viewer, list);
    checkCalls();
    return Object.fromEntries(uids.map((uid) => [uid, 'success' as const]));
  };

export const groups: Answers<
  | 'getGroup'
  | 'createGroup'
  | 'updateGroup'
  | 'deleteGroup'
  | 'joinGroup'
  | 'leaveGroup'
  | 'addMembersToGroup'
  | 'kickGroupMember'
  | 'blockUsers'
  | 'unblockUsers'
> = {
  getGroup: ({ guid }, viewer) => chatGroup(groupWith(guid), viewer),
  createGroup({ guid, name, type, icon }, viewer) {
    if (chats.groups.has(guid)) refuse('This group exists already.', 409);
    const created = addGroup({ guid, name, type, ...(icon && { icon }), owner: viewer });
    return chatGroup(created, viewer);
  },
  updateGroup({ guid, name, type, icon }, viewer) {
    const group = managed(guid, viewer);
    // An empty name or type changes nothing, because Object.assign takes nothing from a falsy
    // source. The icon is compared with undefined instead, so an empty string does replace the old
    // one.
    Object.assign(group, name && { name }, type && { type }, icon !== undefined && { icon });
    return chatGroup(group, viewer);
  },
  deleteGroup({ guid }, viewer) {
    managed(guid, viewer, true);
    chats.groups.delete(guid);
    checkCalls();
    return true;
  },
  joinGroup({ guid }, viewer) {
    const group = groupWith(guid);
    if (group.type !== 'public') refuse('This group is closed.', 403);
    // Joining again is no error: a member gets the group back, and no second line is written.
    if (!group.members.has(viewer))
      changeMember('onGroupMemberJoined', group, viewer, viewer, 'participant');
    return chatGroup(group, viewer);
  },
  leaveGroup({ guid }, viewer) {
    const event = 'onGroupMemberLeft';
    // They may have another phone.
    tell([viewer], event, changeMember(event, ownGroup(guid, viewer), viewer, viewer));
    return true;
  },
  addMembersToGroup({ guid, uids, scope }, viewer) {
    // Giving any scope but 'participant' takes an admin.
    const group = managed(guid, viewer, scope !== 'participant');
    const add = (uid: string) => {
      // A member already in keeps their scope. The others are added all the same, so the answer
      // may be { kofi: 'failed', rafa: 'success' }.
      if (group.members.has(uid)) return 'failed';
      changeMember('onMemberAddedToGroup', group, uid, viewer, scope);
      return 'success';
    };
    return Object.fromEntries(uids.map((uid) => [uid, add(uid)]));
  },
  kickGroupMember({ guid, uid }, viewer) {
    const group = managed(guid, viewer);
    if (!group.members.has(uid)) refuse('This person is not in the group.', 404);
    if (group.members.get(uid) === 'admin') refuse('An admin only leaves.', 403);
    changeMember('onGroupMemberKicked', group, uid, viewer);
    return true;
  },
  blockUsers: setBlocked(true),
  unblockUsers: setBlocked(false),
};
