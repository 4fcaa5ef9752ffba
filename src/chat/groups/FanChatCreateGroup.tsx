import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Avatar } from '../../components/Avatar';
import { Text } from '../../components/Text';
import { log } from '../../platform/log';
import { chat } from '../../services/chatService';
import { SESSION_ENDED } from '../../services/failures';
import { showSnackbar } from '../../services/snackbar';
import { colors } from '../../theme/colors';
import { NAME_REJX } from '../../theme/constants';
import { font, fontSize } from '../../theme/fonts';
import type { ChatGroup, ChatUser } from '../../types/chat';
import type { ScreenProps } from '../../types/screens';
import { groupEvents } from '../groupEvents';
import { GroupForm, type GroupLook } from './GroupForm';
import { letIn } from './members';

/** The second step to a new group: its name and picture. */
export function FanChatCreateGroup({ route, navigation }: ScreenProps<'CreateGroup'>) {
  const { tries, selectedMembers, updateMembers } = route.params;
  const [members, setMembers] = useState(selectedMembers);

  const leaveOut = ({ uid }: ChatUser) => {
    const left = members.filter((member) => member.uid !== uid);
    setMembers(left);
    updateMembers?.(left);
  };

  const create = async (facts: GroupLook) => {
    // The same form tried again means the same group, and a changed one another.
    const form = JSON.stringify([facts, members.map(({ uid }) => uid).sort()]);
    const guid = tries.get(form) ?? `GROUP_${Date.now()}`;
    tries.set(form, guid);
    const group = await found({ guid, type: 'public', ...facts });
    const isWhole = await areIn(guid, members);
    tries.delete(form);
    groupEvents.emit({ event: 'groupCreated', group });
    showSnackbar(isWhole ? 'Group created successfully.' : 'Members could not be added');
    return () => navigation.pop(2);
  };

  return (
    <GroupForm
      title="Create New Group"
      unwanted={NAME_REJX}
      button="Create"
      isComplete={members.length > 0}
      send={create}
    >
      <View style={styles.line}>
        <Text style={styles.caption}>Members</Text>
        <Text role="status" style={styles.count}>
          {members.length}
        </Text>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.members}>
        {members.map((member) => (
          <View key={member.uid} style={styles.member}>
            <Avatar
              size="medium"
              source={{ uri: member.avatar }}
              title={member.name}
              fullName={member.name}
              onClose={() => leaveOut(member)}
            />
          </View>
        ))}
      </ScrollView>
    </GroupForm>
  );
}

/** It may stand since the last try, of which only the answer was lost. */
const found = (group: Omit<ChatGroup, 'owner'>) =>
  chat.createGroup(group).catch((failure: { code?: number }) => {
    if (failure.code !== 409) throw failure;
    return chat.updateGroup(group);
  });

/** Lets them into the new group, and tells whether all are in. */
async function areIn(guid: string, members: ChatUser[]) {
  try {
    return (await letIn(guid, members)).length === members.length;
  } catch (failure) {
    if (failure === SESSION_ENDED) throw failure;
    log('A new group has no members:', failure);
    return false;
  }
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingVertical: 15,
  },
  caption: { fontFamily: font.semiBold, fontSize: fontSize.medium, color: colors.black },
  count: { fontFamily: font.regular, fontSize: fontSize.average, color: colors.pickerLabel },
  members: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 15, paddingHorizontal: 10 },
  member: { width: '25%', paddingHorizontal: 5, paddingTop: 4 },
});
