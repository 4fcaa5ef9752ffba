import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { RowButton } from '../../components/RowButton';
import { openPage, pushPage } from '../../services/navigation';
import type { KnownProfile } from '../../store/profiles';
import { Strings } from '../../theme/strings';
import type { UserRow } from '../../types/records';
import { TeammateButton } from './TeammateButton';

type ProfileButtonsProps = Omit<ComponentProps<typeof TeammateButton>, 'person'> & {
  profile?: KnownProfile;
  isOwn: boolean;
};

/** What can be done about somebody: edit oneself, or become a teammate. And the way to the photos. */
export const ProfileButtons = ({ profile, isOwn, ...relation }: ProfileButtonsProps) => (
  <View style={styles.row}>
    <View style={styles.half}>
      {isOwn ? (
        <RowButton
          title={Strings.editProfile}
          width="100%"
          height={36}
          onPress={() => openPage('ProfileEdit')}
        />
      ) : (
        <TeammateButton {...relation} person={(profile ?? { _id: '' }) as UserRow} />
      )}
    </View>
    <View style={styles.half}>
      <RowButton
        title="View Gallery"
        width="100%"
        height={36}
        disabled={!profile}
        onPress={() => profile && pushPage('Gallery', { userId: profile._id })}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 15, paddingVertical: 14 },
  half: { flex: 1 },
});
