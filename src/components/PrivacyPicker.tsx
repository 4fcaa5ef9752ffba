import type { Id } from '../types/records';
import { colors } from '../theme/colors';
import { ActionSheet } from './ActionSheet';
import { PickerRow, PickerRows } from './PickerRows';
import type { IconName } from './SvgImage';

type Option = {
  id: string;
  value: string;
  /** What the server calls it, where it calls it otherwise. */
  apiValue?: string;
  icon: IconName;
};

const POST_PRIVACY: Option[] = [
  { id: '1', value: 'Public', icon: 'Public' },
  { id: '2', value: 'Private', icon: 'Private' },
];

const WHO_MAY_COMMENT: Option[] = [
  { id: '1', value: 'All', apiValue: 'All', icon: 'public' },
  { id: '2', value: 'Teammates Only', apiValue: 'Teammates', icon: 'private' },
  { id: '3', value: 'None', apiValue: 'None', icon: 'Confidential' },
];

type PrivacyPickerProps = {
  showPicker?: boolean;
  closePicker: () => void;
  /** The screen hides the sheet itself. */
  onSelect: (value: string, commentId?: Id) => void;
  selectedValue?: string;
  /** Handed back with the choice. */
  commentId?: Id;
  /** Asks who may comment, instead of who may see a post. */
  commentPicker?: boolean;
  /** Other rows than these. */
  options?: Option[];
};

/** Asks for a post's privacy, or for one choice of the screen's own. */
export function PrivacyPicker({
  showPicker = false,
  closePicker,
  onSelect,
  selectedValue,
  commentId,
  commentPicker = false,
  options = commentPicker ? WHO_MAY_COMMENT : POST_PRIVACY,
}: PrivacyPickerProps) {
  return (
    <ActionSheet isModalVisible={showPicker} closeModal={closePicker} title="">
      <PickerRows>
        {options.map(({ id, value, apiValue, icon }) => {
          const choice = (commentPicker && apiValue) || value;
          const isChosen = choice === selectedValue;
          return (
            <PickerRow
              key={id}
              label={value}
              isChosen={isChosen}
              colour={isChosen ? colors.secondary : colors.drawerText}
              icon={icon}
              iconColour={colors.white}
              onPress={() => onSelect(choice, commentId)}
            />
          );
        })}
      </PickerRows>
    </ActionSheet>
  );
}
