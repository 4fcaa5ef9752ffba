import type { PickerOption } from '../../components/sheets/CameraPickerOptions';
import { colors } from '../../theme/colors';

/** Where a photo for the chat may come from. */
export const photoSources: PickerOption[] = [
  { id: '1', value: 'camera', label: 'Take Photo', icon: 'camera' },
  {
    id: '2',
    value: 'library',
    label: 'Photo Library',
    icon: 'gallery',
    iconColour: colors.white,
  },
];
