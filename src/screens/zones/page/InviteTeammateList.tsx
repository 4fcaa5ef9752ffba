import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';

import { RowButton } from '../../../components/RowButton';
import { Text } from '../../../components/Text';
import { fanzoneActions } from '../../../store/fanzone';
import { useRequest } from '../../../store/hooks';
import { colors } from '../../../theme/colors';
import { font, fontSize } from '../../../theme/fonts';
import { Strings } from '../../../theme/strings';
import type { Id, ZoneCandidate } from '../../../types/records';
import type { ScreenProps } from '../../../types/screens';
import { PeopleList } from '../../people/PeopleList';
import { usePeople } from '../../people/usePeople';

/** The teammates of a zone's owner, to invite into it. */
export function InviteTeammateList({ route, navigation }: ScreenProps<'InviteTeammateList'>) {
  const { zoneId: zone_id, zoneName: zone_name = '', zoneImage: zone_image, title } = route.params;
  const ask = useRequest();
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  const list = usePeople(
    async (page, keyword) => {
      const query = { page, perPage: 20, keyword, zone_id };
      const { result } = await ask(fanzoneActions.getFanzoneTeammatesList, query);
      return { rows: result, last: false };
    },
    { renewOnFocus: true },
  );
  const { change, renew } = list.people;

  const settle = async (request: Promise<unknown>, to_id: Id, received_invite: boolean) => {
    // Meanwhile the invitation may have been answered.
    await request.finally(renew);
    change((people) =>
      people.map((person) => (person._id === to_id ? { ...person, received_invite } : person)),
    );
  };
  const invite = ({ _id: to_id, username: to_name }: ZoneCandidate) => {
    const invitation = { to_id, to_name, zone_id, zone_name, zone_image };
    return settle(ask(fanzoneActions.inviteTeammate, invitation), to_id, true);
  };
  const cancel = ({ _id: to_id }: ZoneCandidate) =>
    settle(ask(fanzoneActions.cancelInvitation, { to_id, zone_id }), to_id, false);

  return (
    <PeopleList
      {...list}
      searchFor={Strings.fanzone.searchTeammate}
      nobody={Strings.noTeammates}
      renderEnd={(person) =>
        person.is_member ? (
          <Text style={styles.member}>Already a member</Text>
        ) : (
          <RowButton
            title={person.received_invite ? 'Cancel Invite' : 'Invite'}
            width={100}
            onPress={() => (person.received_invite ? cancel : invite)(person)}
          />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  member: { color: colors.pickerLabel, fontFamily: font.regular, fontSize: fontSize.small },
});
