import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TickBox } from '../../components/CheckBoxes';
import { SearchBar } from '../../components/lists/SearchBars';
import { Text } from '../../components/Text';
import type { Selection } from '../../components/useSelection';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { ChatUser } from '../../types/chat';
import { ChatList } from '../lists/ChatList';
import type { ListManager } from '../lists/managers';
import { FanChatAvatar } from '../parts/FanChatAvatar';
import { ChatPage } from '../parts/ChatPage';
import { FootButton } from './FootButton';

type MemberPickerProps = {
  title: string;
  /** What the people are. */
  caption: string;
  from: ListManager<ChatUser>;
  /** Whoever is picked stays so, whatever is searched for. */
  picks: Selection<ChatUser>;
  /** What the list says when it holds nobody, or a search finds nobody. */
  nobody: string;
  /** How many are picked is said once somebody is. */
  hidesNone?: boolean;
  button: string;
  isBusy?: boolean;
  onDone: () => unknown;
};

/** A page on which one ticks people for a group, or of it. */
export function MemberPicker({
  title,
  caption,
  from,
  picks: { picked, isPicked, toggle },
  nobody,
  hidesNone = false,
  button,
  isBusy,
  onDone,
}: MemberPickerProps) {
  const [keyword, setKeyword] = useState('');
  return (
    <ChatPage title={title}>
      <View style={styles.head}>
        <View style={styles.line}>
          <Text style={styles.caption}>{caption}</Text>
          <Text role="status" style={styles.count}>
            {hidesNone && picked.length === 0 ? '' : `${picked.length} selected`}
          </Text>
        </View>
        <SearchBar
          placeholder={Strings.searchForPeople}
          value={keyword}
          onChangeText={setKeyword}
          onClear={() => setKeyword('')}
        />
      </View>
      <View style={styles.list}>
        <ChatList
          manager={from}
          keyword={keyword}
          renderRow={(user) => (
            <FanChatAddGroupMemberListItem
              user={user}
              isPicked={isPicked(user)}
              onPress={() => toggle(user)}
            />
          )}
          nobody={nobody}
          nobodyFound={nobody}
          advice=""
        />
      </View>
      <FootButton title={button} isReady={picked.length > 0} isBusy={isBusy} onPress={onDone} />
    </ChatPage>
  );
}

type ListItemProps = { user: ChatUser; isPicked: boolean; onPress: () => void };

const FanChatAddGroupMemberListItem = ({ user, isPicked, onPress }: ListItemProps) => (
  <Pressable
    role="checkbox"
    aria-checked={isPicked}
    aria-label={user.name}
    onPress={onPress}
    style={[styles.row, isPicked && styles.picked]}
  >
    <TickBox isTicked={isPicked} style={styles.box} />
    <FanChatAvatar size={40} name={user.name} image={{ uri: user.avatar }} />
    <Text numberOfLines={1} style={styles.name}>
      {user.name}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  head: { gap: 12, paddingHorizontal: 20, paddingBottom: 10 },
  line: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  caption: { fontFamily: font.semiBold, fontSize: fontSize.medium, color: colors.black },
  count: { fontFamily: font.regular, fontSize: fontSize.average, color: colors.pickerLabel },
  list: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    marginHorizontal: 10,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderRadius: 10,
  },
  picked: { backgroundColor: colors.lightBlue },
  box: { borderColor: colors.mediumGray },
  name: { flex: 1, fontFamily: font.regular, fontSize: fontSize.medium, color: colors.black },
});
