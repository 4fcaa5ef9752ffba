/*
 * Shows a single album by giving the general album list a loader that returns just one. Whether
 * the form for a new entry is open is kept in the route's params, not in state. That way the
 * button in the header can open it, and so can a link to this page from elsewhere, as the form's
 * own `reopen` does.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';

import { TrophyGalleryShimmer } from '../../components/lists/Shimmers';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { useRequest, useUserId } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { ScreenProps } from '../../types/screens';
import { AlbumEntryForm } from './AlbumEntryForm';
import { kindOf } from './albumKinds';
import { Albums } from './Albums';

/**
 * Asked for as one page, because the list counts as complete after its first load.
 */
const MOST_ENTRIES = 50;

/** One album of a trophy room with all that it holds. */
export function AllGallery({ route, navigation }: ScreenProps<'AllGallery'>) {
  const { data, isAdding } = route.params;
  const { type, _id: owner } = data;
  const kind = kindOf(type);
  const ask = useRequest();
  const isOwn = useUserId() === owner;

  // A layout effect sets the header before the screen is painted, so the button doesn't pop in
  // afterwards. It runs again if `isOwn` changes, and `undefined` takes the button away.
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerRight: isOwn
          ? () => <AddButton onPress={() => navigation.setParams({ isAdding: true })} />
          : undefined,
      }),
    [navigation, isOwn],
  );

  const getAlbum = async () => {
    const { result, permission } = await ask(lockerRoomActions.fetchUserSportsHistorySpecific, {
      user: owner,
      page: 1,
      perPage: MOST_ENTRIES,
      type,
    });
    // The list expects several albums, so the one is wrapped in an array. Without a result its
    // entries are `undefined`, which the list shows as an empty album.
    return { albums: [{ kind, entries: result?.fandom }], permission };
  };

  return (
    <>
      <Albums owner={owner} getAlbums={getAlbum} placeholder={<TrophyGalleryShimmer />} />
      {isAdding && (
        <AlbumEntryForm kind={kind} close={() => navigation.setParams({ isAdding: false })} />
      )}
    </>
  );
}

const AddButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable role="button" aria-label={Strings.add} onPress={onPress} style={styles.add}>
    <SvgImage icon="addCircleBlue" width={18} height={18} color={colors.black} />
    <Text style={styles.addText}>{Strings.add}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  add: { flexDirection: 'row', alignItems: 'center', gap: 6, marginRight: 20 },
  addText: { color: colors.secondary, fontFamily: font.semiBold, fontSize: fontSize.average },
});
