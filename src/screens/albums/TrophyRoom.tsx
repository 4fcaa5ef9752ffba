import { useState } from 'react';

import { TrophyRoomShimmer } from '../../components/lists/Shimmers';
import { useRequest } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import type { ScreenProps } from '../../types/screens';
import { SHOWN } from './Album';
import { albumKinds, type AlbumKind } from './albumKinds';
import { Albums } from './Albums';
import { AlbumEntryForm } from './AlbumEntryForm';

/** The four albums of a person, each with its newest entries. */
export function TrophyRoom({ route, navigation }: ScreenProps<'Trophyroom'>) {
  const { _id: owner } = route.params.data;
  const ask = useRequest();
  const [addingTo, setAddingTo] = useState<AlbumKind>();

  const getAlbums = async () => {
    if (!owner) return { albums: albumKinds.map((kind) => ({ kind })) };
    const { data } = await ask(lockerRoomActions.fetchUserSportsHistory, {
      user: owner,
      page: 1,
      // Whatever comes beyond the shown ones only tells that there are more.
      perPage: SHOWN + 2,
      type: null,
    });
    const albums = albumKinds.map((kind) => ({ kind, entries: data.result?.[kind.type]?.fandom }));
    return { albums, permission: data.permission };
  };

  return (
    <>
      <Albums
        owner={owner}
        getAlbums={getAlbums}
        placeholder={<TrophyRoomShimmer />}
        onAdd={setAddingTo}
        onSeeAll={({ type }) =>
          owner && navigation.navigate('AllGallery', { data: { type, _id: owner } })
        }
      />
      {addingTo && <AlbumEntryForm kind={addingTo} close={() => setAddingTo(undefined)} />}
    </>
  );
}
