/*
 * Shows albums that the page around it knows how to fetch, and keeps one's own albums alike on
 * different pages. What travels between pages through the shared emitter is a function, not data:
 * each listener applies it to its own rows and then fetches them again. A deletion goes from the
 * album to the dialog, from there to the server, and only then to the emitter.
 */
import { useRef, useState, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { PagedList } from '../../components/lists/PagedList';
import { usePagedList } from '../../components/lists/usePagedList';
import { BetaAlertView, type BetaAlertHandle } from '../../components/sheets/BetaAlertView';
import { blueCancel } from '../../components/sheets/cancelButtons';
import { eventEmitter } from '../../services/eventEmitter';
import { useRequest, useUserId } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import type { FandomEntry, Id, ProfilePermissions } from '../../types/records';
import { Album } from './Album';
import type { AlbumKind } from './albumKinds';
import { EntryViewer } from './EntryViewer';

/**
 * Called once for each album of a listening page. It returns the entries that album shall have, so
 * for albums it doesn't concern it has to return those it got.
 */
type Change = (entries: FandomEntry[], type: AlbumKind['type']) => FandomEntry[];

/**
 * It belongs to the module and not to a component, so a change can be sent out by code whose own
 * page is gone.
 */
const pages = eventEmitter<Change>();

/**
 * Changes one's own albums wherever they show. They are asked for again as well, but that may fail.
 * An upload may end when its page has long been left: all others hear of it, too.
 */
export const changeAlbums = pages.emit;

type FilledAlbum = { kind: AlbumKind; entries?: FandomEntry[] };

type AlbumsProps = {
  owner?: Id;
  getAlbums: () => Promise<{ albums: FilledAlbum[]; permission?: ProfilePermissions }>;
  placeholder: ReactElement;
  onAdd?: (kind: AlbumKind) => void;
  onSeeAll?: (kind: AlbumKind) => void;
};

/** Albums of a person, one below the other, with all that can be done in them. */
export function Albums({ owner, getAlbums, placeholder, onAdd, onSeeAll }: AlbumsProps) {
  const ask = useRequest();
  const isOwn = useUserId() === owner;
  // The entry in the viewer. `undefined` means that the viewer is closed.
  const [opened, setOpened] = useState<FandomEntry>();
  const dialog = useRef<BetaAlertHandle>(null);

  const list = usePagedList(
    async () => {
      const { albums, permission } = await getAlbums();
      // Everything comes in one go, so there is no next page to ask for. Only an explicit `false`
      // locks the list: without any permission in the answer it stays open.
      return { rows: albums, last: true, isLocked: permission?.sportshistory === false };
    },
    { keyOf: ({ kind }) => kind.type, renewOnFocus: true },
  );
  pages.useListener((change) => {
    if (!isOwn) return;
    // An album may have come without entries. The empty list in their place lets a change filter
    // or search them without a check of its own.
    list.change((albums) =>
      albums.map(({ kind, entries = [] }) => ({ kind, entries: change(entries, kind.type) })),
    );
    list.renew();
  });

  // Pressing delete only fills the dialog. The request starts with OK, through the `run` that the
  // caller hands in.
  const askToDelete = ({ _id }: FandomEntry, run: (action: () => Promise<void>) => void) => {
    const remove = async () => {
      await ask(lockerRoomActions.deleteFandom, { fandom: _id });
      // Reached only if the request went through, so after a failure the entry stays in the lists.
      // The id is enough to find it, whatever the type of the album.
      changeAlbums((entries) => entries.filter((entry) => entry._id !== _id));
    };
    dialog.current?.setValues('danger', 'Are you sure?', 'Do you want to delete this?', [
      blueCancel,
      { title: 'OK', onPress: () => run(remove) },
    ]);
  };

  return (
    <>
      <PagedList
        {...list}
        placeholder={placeholder}
        contentContainerStyle={styles.page}
        renderRow={({ kind, entries = [] }) => (
          <Album
            kind={kind}
            entries={entries}
            onOpen={setOpened}
            onDelete={isOwn ? askToDelete : undefined}
            onAdd={isOwn && onAdd ? () => onAdd(kind) : undefined}
            onSeeAll={onSeeAll && (() => onSeeAll(kind))}
          />
        )}
      />
      <EntryViewer entry={opened} close={() => setOpened(undefined)} />
      <BetaAlertView ref={dialog} />
    </>
  );
}

const styles = StyleSheet.create({ page: { padding: 15 } });
