import { useState } from 'react';

import { ActionSheet } from '../../components/sheets/ActionSheet';
import { PickerRow, PickerRows } from '../../components/sheets/PickerRows';
import { useQuestion } from '../../components/sheets/useQuestion';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';

/** The menu of what one has said oneself. It asks before anything is deleted. */
export function useDeleteMenu() {
  const [chosen, setChosen] = useState<{ remove: () => void }>();
  const { question, askWhether } = useQuestion();
  const close = () => setChosen(undefined);

  const askFirst = () => {
    close();
    if (chosen) askWhether(Strings.comments.deleteAlert, chosen.remove);
  };

  const menu = (
    <>
      <ActionSheet isModalVisible={chosen !== undefined} closeModal={close} title="">
        <PickerRows>
          <PickerRow
            label={Strings.comments.delete}
            colour={colors.chatRed}
            icon="trashIcon"
            iconColour={colors.white}
            onPress={askFirst}
          />
        </PickerRows>
      </ActionSheet>
      {question}
    </>
  );
  return { menu, open: (remove: () => void) => setChosen({ remove }) };
}
