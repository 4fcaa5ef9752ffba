import { useState, type ComponentProps } from 'react';

import { colors } from '../../theme/colors';
import { DropDownIconButton } from '../Buttons';
import type { IconName } from '../SvgImage';
import { ActionSheet, ActionSheetItem } from './ActionSheet';
import { PickerRow, PickerRows } from './PickerRows';

export type Option<Value extends string> = {
  /** Also the word on the pill. */
  value: Value;
  /** The words in the sheet, where they are others. */
  label?: string;
  icon?: IconName;
};

export type ChoiceProps<Value extends string> = {
  options: readonly Option<Value>[];
  chosen: Value;
  /** Also told when the chosen one is tapped again. */
  onChoose: (value: Value) => void;
  /** Heads the sheet. */
  title?: string;
  /** Puts a cross above the sheet. */
  renderClose?: boolean;
} & Omit<ComponentProps<typeof DropDownIconButton>, 'title' | 'icon' | 'onPress'>;

/** One of several: a pill says which, and opens the sheet with all of them. */
export function Choice<Value extends string>({
  options,
  chosen,
  onChoose,
  title = '',
  renderClose,
  ...pill
}: ChoiceProps<Value>) {
  const [isOpen, setIsOpen] = useState(false);
  const icon = options.find(({ value }) => value === chosen)?.icon;

  const choose = (value: Value) => {
    setIsOpen(false);
    onChoose(value);
  };

  return (
    <>
      <DropDownIconButton
        hasIcon={icon !== undefined}
        iconColor={colors.white}
        arrowColor={colors.dropDownArrowColor}
        {...pill}
        icon={icon}
        title={chosen}
        onPress={() => setIsOpen(true)}
      />
      <ActionSheet
        isModalVisible={isOpen}
        closeModal={() => setIsOpen(false)}
        title={title}
        renderClose={renderClose}
        showPullDownLinewithTitle={title !== '' && !renderClose}
      >
        <PickerRows>
          {options.map(({ value, label = value, icon: rowIcon }) => {
            const isChosen = value === chosen;
            const row = { label, onPress: () => choose(value) };
            return rowIcon ? (
              <PickerRow
                {...row}
                key={value}
                isChosen={isChosen}
                colour={isChosen ? colors.secondary : colors.drawerText}
                icon={rowIcon}
                iconColour={colors.white}
              />
            ) : (
              <ActionSheetItem {...row} key={value} active={isChosen} />
            );
          })}
        </PickerRows>
      </ActionSheet>
    </>
  );
}
