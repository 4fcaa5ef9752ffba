/*
 * Offers one row that either adds an account to the favourites or removes it, whichever
 * `useStanding` finds fitting among `choices`. An account opens the sheet and its absence closes
 * it, while the last one is kept so that title and row don't vanish during the closing. A press
 * closes the sheet first and then sends the step, so the sheet doesn't wait for the answer.
 */
import { useState } from 'react';

import { ActionSheet } from '../../components/sheets/ActionSheet';
import { PickerRow, PickerRows } from '../../components/sheets/PickerRows';
import { useLastDefined } from '../../components/sheets/useLastDefined';
import type { IconName } from '../../components/SvgImage';
import { useAsyncAction } from '../../components/useAsyncAction';
import { useStanding } from '../../store/relations';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import type { RelationFlags, UserRow } from '../../types/records';
import { useFavouriteStep } from './useFavourite';

type FavouriteSheetProps = {
  /** A team, an athlete or the press. The sheet is open for as long as there is one. */
  account?: UserRow;
  close: () => void;
};

/** Adds an account to the viewer's favourites, or removes it. */
export function FavouriteSheet({ account, close }: FavouriteSheetProps) {
  const shown = useLastDefined(account);
  return (
    <ActionSheet isModalVisible={Boolean(account)} closeModal={close} title={shown?.name}>
      <PickerRows>
        {shown && <FavouriteRow key={shown._id} account={shown} close={close} />}
      </PickerRows>
    </ActionSheet>
  );
}

type Choice = { flag?: keyof RelationFlags; step: 'add' | 'remove'; label: string; icon: IconName };

const choices: Choice[] = [
  {
    flag: 'is_favourite',
    step: 'remove',
    label: Strings.fanzone.removeFavorites,
    icon: 'removeFromFavorite',
  },
  { step: 'add', label: Strings.fanzone.addToFavorites, icon: 'addToFavorite' },
];

function FavouriteRow({ account, close }: { account: UserRow; close: () => void }) {
  const takeStep = useFavouriteStep(account);
  const { run } = useAsyncAction();
  // May differ on a later render, but the state below keeps the first value, so the label doesn't
  // turn from adding to removing under the viewer's eyes. The row's key gives another account a
  // fresh choice.
  const now = useStanding(account, choices);
  // The answer may come before the sheet has gone.
  const [{ step, label, icon }] = useState(now);
  // Must stay below the hooks, which have to run in the same order on each render.
  if (!takeStep) return null;

  const take = () => {
    close();
    run(() => takeStep(step));
  };
  return <PickerRow label={label} icon={icon} iconColour={colors.white} onPress={take} />;
}
