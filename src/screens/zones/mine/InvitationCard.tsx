import { StyleSheet, View } from 'react-native';

import { Avatar } from '../../../components/Avatar';
import { RowButton } from '../../../components/RowButton';
import { SvgImage } from '../../../components/SvgImage';
import { Text } from '../../../components/Text';
import { useAsyncAction } from '../../../components/useAsyncAction';
import { Pressable } from '../../../platform/pressable';
import { openPage } from '../../../services/navigation';
import { showErrorMessage } from '../../../services/snackbar';
import { fanzoneActions } from '../../../store/fanzone';
import { useRequest } from '../../../store/hooks';
import { colors } from '../../../theme/colors';
import { font, fontSize } from '../../../theme/fonts';
import { Strings } from '../../../theme/strings';
import type { ZoneInvitation } from '../../../types/records';

type InvitationCardProps = {
  invitation: ZoneInvitation;
  /** Brings the list up to date. */
  renew: () => unknown;
};

/** Who invites the viewer, and where to. A tap leads there. */
export function InvitationCard({ invitation, renew }: InvitationCardProps) {
  const { _id: request_id, zone_id, from_id, from_name, status } = invitation;
  const [name] = invitation.zone_name;
  const ask = useRequest();
  const { run, isRunning } = useAsyncAction(undefined, request_id);

  const answer = (operation: 'accept' | 'reject') =>
    run(async () => {
      const sent = { operation, request_id, user_id: from_id };
      // What is refused has been answered elsewhere, or taken back: the list will tell.
      await ask(fanzoneActions.respondToInvitation, sent).catch(showErrorMessage);
      await renew();
    });

  return (
    <View role="group" aria-label={name} style={styles.card}>
      <Pressable
        role="link"
        onPress={() => openPage('FanzoneDetails', { fanzone: { _id: zone_id } })}
        style={styles.zone}
      >
        <View aria-hidden>
          <Avatar title={name} source={invitation.zone_image?.[0] || undefined} />
        </View>
        <View style={styles.words}>
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
          <Text style={styles.from}>
            {Strings.fanzone.invitationDescription} {from_name}
          </Text>
        </View>
        {status !== 'Pending' && (
          <View role="img" aria-label={status}>
            <SvgImage
              icon={status === 'Accepted' ? 'acceptedIcon' : 'rejectedIcon'}
              width={22}
              height={22}
            />
          </View>
        )}
      </Pressable>
      {status === 'Pending' && (
        <View style={styles.buttons}>
          <RowButton
            title={Strings.rejectRequest}
            width={110}
            disabled={isRunning}
            onPress={() => answer('reject')}
          />
          <RowButton
            isFilled
            title={Strings.acceptRequest}
            width={110}
            disabled={isRunning}
            onPress={() => answer('accept')}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginBottom: 10,
    borderWidth: 1,
    borderColor: colors.borderImg,
    borderRadius: 5,
    backgroundColor: colors.white,
  },
  zone: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  words: { flex: 1, gap: 4 },
  name: { color: colors.black, fontFamily: font.bold, fontSize: fontSize.average },
  from: { color: colors.pickerLabel, fontFamily: font.regular, fontSize: fontSize.small },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 15, paddingBottom: 14 },
});
