import type { TextStyle } from 'react-native';

import { DEACTIVATE_ACC, ICON_ALERT, UNBLOCK } from '../../icons/BetaAlertIcons';
import { TRASH_ICON } from '../../icons/FeedIcons';
import { colors } from '../../theme/colors';
import {
  commonIcons,
  Dialog,
  type DialogButton,
  type DialogHandle,
  type DialogLook,
} from './Dialog';

const icons = {
  ...commonIcons,
  alert: ICON_ALERT,
  unblock: UNBLOCK,
  deactivateAccount: DEACTIVATE_ACC,
  deleteAccount: TRASH_ICON,
};
export type BetaIcon = keyof typeof icons;

const filled = (colour: string) => ({ fill: colour, title: 'white', outline: colour });
const plain = { fill: 'white', title: 'black', outline: 'gray' };

const themes = {
  alert: { circle: 'rgba(227, 87, 87, 0.18)', icon: 'alert', button: plain },
  success: { circle: 'green', icon: 'success', button: filled('green') },
  info: { circle: '#1e88e5', icon: 'info', button: filled('#1e88e5') },
  danger: { circle: 'rgba(227, 87, 87, 0.18)', icon: 'alert', button: filled(colors.primary) },
  lightBlue: { circle: colors.lightBlue, icon: 'info', button: plain },
  lightRed: { circle: colors.lightRed, icon: 'info', button: plain },
} satisfies Record<string, { circle: string; icon: BetaIcon; button: typeof plain }>;

export type BetaAlertHandle = DialogHandle<keyof typeof themes, BetaIcon>;

type BetaAlertViewProps = DialogLook & {
  ref: React.Ref<BetaAlertHandle>;
  defaultButtonStyle?: { textStyle: TextStyle };
};

/** Asks before a weighty step, such as deleting or blocking. Its theme colours the buttons. */
export function BetaAlertView({
  defaultButtonStyle = { textStyle: { fontSize: 14 } },
  ...dialog
}: BetaAlertViewProps) {
  const buttonLook = (button: DialogButton, theme: keyof typeof themes) => {
    const usual = themes[theme].button;
    return {
      fill: button.backgroundColor ?? usual.fill,
      outline: button.borderColor ?? usual.outline,
      title: { ...defaultButtonStyle.textStyle, color: button.textColor ?? usual.title },
    };
  };
  return (
    <Dialog
      icons={icons}
      themes={themes}
      svgColor="transparent"
      buttonLook={buttonLook}
      {...dialog}
    />
  );
}
