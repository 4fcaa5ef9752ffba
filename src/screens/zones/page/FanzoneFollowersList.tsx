/*
 * Lists the followers of a zone through `usePeople` and lets its owner remove one. A removal
 * passes through three hands: the row's button asks, `askWhether` shows the one dialog that all
 * rows share, and its second button starts `remove` by way of the row's own `useAsyncAction`.
 */
import { useRef } from 'react';

import { RowButton } from '../../../components/RowButton';
import { AlertView, type AlertHandle } from '../../../components/sheets/AlertView';
import { useAsyncAction } from '../../../components/useAsyncAction';
import { SNACKBAR, showSnackbar } from '../../../services/snackbar';
import { fanzoneActions } from '../../../store/fanzone';
import { useRequest, useDispatch } from '../../../store/hooks';
import { Strings } from '../../../theme/strings';
import type { UserRow } from '../../../types/records';
import type { ScreenProps } from '../../../types/screens';
import { PeopleList } from '../../people/PeopleList';
import { usePeople } from '../../people/usePeople';

/** Who follows a fan zone: the first of them, or those who are searched for. Its owner may remove them. */
export function FanzoneFollowersList({ route }: ScreenProps<'FanzoneFollowersList'>) {
  const { zoneId: zone_id, isOwned } = route.params;
  const ask = useRequest();
  const dispatch = useDispatch();
  const dialog = useRef<AlertHandle>(null);
  const list = usePeople(
    async (page, searchTerm) => {
      // One request brings 20 people at most, and `last` is set whatever comes back. Whoever is
      // not among them is found by searching.
      const query = { page, perPage: 20, searchTerm, zone_id };
      const { result } = await ask(fanzoneActions.getFollowersList, query);
      return { rows: result, last: true };
    },
    { renewOnFocus: true },
  );
  const { change, renew } = list.people;

  // The server is asked first: if that fails, the lines below don't run and the person stays in
  // the list.
  const remove = async ({ _id: user_id }: UserRow) => {
    const { message } = await ask(fanzoneActions.removeFanzoneFollower, { user_id, zone_id });
    showSnackbar(message ?? 'Follower removed', { duration: SNACKBAR.long });
    // Takes the row out at once, without waiting for the list to be fetched again.
    change((people) => people.filter(({ _id }) => _id !== user_id));
    // Somebody else may have moved up.
    renew();
    // The zone's details in the store were fetched while this person still followed, so they are
    // asked for anew.
    dispatch(fanzoneActions.getFanzoneDetails(zone_id));
  };
  const askWhether = (person: UserRow, goOn: () => void) =>
    dialog.current?.setValues(
      'alert',
      'Are you sure?',
      `Do you want to remove ${person.display_name}?`,
      [{ title: Strings.cancel }, { title: Strings.remove, onPress: goOn }],
    );

  return (
    <>
      <PeopleList
        {...list}
        searchFor={Strings.fanzone.searchFanzoneFollower}
        nobody={Strings.noFollowers}
        renderEnd={(person) =>
          isOwned && (
            <RemoveButton ask={(goOn) => askWhether(person, goOn)} remove={() => remove(person)} />
          )
        }
      />
      <AlertView ref={dialog} />
    </>
  );
}

type RemoveButtonProps = { ask: (goOn: () => void) => void; remove: () => Promise<void> };

/** It turns once the question has been answered. */
function RemoveButton({ ask, remove }: RemoveButtonProps) {
  // Each row has its own, so only the button of the person being removed turns.
  const { run, isRunning } = useAsyncAction();
  const press = () => {
    // `run` waits inside the callback. Started before the answer, it would turn the button while
    // the question is open, and Cancel would have nothing to stop it.
    ask(() => run(remove));
    return false as const;
  };
  return <RowButton title={Strings.remove} isBusy={isRunning} onPress={press} />;
}
