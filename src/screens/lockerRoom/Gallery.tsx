import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Layer } from '../../components/Layer';
import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { BetaAlertView, type BetaAlertHandle } from '../../components/sheets/BetaAlertView';
import { redCancel } from '../../components/sheets/cancelButtons';
import { TabStrip } from '../../components/TabStrip';
import { useAsyncAction } from '../../components/useAsyncAction';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { useRequest, useDispatch, useUserId } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import { postChanges } from '../../store/postChanges';
import type { GalleryItem, Id, MediaType } from '../../types/records';
import type { ScreenProps } from '../../types/screens';
import { MediaGrid } from '../media/MediaGrid';
import { useMedia } from './useMedia';

const kinds = {
  image: { title: 'Photos', icon: 'imageEmpty', nothing: 'No Photos Found' },
  video: { title: 'Videos', icon: 'videoEmpty', nothing: 'No Videos Found' },
} as const;
const types = ['image', 'video'] as const;

/** The photos and videos of somebody's posts. Who owns them can delete them, and with them the posts. */
export function Gallery({ route }: ScreenProps<'Gallery'>) {
  const { userId } = route.params;
  const isOwn = useUserId() === userId;
  const ask = useRequest();
  const dispatch = useDispatch();
  const { run } = useAsyncAction();
  const question = useRef<BetaAlertHandle>(null);
  const [chosen, setChosen] = useState<MediaType>('image');
  const [leaving, setLeaving] = useState<Id>();
  const media = { image: useMedia(userId, 'image'), video: useMedia(userId, 'video') };

  const remove = async ({ _id }: GalleryItem) => {
    setLeaving(_id);
    await run(async () => {
      const { message } = await ask(lockerRoomActions.deleteGalleryPhoto, { media: _id });
      dispatch(postChanges.removeItemFromFeed(_id));
      // Whatever else the post held has gone with it.
      await Promise.all([media.image.sift(), media.video.sift()]);
      showSnackbar(message ?? 'Deleted successfully', { duration: SNACKBAR.long });
    });
    setLeaving(undefined);
  };

  const askWhetherToDelete = (item: GalleryItem) =>
    question.current?.setValues(
      'danger',
      'Are You Sure?',
      `Do you want to delete this ${chosen}? The post associated with this image will also be deleted.`,
      [{ title: 'OK', onPress: () => remove(item) }, redCancel],
    );

  return (
    <>
      <TabStrip
        isUnderlined
        tabs={types.map((type) => ({
          value: type,
          title: kinds[type].title,
          count: media[type].total,
        }))}
        chosen={chosen}
        onChoose={setChosen}
      />
      <View style={styles.grids}>
        {types.map((type) => (
          <Layer key={type} isInFront={type === chosen}>
            <MediaGrid
              items={media[type].items}
              type={type}
              empty={
                <ListEmptyComponent
                  icon={kinds[type].icon}
                  iconSize={{ width: 80, height: 80 }}
                  title={kinds[type].nothing}
                />
              }
              onDelete={isOwn ? askWhetherToDelete : undefined}
              leaving={leaving}
            />
          </Layer>
        ))}
      </View>
      <BetaAlertView ref={question} />
    </>
  );
}

const styles = StyleSheet.create({ grids: { flex: 1 } });
