import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnimatedButton, blueOutline } from '../../components/AnimatedButton';
import { Avatar } from '../../components/Avatar';
import { invitationText } from '../../components/invitation';
import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { PagedList } from '../../components/lists/PagedList';
import { Row } from '../../components/lists/Row';
import { SearchBar } from '../../components/lists/SearchBars';
import { LockerRoomTeammates } from '../../components/lists/Shimmers';
import { usePagedList } from '../../components/lists/usePagedList';
import { RowButton } from '../../components/RowButton';
import { Text } from '../../components/Text';
import { PageAboveKeyboard } from '../../platform/keyboard';
import { openSettings } from '../../platform/openSettings';
import { writeSms } from '../../platform/sms';
import { getDisplayName } from '../../services/session';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { ScreenProps } from '../../types/screens';
import { InvitePeople } from './Invite';
import { loadContacts, markInvited, type PhoneContact } from './phoneContacts';

/** Friends from the phone's address book, to be asked to join. */
export function InviteContacts({ navigation }: ScreenProps<'InviteContacts'>) {
  const [typed, setTyped] = useState('');
  const contacts = usePagedList(async () => ({ rows: await loadContacts(), last: true }), {
    keyOf: ({ id }: PhoneContact) => id,
  });
  const isFound = ({ name, phone }: PhoneContact) =>
    name.toLowerCase().includes(typed.toLowerCase()) || phone?.includes(typed);

  const invite = async ({ id, phone }: PhoneContact) => {
    if (phone === null) {
      return showSnackbar('No contact information available.', { duration: SNACKBAR.long });
    }
    try {
      await writeSms(phone, invitationText(await getDisplayName()));
    } finally {
      // What became of the message, no phone tells for sure.
      const marked = await markInvited(id);
      contacts.change((rows) => (marked.length > 0 ? marked : rows));
    }
  };

  const grantAccess = () => {
    navigation.goBack();
    openSettings();
  };

  return (
    <PageAboveKeyboard style={styles.page}>
      {contacts.rows.length > 0 && (
        <View style={styles.search}>
          <SearchBar
            placeholder={Strings.searchForPeople}
            value={typed}
            onChangeText={setTyped}
            onClear={() => setTyped('')}
          />
        </View>
      )}
      <PagedList
        {...contacts}
        rows={typed ? contacts.rows.filter(isFound) : contacts.rows}
        placeholder={<LockerRoomTeammates />}
        contentContainerStyle={styles.list}
        empty={
          <Nobody isSearch={typed !== ''} grantAccess={typed.trim() ? undefined : grantAccess} />
        }
        renderRow={(contact) => (
          // The list uses a row's place again for others: a button that turns doesn't come along.
          <Row
            key={contact.id}
            picture={
              <Avatar size={40} title={contact.name} source={contact.thumbnailPath || undefined} />
            }
            name={contact.name}
            end={
              <RowButton
                title={contact.invited ? 'Re Invite' : Strings.invite}
                height={35}
                onPress={() => invite(contact)}
              />
            }
          />
        )}
      />
    </PageAboveKeyboard>
  );
}

/** Friends can be invited without an address book, too. */
const Nobody = ({ isSearch, grantAccess }: { isSearch: boolean; grantAccess?: () => void }) => (
  <View style={styles.nobody}>
    <View>
      <ListEmptyComponent
        icon="listEmptyTeammates"
        iconSize={{ width: 120, height: 120 }}
        title={isSearch ? 'No Users Found' : 'Please grant permission to access your contacts.'}
      />
    </View>
    {grantAccess && (
      <>
        <View style={styles.button}>
          <AnimatedButton
            title="Go To Settings"
            {...blueOutline}
            height={35}
            borderRadius={30}
            textStyle={styles.buttonText}
            onPress={grantAccess}
          />
        </View>
        <Text style={styles.note}>OR</Text>
      </>
    )}
    <InvitePeople />
    <Text style={styles.note}>{Strings.inviteFriendsSubtext}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  search: { paddingHorizontal: 20, paddingTop: 10 },
  list: { paddingTop: 10, paddingBottom: 100 },
  nobody: { alignItems: 'center', gap: 10, paddingHorizontal: 20 },
  button: { width: '40%', minWidth: 130 },
  buttonText: { fontSize: fontSize.normal },
  note: {
    textAlign: 'center',
    fontFamily: font.regular,
    fontSize: fontSize.average,
    color: colors.pickerLabel,
  },
});
