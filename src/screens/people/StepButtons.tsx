import { useState } from 'react';

import type { UserRow } from '../../types/records';
import { RowButton } from './RowButton';
import { useTeammate, type TeammateStep } from './useTeammate';

export type StepButton = {
  step: TeammateStep;
  title: string;
  isFilled?: boolean;
  /** Said afterwards in place of the server's words. */
  told?: string;
};

type StepButtonsProps = {
  person: UserRow;
  steps: StepButton[];
  width?: number;
  /** The step has been taken. Gives back what comes next on the screen, if anything does. */
  onTaken?: () => (() => void) | void;
};

/** What can be done about being somebody's teammate. The pressed button turns, the others wait. */
export function StepButtons({ person, steps, width, onTaken }: StepButtonsProps) {
  const takeStep = useTeammate();
  const [isBusy, setIsBusy] = useState(false);
  const take = async ({ step, told }: StepButton) => {
    setIsBusy(true);
    await takeStep(step, person, told).finally(() => setIsBusy(false));
    return onTaken?.();
  };
  // A button that means something else afterwards stays the same one: it takes no double tap.
  return steps.map((button, place) => (
    <RowButton
      key={place}
      title={button.title}
      isFilled={button.isFilled}
      width={width}
      disabled={isBusy}
      onPress={() => take(button)}
    />
  ));
}
