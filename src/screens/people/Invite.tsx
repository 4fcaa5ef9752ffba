import { StyleSheet, View } from 'react-native';

import { AnimatedButton } from '../../components/AnimatedButton';
import { invitationFrom } from '../../components/invitation';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { useAsyncAction } from '../../components/useAsyncAction';
import { Pressable } from '../../platform/pressable';
import { openPage } from '../../services/navigation';
import { getDisplayName } from '../../services/session';
import { share } from '../../services/share';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';

/** Leads to the phone's address book. */
export const InviteButton = () => (
  <Pressable role="link" onPress={() => openPage('InviteContacts')} style={styles.row}>
    <SvgImage icon="inviteIcon" width={15} height={15} color={colors.secondary} />
    <Text style={styles.title}>{Strings.inviteContact}</Text>
    <SvgImage icon="rightArrow" width={10} height={10} color={colors.secondary} />
  </Pressable>
);

/** Sends an invitation by whatever the phone can share with. */
export function InvitePeople() {
  const { run, isRunning } = useAsyncAction();
  const invite = async () => {
    const invitation = await invitationFrom(await getDisplayName());
    return { here: () => share(invitation) };
  };
  return (
    <View style={styles.button}>
      <AnimatedButton
        title="Invite People"
        height={35}
        borderRadius={30}
        textStyle={{ fontSize: fontSize.normal }}
        isLoading={isRunning}
        onPress={() => run(invite)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 20,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderColor: colors.borderLine,
  },
  title: {
    flex: 1,
    color: colors.secondary,
    fontFamily: font.medium,
    fontSize: fontSize.average,
  },
  button: { alignSelf: 'center', width: '40%', minWidth: 130 },
});
