import { openPage } from '../../services/navigation';
import { useRequest } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import type { ScreenProps } from '../../types/screens';
import { EntryForm, partsOf, type NewEntry } from './EntryForm';

/** Adds to a section of one's own sports history, which shows behind the form. */
export function AddSportsHistory({ route, navigation }: ScreenProps<'AddSportsHistory'>) {
  const { screen } = route.params;
  const ask = useRequest();

  const requests = {
    Athletics: ({ title, description }: NewEntry) =>
      ask(lockerRoomActions.addNewAthletics, { title, description }),
    Fandom: async ({ title, description, photos }: NewEntry) => {
      const image = await partsOf(photos, 'jpg');
      return ask(lockerRoomActions.addNewFandom, { title, description, image });
    },
    'Bucket List': ({ title }: NewEntry) =>
      ask(lockerRoomActions.addNewBucketList, { task: title }),
  };
  return (
    <EntryForm
      title={`Add New ${screen}`}
      action={`Add ${screen}`}
      place={`history ${screen}`}
      hasDescription={screen !== 'Bucket List'}
      photos={
        screen === 'Fandom'
          ? { least: 0, tooMany: 'You can post up to Maximum of 4 medias' }
          : undefined
      }
      send={requests[screen]}
      added={`Added New ${screen}`}
      close={navigation.goBack}
      reopen={() => openPage('AddSportsHistory', { screen })}
    />
  );
}
