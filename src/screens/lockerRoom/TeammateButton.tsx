import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { RowButton } from '../../components/RowButton';
import { BetaAlertView, type BetaAlertHandle } from '../../components/sheets/BetaAlertView';
import { blueCancel, redCancel } from '../../components/sheets/cancelButtons';
import type { DialogButton } from '../../components/sheets/Dialog';
import { useAsyncAction } from '../../components/useAsyncAction';
import { useRelation, useRunningStep, useStanding, type TeammateStep } from '../../store/relations';
import type { RelationFlags, UserRow } from '../../types/records';
import { useTeammate } from '../people/useTeammate';

type Offer = {
  flag?: keyof RelationFlags;
  title: string;
  /** Without one the sheet offers two. */
  step?: TeammateStep;
  /** Comes before a step that takes something back. */
  question?: string;
  answers?: (goOn: () => void) => DialogButton[];
};

const offers: Offer[] = [
  { flag: 'is_teammate_request_received', title: 'Respond' },
  {
    flag: 'is_teammate',
    title: 'Remove Teammate',
    step: 'remove',
    question: 'Are you sure you want to remove this teammate?',
    answers: (remove) => [blueCancel, { title: 'Remove', onPress: remove }],
  },
  {
    flag: 'is_teammate_request_sent',
    title: 'Cancel Request',
    step: 'cancel',
    question: 'Are you sure you want to cancel this request?',
    answers: (takeBack) => [{ title: 'OK', onPress: takeBack }, redCancel],
  },
  { title: 'Add as Teammate', step: 'add' },
];

type TeammateButtonProps = {
  person: UserRow;
  /** How the two stand to each other is still on its way. */
  isAwaited: boolean;
  /** The sheet that answers a request. */
  openSheet: () => void;
};

/** Says how the viewer stands to a person by what can be done about it. */
export function TeammateButton({ person, isAwaited, openSheet }: TeammateButtonProps) {
  const dialog = useRef<BetaAlertHandle>(null);
  const { run } = useAsyncAction();
  const isRunning = Boolean(useRunningStep(person));
  const takeStep = useTeammate();
  const { title, step, question, answers } = useStanding(person, offers);
  // A post tells who somebody is, but not this.
  const isKnown = useRelation(person).is_teammate !== undefined;

  const press = () => {
    const goOn = () => void run(() => takeStep(step!, person));
    if (!step) openSheet();
    else if (question) dialog.current?.setValues('danger', 'Alert', question, answers?.(goOn));
    else return goOn();
    return false;
  };

  return (
    <>
      <View style={!isKnown && !isAwaited && styles.unknown}>
        <RowButton
          title={isKnown ? title : 'Teammate'}
          width="100%"
          height={36}
          isBusy={isRunning || (!isKnown && isAwaited)}
          disabled={!isKnown}
          onPress={press}
        />
      </View>
      <BetaAlertView ref={dialog} />
    </>
  );
}

const styles = StyleSheet.create({ unknown: { opacity: 0.4 } });
