/*
 * Puts the shared entry form to work for one kind of album. What is typed and picked there comes
 * to `send`, which turns the photos into form parts, asks the server to add the entry and then
 * tells the albums on screen about it. If a step rejects, the ones after it are skipped and the
 * form deals with the failure.
 */
import { capitalizeWords } from '../../components/letters';
import { openPage } from '../../services/navigation';
import { useRequest, useUserId } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import type { FandomEntry } from '../../types/records';
import type { AlbumKind } from './albumKinds';
import { changeAlbums } from './Albums';
import { EntryForm, partsOf, type NewEntry } from './EntryForm';

type AlbumEntryFormProps = { kind: AlbumKind; close: () => void };

export function AlbumEntryForm({ kind, close }: AlbumEntryFormProps) {
  const ask = useRequest();
  const owner = useUserId();

  const send = async ({ title, description, photos }: NewEntry) => {
    const image = await partsOf(photos, 'jpeg');
    await ask(lockerRoomActions.addNewFandom, { title, description, type: kind.type, image });
    // The server's own record follows, or was on its way already. Until it has come, this one can't be deleted.
    const added = { _id: '', title, description, medias: photos };
    // The words are compared because the answer to the request isn't read, so there is no id to
    // look for.
    const isThere = (entry: FandomEntry) =>
      entry.title === title && entry.description === description;
    // This runs for one album after another. Albums of another type go back untouched, and a new
    // entry goes on top.
    changeAlbums((entries, type) =>
      type !== kind.type || entries.some(isThere) ? entries : [added, ...entries],
    );
  };
  return (
    <EntryForm
      title={capitalizeWords(kind.title)}
      place={`album ${kind.type}`}
      photos={{ least: 1, tooMany: 'You can post up to a maximum of 4 medias' }}
      send={send}
      added={`Added to “${kind.title}”`}
      close={close}
      reopen={() =>
        openPage('AllGallery', { data: { type: kind.type, _id: owner }, isAdding: true })
      }
    />
  );
}
