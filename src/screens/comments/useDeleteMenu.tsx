import { useRef, useState } from 'react';

import { ActionSheet } from '../../components/sheets/ActionSheet';
import { BetaAlertView, type BetaAlertHandle } from '../../components/sheets/BetaAlertView';
import { PickerRow, PickerRows } from '../../components/sheets/PickerRows';
import { useDelayedStep } from '../../components/useDelayedStep';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';

/** The sheet needs this long to be gone, in milliseconds. Then the question may come. */
const GONE_AFTER = 500;

/** The menu of what one has said oneself. It asks before anything is deleted. */
export function useDeleteMenu() {
  const [chosen, setChosen] = useState<{ remove: () => void }>();
  const question = useRef<BetaAlertHandle>(null);
  const { after } = useDelayedStep();
  const close = () => setChosen(undefined);

  const askFirst = () => {
    close();
    after(GONE_AFTER, () =>
      question.current?.setValues('danger', 'Alert', Strings.comments.deleteAlert, [
        { title: 'OK', onPress: chosen?.remove },
        { title: Strings.cancel, backgroundColor: colors.white, textColor: colors.primary },
      ]),
    );
  };

  const menu = (
    <>
      <ActionSheet isModalVisible={chosen !== undefined} closeModal={close} title="">
        <PickerRows>
          <PickerRow
            label={Strings.comments.delete}
            isChosen={false}
            colour={colors.chatRed}
            icon="trashIcon"
            iconColour={colors.white}
            onPress={askFirst}
          />
        </PickerRows>
      </ActionSheet>
      <BetaAlertView ref={question} />
    </>
  );
  return { menu, open: (remove: () => void) => setChosen({ remove }) };
}
