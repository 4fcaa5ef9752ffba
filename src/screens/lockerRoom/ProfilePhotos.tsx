import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Avatar } from '../../components/Avatar';
import { ActionSheet } from '../../components/sheets/ActionSheet';
import { PickerRow, PickerRows } from '../../components/sheets/PickerRows';
import { useQuestion } from '../../components/sheets/useQuestion';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { useAsyncAction } from '../../components/useAsyncAction';
import { Picture } from '../../platform/picture';
import { Pressable } from '../../platform/pressable';
import { openPage } from '../../services/navigation';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { useRequest } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import { useChangeOwnProfile } from '../../store/ownProfile';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Images } from '../../theme/images';
import type { UserProfile } from '../../types/records';

const photos = {
  cover: { name: 'Cover Photo', field: 'cover_photo', updateType: 'lockerCover' },
  profile: { name: 'Profile Photo', field: 'picture', updateType: 'lockerProfile' },
} as const;

/** The two pictures of the own profile, to choose and to delete. */
export function ProfilePhotos({ profile }: { profile: UserProfile }) {
  const { picture, cover_photo: cover } = profile;
  const { height } = useWindowDimensions();
  const ask = useRequest();
  const change = useChangeOwnProfile();
  const actions = { cover: useAsyncAction(), profile: useAsyncAction() };
  const { question, askWhether, afterSheet } = useQuestion();
  const [shownCover, setShownCover] = useState<string>();
  const [chosen, setChosen] = useState<keyof typeof photos>('cover');
  const [isOpen, setIsOpen] = useState(false);
  const { name, field, updateType } = photos[chosen];

  const open = (photo: keyof typeof photos) => () => {
    setChosen(photo);
    setIsOpen(true);
  };

  const choose = () => {
    setIsOpen(false);
    afterSheet(() => openPage('EditProfileCoverImage', { updateType, screenTo: `Edit ${name}` }));
  };

  const remove = () =>
    actions[chosen].run(async () => {
      await ask(lockerRoomActions.editUser, { [chosen]: '' });
      change({ [field]: '' });
      showSnackbar(`${name} removed successfully`, { duration: SNACKBAR.long });
    });

  const askToRemove = () => {
    setIsOpen(false);
    askWhether(`Do you want to delete ${name}?`, remove);
  };

  return (
    <View style={styles.photos}>
      <Pressable
        role="button"
        aria-label="Edit Cover Photo"
        aria-busy={actions.cover.isRunning}
        disabled={actions.cover.isRunning}
        onPress={open('cover')}
        style={[styles.cover, { height: height / 4.7 }]}
      >
        <Picture
          source={cover || noCover}
          placeholder={noCover}
          onLoad={() => setShownCover(cover)}
          style={StyleSheet.absoluteFill}
        />
        <LinearGradient colors={SHADE} style={StyleSheet.absoluteFill} />
        {actions.cover.isRunning || (cover && cover !== shownCover) ? (
          <ActivityIndicator color={colors.white} />
        ) : (
          <>
            <SvgImage icon="camera" width={24} height={24} color={colors.white} />
            <Text style={styles.edit}>Edit Cover Photo</Text>
          </>
        )}
      </Pressable>
      <Pressable
        role="button"
        aria-label="Edit Profile Photo"
        aria-busy={actions.profile.isRunning}
        disabled={actions.profile.isRunning}
        onPress={open('profile')}
        style={styles.avatar}
      >
        <Avatar hasShadow size="large" source={picture} containerStyle={styles.ring} />
        <View style={[styles.camera, actions.profile.isRunning && styles.leaving]}>
          {actions.profile.isRunning ? (
            <ActivityIndicator color={colors.white} />
          ) : (
            <SvgImage icon="camera" width={20} height={20} color={colors.white} />
          )}
        </View>
      </Pressable>

      <ActionSheet title="" isModalVisible={isOpen} closeModal={() => setIsOpen(false)}>
        <PickerRows>
          <PickerRow
            label={`Choose ${name}`}
            icon="newGalleryIcon"
            iconColour={colors.white}
            onPress={choose}
          />
          {profile[field] ? (
            <PickerRow
              label={`Delete ${name}`}
              icon="deleteIcon"
              iconColour={colors.primary}
              onPress={askToRemove}
            />
          ) : null}
        </PickerRows>
      </ActionSheet>
      {question}
    </View>
  );
}

const noCover = Images.main.lockerroom_default_cover;
const SHADE = ['rgba(0, 0, 0, 0.2)', 'rgba(0, 0, 0, 0.7)'] as const;

const styles = StyleSheet.create({
  photos: { paddingBottom: 30 },
  cover: { alignItems: 'center', justifyContent: 'center', gap: 5, backgroundColor: colors.black },
  edit: { color: colors.white, fontFamily: font.semiBold, fontSize: fontSize.normal },
  avatar: { position: 'absolute', left: 15, bottom: 0 },
  ring: { borderWidth: 2, borderColor: colors.white },
  camera: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  leaving: { borderRadius: 100, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
