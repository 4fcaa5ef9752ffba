import { StyleSheet, type TextStyle } from 'react-native';

import { ICON_ALERT } from '../../icons/AlertIcons';
import { Picture } from '../../platform/picture';
import { colors } from '../../theme/colors';
import { Images } from '../../theme/images';
import {
  commonIcons,
  Dialog,
  type DialogButton,
  type DialogHandle,
  type DialogLook,
} from './Dialog';

const icons = { ...commonIcons, alert: ICON_ALERT };
type Icon = keyof typeof icons;

const themes = {
  alert: { circle: 'rgba(227, 87, 87, 0.18)', icon: 'alert' },
  success: { circle: 'green', icon: 'success' },
  info: { circle: '#1e88e5', icon: 'info' },
  remove: { circle: 'rgba(227, 87, 87, 0.18)', icon: 'remove' },
} satisfies Record<string, { circle: string; icon: Icon }>;

export type AlertHandle = DialogHandle<keyof typeof themes, Icon>;

type AlertViewProps = DialogLook & {
  ref: React.Ref<AlertHandle>;
  /** Shows the brand in place of an icon. */
  renderVarnoLogo?: boolean;
  svgColor?: string;
  defaultButtonStyle?: { color: string; textStyle: TextStyle };
  buttonTextColor?: string;
};

/** On other colours a title is blue. */
const COLOURED = ['#E35757', colors.primary, colors.secondary];

/** The app's general dialog. A screen holds one and fills it through `setValues`. */
export function AlertView({
  renderVarnoLogo = false,
  svgColor = colors.chatRed,
  defaultButtonStyle = { color: 'white', textStyle: { color: 'black', fontSize: 14 } },
  buttonTextColor,
  ...dialog
}: AlertViewProps) {
  const { color, textStyle } = defaultButtonStyle;
  const buttonLook = ({ backgroundColor, borderColor, textColor }: DialogButton) => {
    const fill = backgroundColor ?? color;
    const title = COLOURED.includes(fill)
      ? { ...textStyle, color: buttonTextColor ?? textColor ?? textStyle.color ?? 'black' }
      : { color: colors.secondary };
    return { fill, outline: borderColor ?? colors.mediumGray, title };
  };
  return (
    <Dialog
      icons={icons}
      themes={themes}
      svgColor={svgColor}
      logo={
        renderVarnoLogo && (
          <Picture source={Images.main.varnoSportsMedia} contentFit="contain" style={styles.logo} />
        )
      }
      buttonLook={buttonLook}
      {...dialog}
    />
  );
}

const styles = StyleSheet.create({ logo: { width: 130, height: 50, marginVertical: 10 } });
