import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import type { DialogButton } from './Dialog';

// The way out of a question: red after the answer, blue before it.
const cancel = { title: Strings.cancel, backgroundColor: colors.white };

export const redCancel: DialogButton = { ...cancel, textColor: colors.primary };
export const blueCancel: DialogButton = {
  ...cancel,
  textColor: colors.secondary,
  borderColor: colors.secondary,
};
