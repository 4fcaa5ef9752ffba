/*
 * Takes a photo from the route params or the media picker, crops it to the shape its purpose needs
 * and sends it. The update type picks an entry of one table, which supplies the shape, the request
 * and the words of success, so the rest of the page hardly tells the purposes apart. Saving runs
 * in order: crop, send, snackbar, back. Between these steps it checks that the session it began in
 * still lasts.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { sendProfilePicture } from '../../api/people';
import { uploadPicture } from '../../api/uploads';
import { editFanzoneCoverImage } from '../../api/zones';
import { AnimatedButton, blueOutline } from '../../components/AnimatedButton';
import { useAsyncAction } from '../../components/useAsyncAction';
import { CropView, type Cropper } from '../../platform/cropView';
import { filePart } from '../../platform/filePart';
import { endOfSession } from '../../services/endOfSession';
import { openPage } from '../../services/navigation';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { useLoadOwnProfile } from '../../store/ownProfile';
import { mustAccept } from '../../store/request';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import type { Id } from '../../types/records';
import type { ScreenProps } from '../../types/screens';
import { useMediaPicker } from './useMediaPicker';

/**
 * Wrapped so that a reply in which the server refuses counts as a failure, just as a lost request
 * does; save relies on this to tell the two outcomes apart.
 */
const sendPicture = mustAccept(sendProfilePicture);
const setZoneCover = mustAccept(editFanzoneCoverImage);

/** Width by height. */
const COVER = 227 / 70;

/** What the picture is for: its shape, how it gets there, and what is said when it has. */
const kinds = {
  fanzone: {
    shape: COVER,
    done: Strings.fanzoneStrings.coverUploaded,
    async send(photo: string, zone: Id = '') {
      // The upload comes first because the zone is given only the resulting address. If it fails,
      // the zone keeps its cover.
      const image_url = await uploadPicture(photo, 'FanzoneCoverImage');
      await setZoneCover({ image_url }, zone);
    },
  },
  lockerProfile: {
    shape: 1,
    done: 'The profile image has been updated.',
    // Here the file itself travels in the request, with no separate upload before it.
    send: async (photo: string) =>
      sendPicture({ profile: await filePart(photo, 'profile.jpg', 'image/jpg') }),
  },
  lockerCover: {
    shape: COVER,
    done: 'The cover image has been updated.',
    send: async (photo: string) =>
      sendPicture({ cover_image: await filePart(photo, 'cover.jpg', 'image/jpg') }),
  },
};

/** Several stacks have this page. */
type Props = {
  /**
   * Asks only for what the page uses, so the props of differing stacks fit.
   */
  route: Pick<ScreenProps<'EditProfileCoverImage'>['route'], 'params'>;
  navigation: Pick<ScreenProps<'EditProfileCoverImage'>['navigation'], 'goBack' | 'setOptions'>;
};

/** Picks one photo, crops it and makes it the cover of a fan zone, or one's own picture or cover. */
export function EditProfileCoverImage({ route, navigation }: Props) {
  const { params = {} } = route;
  const { screenTo = 'Edit Fanzone Cover Photo', updateType = 'fanzone', zonedata } = params;
  // The keys of the table must match the update types that a route can carry; with none given it
  // is a fan zone.
  const { shape, done, send } = kinds[updateType];
  const { bottom } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  // The frame fills the width unless its height, frame / shape, would pass 60% of the window's. A
  // square in a window of 800 by 400 is min(800, 240) = 240 wide; a cover there stays min(800,
  // 778) = 778 wide and 240 high.
  const frame = Math.min(width, 0.6 * height * shape);
  const loadOwnProfile = useLoadOwnProfile();
  const cropper = useRef<Cropper>(null);
  // The params give only the first photo; picking another one replaces it here and leaves the
  // params as they were.
  const [photo, setPhoto] = useState(params.photo);
  const { run, isRunning } = useAsyncAction();
  // The place names both purpose and zone, such as "fanzone zone-1", so that a photo meant for one
  // zone is not mixed up with that of another.
  const { pick, sheet } = useMediaPicker({
    place: [updateType, zonedata?._id].join(' '),
    most: 1,
    onPicked: ([picked]) => setPhoto(picked.url),
    onClosed: navigation.goBack,
  });

  // A layout effect sets the title before the page is painted, so no other title flashes up first.
  useLayoutEffect(() => navigation.setOptions({ title: screenTo }), [navigation, screenTo]);

  const askForPhoto = () => pick('image');
  useEffect(() => {
    if (!photo) askForPhoto();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once, as the page opens
  }, []);

  const save = () =>
    run(async () => {
      // Taken before the first wait, so that it belongs to the session in which "Save" was
      // pressed.
      const session = endOfSession();
      // The button shows only while there is a photo, and then the crop view is mounted too, so
      // the ref is filled.
      const cropped = await cropper.current!.crop();
      if (session.aborted) return;
      // Turns a failure to send into false, so that it gets a snackbar of its own below. A failed
      // crop is not caught here and goes on to run.
      const isSent = await send(cropped, zonedata?._id).then(
        () => true,
        () => false,
      );
      // Whoever has signed in meanwhile has nothing to do with it.
      if (session.aborted) return;

      if (isSent) {
        showSnackbar(done, { duration: SNACKBAR.long });
        // Only the two locker pictures are sent through the person's own profile, hence the
        // reload. The picture is already saved by then, so a failed reload is passed over.
        if (updateType !== 'fanzone') loadOwnProfile().catch(() => {});
      } else {
        // Opens the page anew with the cropped picture as its photo, which spares the person
        // choosing it again. The session is checked at the tap, since it may have ended while the
        // snackbar stood there.
        const again = () => {
          if (!session.aborted) openPage('EditProfileCoverImage', { ...params, photo: cropped });
        };
        showSnackbar(Strings.commonStrings.somethingWentWrong, {
          duration: SNACKBAR.toPress,
          action: { title: 'Try again', onPress: again },
        });
      }
      // The page closes after success and failure alike; after a failure the snackbar is what
      // leads back to it.
      return navigation.goBack;
    });

  return (
    <View style={styles.page}>
      <View style={styles.photo}>
        {photo ? (
          <View>
            <CropView ref={cropper} uri={photo} width={frame} height={frame / shape} />
            {updateType === 'lockerProfile' && (
              <View style={[StyleSheet.absoluteFill, styles.round, { borderRadius: frame / 2 }]} />
            )}
          </View>
        ) : (
          <View style={styles.choose}>
            <AnimatedButton title="Choose a photo" borderRadius={30} onPress={askForPhoto} />
          </View>
        )}
      </View>
      {photo ? (
        <View style={[styles.buttons, { paddingBottom: bottom + 15 }]}>
          <View style={styles.button}>
            <AnimatedButton
              title={Strings.cancel}
              {...blueOutline}
              height={40}
              borderRadius={30}
              onPress={navigation.goBack}
            />
          </View>
          <View style={styles.button}>
            <AnimatedButton
              title="Save"
              height={40}
              borderRadius={30}
              isLoading={isRunning}
              onPress={save}
            />
          </View>
        </View>
      ) : null}
      {sheet}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  photo: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // People see no more of it than that.
  round: { borderWidth: 2, borderColor: colors.white, pointerEvents: 'none' },
  choose: { width: 200 },
  buttons: {
    flexDirection: 'row',
    gap: 15,
    paddingTop: 15,
    paddingHorizontal: 20,
    boxShadow: `0 -3px 6px ${colors.addPostShadow}`,
  },
  button: { flex: 1 },
});
