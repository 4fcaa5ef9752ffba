import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { PagedList } from '../../components/lists/PagedList';
import { Row } from '../../components/lists/Row';
import { LockerRoomTeammates } from '../../components/lists/Shimmers';
import { ActionSheet } from '../../components/sheets/ActionSheet';
import { PickerRow, PickerRows } from '../../components/sheets/PickerRows';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import type { ChatUser } from '../../types/chat';
import type { ScreenProps } from '../../types/screens';
import { useMe } from '../FanChatContext';
import { FanChatAvatar } from '../parts/FanChatAvatar';
import { ChatPage } from '../parts/ChatPage';
import { useGroupMembers } from './members';

/** Who is in a group. Its admins begin here to put somebody out. */
export function FanChatViewGroupMemberList({ route, navigation }: ScreenProps<'ViewGroupMembers'>) {
  const { item } = route.params;
  const members = useGroupMembers(item.guid);
  const count = members.rows.length;
  const [isOpen, setIsOpen] = useState(false);

  const removeMembers = () => {
    setIsOpen(false);
    navigation.navigate('RemoveMembersFromGroup', { item, memberList: members.rows });
  };

  return (
    <ChatPage
      title={count > 0 ? `View Members (${count})` : 'View Members'}
      end={
        item.scope === 'admin' &&
        count > 0 && (
          <Pressable role="button" aria-label="Group options" onPress={() => setIsOpen(true)}>
            <SvgImage icon="dotMenu" width={30} height={15} color={colors.black} />
          </Pressable>
        )
      }
    >
      <PagedList
        {...members}
        placeholder={<LockerRoomTeammates />}
        renderRow={(member) => (
          <FanChatViewGroupMemberListItem {...member} isOwner={member.uid === item.owner} />
        )}
      />
      <ActionSheet title="" isModalVisible={isOpen} closeModal={() => setIsOpen(false)}>
        <PickerRows>
          <PickerRow label="Remove Members" icon="removeMemberIcon" onPress={removeMembers} />
        </PickerRows>
      </ActionSheet>
    </ChatPage>
  );
}

function FanChatViewGroupMemberListItem({
  uid,
  name,
  avatar,
  isOwner,
}: ChatUser & { isOwner: boolean }) {
  const isMe = useMe().uid === uid;
  return (
    <Row
      picture={<FanChatAvatar size={40} name={name} image={{ uri: avatar }} />}
      name={isMe ? `${name} (You)` : name}
      nameStyle={{ fontFamily: isMe ? font.semiBold : font.regular }}
      end={isOwner && <Text style={styles.owner}>Owner</Text>}
    />
  );
}

const styles = StyleSheet.create({
  owner: {
    alignSelf: 'center',
    fontFamily: font.regular,
    fontSize: fontSize.small,
    color: colors.pickerLabel,
  },
});
