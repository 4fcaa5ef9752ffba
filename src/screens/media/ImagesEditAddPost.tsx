/*
 * Keeps a working copy of the photos from the route params, which the buttons on each photo
 * change. Nothing reaches the caller until "Done" passes the copy to onGoBack, so leaving in
 * another way drops the changes. Turning a photo waits for a new file, and "Done" is disabled
 * meanwhile.
 */
import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedButton } from '../../components/AnimatedButton';
import { BackToHomeComponent } from '../../components/HeaderChrome';
import { SvgImage, type IconName } from '../../components/SvgImage';
import { useAsyncAction } from '../../components/useAsyncAction';
import { rotatePicture } from '../../platform/editPicture';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { SCORE_TICKER_TOP_MARGIN } from '../../theme/constants';
import type { PostMedia } from '../../types/records';
import type { ScreenProps } from '../../types/screens';
import { MediaStill, pictureOf } from '../post/MediaStill';

/** Photos to turn and to throw out, one below the other. They are handed back by "Done" only. */
export function ImagesEditAddPost({ route, navigation }: ScreenProps<'ImagesEditAddPost'>) {
  // Any type but "share" gets a transparent header, which lies over the page. The page then adds
  // its own space at the top and shows the "Done" button.
  const { images = [], type, onGoBack } = route.params;
  const isShare = type === 'share';
  const { top, bottom } = useSafeAreaInsets();
  // The params serve as the starting value only; later changes to them do not reach this list.
  const [photos, setPhotos] = useState(images);
  const { run, isRunning } = useAsyncAction();

  // The header depends on the type, so it is set from within the page, before the first paint.
  useLayoutEffect(
    () =>
      navigation.setOptions({
        title: 'Edit',
        headerTransparent: !isShare,
        headerLeft: () => <BackToHomeComponent marginLeft={10} />,
      }),
    [navigation, isShare],
  );

  // Photos are told apart by url, here and as keys of the list, so no two may share one.
  const remove = ({ url }: PostMedia) =>
    setPhotos((now) => now.filter((photo) => photo.url !== url));
  const turn = (photo: PostMedia) =>
    run(async () => {
      // The turned file becomes the new url. An earlier crop would still show the photo unturned,
      // so it is cleared.
      const turned = {
        ...photo,
        url: await rotatePicture(pictureOf(photo)),
        croppedUrl: undefined,
      };
      // Compares the object itself and works on the latest list. If the photo was removed while it
      // was being turned, nothing matches and the result is dropped; other photos removed
      // meanwhile stay removed.
      setPhotos((now) => now.map((one) => (one === photo ? turned : one)));
    });
  const finish = () => {
    // Hands over the list before the page goes, and an empty one too if every photo was removed.
    // The callback may be missing, and then the page just closes.
    onGoBack?.(photos);
    navigation.goBack();
  };

  return (
    <View style={[styles.page, !isShare && { paddingTop: top + SCORE_TICKER_TOP_MARGIN }]}>
      {!isShare && (
        <View style={styles.done}>
          <AnimatedButton title="Done" height={34} disabled={isRunning} onPress={finish} />
        </View>
      )}
      <ScrollView contentContainerStyle={[styles.photos, { paddingBottom: bottom + 10 }]}>
        {photos.map((photo) => (
          <View key={photo.url}>
            <MediaStill medium={photo} style={styles.photo} />
            <Tool icon="closeCross" label="Remove" right={10} onPress={() => remove(photo)} />
            <Tool icon="rotate" label="Rotate" right={50} onPress={() => turn(photo)} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

type ToolProps = { icon: IconName; label: string; right: number; onPress: () => void };

/**
 * The buttons lie over the photo's top edge. Each is 25 wide, so offsets of 10 and 50 from the
 * right leave a gap of 15 between them.
 */
const Tool = ({ icon, label, right, onPress }: ToolProps) => (
  <Pressable role="button" aria-label={label} onPress={onPress} style={[styles.tool, { right }]}>
    <SvgImage icon={icon} width={13} height={13} color={colors.white} />
  </Pressable>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  done: { width: 80, alignSelf: 'flex-end', marginRight: 10, marginBottom: 10 },
  photos: { gap: 10 },
  photo: { width: '100%', height: 'auto', aspectRatio: 1.5 },
  tool: {
    position: 'absolute',
    top: 10,
    width: 25,
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
