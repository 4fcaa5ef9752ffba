/*
 * Draws a sheet with one row for each option, and hands the tapped value to the screen together
 * with the `type` it was given. It keeps no state: `showPicker` decides whether the sheet stands,
 * and a tap on a row only calls `onSelect`, not `closePicker`. Without `options` the rows are
 * camera and library.
 */
import { colors } from '../../theme/colors';
import type { IconName } from '../SvgImage';
import { ActionSheet } from './ActionSheet';
import { PickerRow, PickerRows } from './PickerRows';

export type PickerOption = {
  /**
   * The React key of the row, so it must differ within one list.
   */
  id: string;
  value: string;
  label: string;
  icon: IconName;
  /**
   * Left out, the icon takes the colour of the label and changes with the selection.
   */
  iconColour?: string;
};

const SOURCES: PickerOption[] = [
  { id: '1', value: 'camera', label: 'Select from camera...', icon: 'camera' },
  {
    id: '2',
    value: 'library',
    label: 'Select from library...',
    icon: 'gallery',
    iconColour: colors.white,
  },
];

type CameraPickerOptionsProps<Type> = {
  showPicker?: boolean;
  closePicker: () => void;
  /** The screen hides the sheet itself. */
  onSelect: (choice: { value: string; type: Type }) => void;
  /** Comes back with the choice. */
  type: Type;
  title?: string;
  selectedValue?: string;
  options?: PickerOption[];
};

/** Asks whether a picture or video comes from the camera or from the library. */
export const CameraPickerOptions = <Type,>({
  showPicker = false,
  closePicker,
  onSelect,
  type,
  title = '',
  selectedValue,
  options = SOURCES,
}: CameraPickerOptionsProps<Type>) => (
  <ActionSheet isModalVisible={showPicker} closeModal={closePicker} title={title}>
    <PickerRows>
      {options.map(({ id, value, label, icon, iconColour }) => {
        // With 'library' selected, its label turns primary while its icon stays white, as that has
        // a colour of its own.
        const colour = value === selectedValue ? colors.primary : colors.drawerText;
        return (
          <PickerRow
            key={id}
            label={label}
            isChosen={value === selectedValue}
            colour={colour}
            icon={icon}
            iconColour={iconColour ?? colour}
            onPress={() => onSelect({ value, type })}
          />
        );
      })}
    </PickerRows>
  </ActionSheet>
);
