import { RowButton } from '../../components/RowButton';
import type { NextStep } from '../../components/useAsyncAction';
import { useRunningStep, type TeammateStep } from '../../store/relations';
import type { UserRow } from '../../types/records';
import { useTeammate } from './useTeammate';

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
  /** Gets the request of the step that is taken, and gives back what comes next on the screen. */
  onTake?: (request: Promise<void>) => Promise<NextStep>;
};

/**
 * What can be done about being somebody's teammate. The pressed button turns and the others wait, on
 * every page that shows them.
 */
export function StepButtons({
  person,
  steps,
  width,
  onTake = (request) => request,
}: StepButtonsProps) {
  const takeStep = useTeammate();
  const running = useRunningStep(person);
  // A button that means something else afterwards stays the same one: it takes no double tap.
  return steps.map(({ step, title, isFilled, told }, place) => (
    <RowButton
      key={place}
      title={title}
      isFilled={isFilled}
      width={width}
      isBusy={step === running}
      disabled={Boolean(running)}
      onPress={() => onTake(takeStep(step, person, told))}
    />
  ));
}
